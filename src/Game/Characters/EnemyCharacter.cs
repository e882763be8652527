namespace Canglan.Game.Characters;

/// <summary>An opponent with a person's whole past, made stronger as a whole: a constable.</summary>
[MessagePackObject(true)]
public sealed class EnemyCharacter : Character
{
    float battleStatMultiplier = 1;

    public void SetBattleStatMultiplier(float multiplier) =>
        battleStatMultiplier = float.IsFinite(multiplier) ? Math.Max(1, multiplier) : 1;

    public override void OnRefreshEnd()
    {
        if (battleStatMultiplier > 1) ApplyBattleStatMultiplier(Statu, battleStatMultiplier);
    }

    public static void ApplyBattleStatMultiplier(CharacterStatu statu, float multiplier) => throw new NotImplementedException();
}

/*
 * Multiplies an opponent's finished battle numbers. SetBattleStatMultiplier only stores the
 * factor; OnRefreshEnd applies it, so a new factor shows after the next refresh.
 */
namespace Canglan.Game.Characters;

/// <summary>An opponent with a person's whole past, made stronger as a whole: a constable.</summary>
[MessagePackObject(true)]
public sealed class EnemyCharacter : Character
{
    float battleStatMultiplier = 1;

    /// <summary>
    /// NaN, infinity and anything below 1 become 1, so the factor never weakens.
    /// </summary>
    public void SetBattleStatMultiplier(float multiplier) =>
        battleStatMultiplier = float.IsFinite(multiplier) ? Math.Max(1, multiplier) : 1;

    public override void OnRefreshEnd()
    {
        // A refresh works the derived numbers out anew, so the factor has to be put on each time.
        if (battleStatMultiplier > 1) ApplyBattleStatMultiplier(Statu, battleStatMultiplier);
    }

    public static void ApplyBattleStatMultiplier(CharacterStatu statu, float multiplier)
    {
        statu.hpLimit = Scale(statu.hpLimit, 100);
        // The base takes the scaled full value too, elements included, so both are equal
        // afterwards.
        statu.waiAtt = statu.waiAttBase = Scale(statu.waiAtt, 1);
        statu.neiAtt = statu.neiAttBase = Scale(statu.neiAtt, 1);
        statu.waiDef = statu.waiDefBase = Scale(statu.waiDef, 1);
        statu.neiDef = statu.neiDefBase = Scale(statu.neiDef, 1);
        statu.speed = Scale(statu.speed, 1);

        ref var addtional = ref statu.addtional;
        addtional.speed = Scale(addtional.speed, 0);
        addtional.mingzhong = Scale(addtional.mingzhong, 0);
        addtional.shanbi = Scale(addtional.shanbi, 0);
        addtional.huixin = Scale(addtional.huixin, 0);
        addtional.huajie = Scale(addtional.huajie, 0);
        addtional.chaizhao = Scale(addtional.chaizhao, 0);
        addtional.chuanjia = Scale(addtional.chuanjia, 0);

        // The result is lifted to the least value: health of 60 at 1.5 gives 90 and becomes 100,
        // and a negative bonus becomes 0.
        int Scale(int value, int least) => Math.Max(least, (int)Math.Min(int.MaxValue, MathF.Round(value * multiplier)));
    }
}

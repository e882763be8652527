namespace Canglan.Game.Characters;

/// <summary>An opponent made for one fight, whose numbers are given instead of worked out.</summary>
[MessagePackObject(true)]
public sealed class AdventureEnemy : Character
{
    public CharacterStatu enemyData = new();

    public override CharacterStatu GetStatu() => enemyData;
    public override void SetStatu(CharacterStatu value) => enemyData = value;
    public override void Refresh() { }
}

namespace Canglan.Game.Combat;

/// <summary>A deed in a fight, and the training points that it is worth.</summary>
public sealed class CombatAttributeAsset
{
    public string id = "";
    public int baseLilian;
}

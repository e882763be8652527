namespace Canglan.Game.Combat;

/// <summary>The log of the latest fight.</summary>
public sealed class CombatDeitalWindow : WindowInstance<CombatDeitalWindow>
{
    public void Show() => throw new NotImplementedException();
}

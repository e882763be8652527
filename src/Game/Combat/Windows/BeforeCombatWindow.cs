namespace Canglan.Game.Combat;

/// <summary>Both sides face each other until the player is ready. Every ordinary fight begins here.</summary>
public sealed class BeforeCombatWindow : WindowInstance<BeforeCombatWindow>
{
    /// <param name="players">The player stands first.</param>
    /// <param name="enemies">The first one leads the others.</param>
    /// <param name="place">What the picture behind the fight follows from.</param>
    public void Show(List<Character> players, List<Character> enemies, Action? win, Action? lose, CombatType type, string place) =>
        CombatSystem.Instance.OnInit(players, enemies, win, lose, type, place);
}

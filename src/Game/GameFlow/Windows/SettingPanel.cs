namespace Canglan.Game.GameFlow;

/// <summary>Effects, sound, how often the game saves itself, and what the screen's edges keep free.</summary>
public sealed class SettingPanel : WindowInstance<SettingPanel>
{
    public void Show() => throw new NotImplementedException();
}

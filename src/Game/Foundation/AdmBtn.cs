namespace Canglan.Game.Foundation;

/// <summary>A command for whoever builds the game: the test console gives it a button with this title.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AdmBtn(string title) : Attribute
{
    public string Title { get; } = title;
}

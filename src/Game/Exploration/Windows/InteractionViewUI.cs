namespace Canglan.Game.Exploration;

/// <summary>A place that can be entered: what is told of it, and what entering costs.</summary>
public sealed class InteractionViewUI : WindowInstance<InteractionViewUI>
{
    public void Show(InteractionData? place) => throw new NotImplementedException();
}

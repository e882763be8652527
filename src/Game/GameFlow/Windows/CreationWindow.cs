namespace Canglan.Game.GameFlow;

/// <summary>One step on the way to a new player. It comes out of the mist over the step before, and goes back into it.</summary>
public abstract class CreationWindow : WindowUI
{
    protected const float FadeTime = 0.45f;

    protected CreationWindow(Backdrop land)
    {
        closeDelay = FadeTime;
        beforeDelayCloseAction = () => this.FadeTo(0, FadeTime);
        Add(land);
    }

    protected override void WindowOpen()
    {
        if (!OpenSelf)
        {
            Opacity = 0;
            this.FadeTo(1, FadeTime);
        }
        base.WindowOpen();
    }
}

namespace Canglan.Game.Foundation;

/// <summary>Fades all that is in it, together. Two fades at once fight until one of them has reached its end.</summary>
public class GraghControl : Panel
{
    public event Action? OnFadeIn, OnFadeInDone, OnFadeOut, OnFadeOutDone;

    /// <summary>How many seconds a whole fade takes.</summary>
    public float delay { get; init; } = (float)Motion.SheetIn;

    public void SetZero() => Opacity = 0;

    public void SetOne() => Opacity = 1;

    public void DoFadeIn()
    {
        OnFadeIn?.Invoke();
        Start(async () =>
        {
            await Fade(from: 0, way: 1);
            OnFadeInDone?.Invoke();
        });
    }

    public void DoFadeOut()
    {
        OnFadeOut?.Invoke();
        Start(async () =>
        {
            await Fade(from: 1, way: -1);
            OnFadeOutDone?.Invoke();
        });
    }

    async Task Fade(float from, int way)
    {
        Opacity = from;
        do
        {
            await Wait.Frame();
            Opacity += way * (float)Host.Current.Clock.Delta / delay;
        }
        while (way > 0 ? Opacity < 1 : Opacity > 0);
    }
}

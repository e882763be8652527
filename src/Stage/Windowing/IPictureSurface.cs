namespace Canglan.Stage.Windowing;

/// <summary>Where a frame is drawn before the window shows it.</summary>
interface IPictureSurface : IDisposable
{
    /// <summary>The graphics card that draws, if one does.</summary>
    string Card => "";

    /// <summary>The surface for the next frame; it may be another one each time.</summary>
    SKSurface Begin(SKSizeI size);

    void Show();
}

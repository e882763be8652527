namespace Canglan.Game.Foundation;

/// <summary>What music.json tells of a piece, so that it can be entered on a first beat. The studio writes it.</summary>
public sealed class PieceOfMusic
{
    public string title = "";
    public bool loop;

    /// In seconds.
    public double length, firstBeat, bar;

    /// <summary>Where to start, as near to a moment as can be, for a first beat to fall after so many seconds.</summary>
    public double StartNear(double moment, double untilBeat) =>
        firstBeat - untilBeat + bar * Math.Round((moment + untilBeat - firstBeat) / bar);
}

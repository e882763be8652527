namespace Canglan.Game.Martial;

/// <summary>Which of the ten volumes of a classic the player has read.</summary>
[MessagePackObject(true)]
public sealed class BookExp
{
    public bool yi, er, san, si, wu, liu, qi, ba, jiu, shi;

    [IgnoreMember] public bool IsDone => Read == 10;
    [IgnoreMember] public float Rate => Read / 10f;

    /// <summary>How many volumes have been read.</summary>
    [IgnoreMember] public int Read => Volumes.Count(read => read);

    [IgnoreMember] public IReadOnlyList<bool> Volumes => [yi, er, san, si, wu, liu, qi, ba, jiu, shi];
}

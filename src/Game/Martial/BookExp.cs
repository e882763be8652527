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

    /// <summary>Volumes are counted from 0; there are no others than these ten.</summary>
    public void Learn(int volume)
    {
        switch (volume)
        {
            case 0: yi = true; break;
            case 1: er = true; break;
            case 2: san = true; break;
            case 3: si = true; break;
            case 4: wu = true; break;
            case 5: liu = true; break;
            case 6: qi = true; break;
            case 7: ba = true; break;
            case 8: jiu = true; break;
            case 9: shi = true; break;
        }
    }
}

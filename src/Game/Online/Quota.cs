namespace Canglan.Game.Online;

/// <summary>So often something may happen within some seconds of real time. What a peer sends is held to it.</summary>
sealed class Quota(int most, double seconds)
{
    double begin = double.NegativeInfinity;
    int count;

    public bool Allows()
    {
        var now = Host.Current.Clock.RealTime;
        if (now - begin >= seconds) (begin, count) = (now, 0);
        return ++count <= most;
    }
}

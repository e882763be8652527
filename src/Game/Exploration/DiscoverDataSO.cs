/*
 * Holds one maze description, which is null until somebody assigns it.
 */
namespace Canglan.Game.Exploration;

public sealed class DiscoverDataSO
{
    public DiscoverData data = null!;
}

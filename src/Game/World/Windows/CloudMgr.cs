/*
 * Runs an endless loop that waits a random time and then sends a pooled cloud over the player's
 * sign.
 */
namespace Canglan.Game.World;

/// <summary>Lets a cloud drift over the player every few minutes.</summary>
public sealed class CloudMgr : MonoSingleton<CloudMgr>
{
    const double minInterval = 200, maxInterval = 400;

    protected override void OnShown() => Start(async () =>
    {
        while (true)
        {
            // Between 200 and 400 real seconds; a draw of 0.5 gives 300.
            await Wait.RealSeconds(minInterval + (maxInterval - minInterval) * Host.Current.Random.NextDouble());
            // Outside this mode the turn is dropped, and a full new wait begins.
            if (!PlayerManager.EffectiveMode) continue;
            var cloud = GameObjectPool.Instance.Create(DriftingCloud.Template, WorldMap.Instance.View);
            cloud.DriftOver(PlayerManager.Instance.playerSign.Position);
        }
    });
}

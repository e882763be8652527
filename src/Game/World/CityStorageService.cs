namespace Canglan.Game.World;

/// <summary>The storage rooms of the towns, where goods that constables took lie in chests until somebody picks the lock.</summary>
public static class CityStorageService
{
    /// <summary>Puts the goods into a chest in the nearest town. False when there is nothing to store.</summary>
    public static bool TryStoreConfiscatedGoods(MingBuConfiscatedGoods goods) => throw new NotImplementedException();
}

namespace Canglan.Game.World;

/// <summary>Shows a town from inside, and closes when the player is taken out of it.</summary>
public interface IShowsTown;

using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>Where the player stands: their face on a drop of ink.</summary>
public sealed class PlayerSign : WorldNode
{
    public Sprite? Face { get; set; }
}

namespace Canglan.Game.GameFlow;

/// <summary>Something that people want of the player: a talk, a gift or a fight. It is over when its task ends.</summary>
public sealed record CAvtions(string type, Func<Task> action)
{
    public const string Talk = "交谈", Gift = "赠物", Fight = "战斗";
}

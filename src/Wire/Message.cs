namespace Canglan.Wire;

/// <summary>What a message is for.</summary>
public enum Command : byte
{
    /// From the game: a call that must arrive. From either side: any other call.
    Reliable = 0, Call = 1,

    HeartbeatRequest = 8, HeartbeatReply = 9, Identity = 18, Acknowledged = 21, Disconnect = 22,

    /// How many wait for a place on the server, and the place among them; or that there is no room even for that.
    Queuing = 35, ServerFull = 37,
}

/// <summary>One message: a call, or bytes that belong to its command.</summary>
public sealed record Message(bool IsCall, Command Command, byte[] Body)
{
    public const byte CallMarker = 68, RawMarker = 74;

    internal void Write(WireWriter writer) =>
        writer.Byte(IsCall ? CallMarker : RawMarker).Byte((byte)Command).Compact(Body.Length).Bytes(Body);

    public static Message Of(Call call, Command command = Command.Call) => new(IsCall: true, command, call.ToBytes());

    public static Message Of(Command command, byte[]? body = null) => new(IsCall: false, command, body ?? []);
}

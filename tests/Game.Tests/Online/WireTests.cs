/*
 * Pins down the byte layout of frames and calls, and checks that damaged or oversized input is
 * refused. Frames.Pack turns messages into bytes, and Frames.Read adds the messages it completes
 * to a list and answers false when it refuses the input. Call.Read works on the body of one
 * message and refuses by throwing InvalidDataException. One call with many kinds of argument
 * serves both the round trip and the spoiling test.
 */
using Canglan.Wire;

namespace Canglan.Game.Tests.Online;

/// <summary>What both sides have to agree on, byte for byte, and what neither believes.</summary>
public sealed class WireTests
{
    /// <summary>
    /// A kind of argument that is added to the wire belongs in here too, as both the round trip and
    /// the spoiling test draw on this list.
    /// </summary>
    static readonly Call everything = new("Everything",
    [
        null, true, 0, 300, -1, "", "有人吗", 0.5, new DateTime(2020, 2, 3), new byte[] { 1, 2 }, new ChatData { accountName = "清和", content = "雨停了" },
        new Dictionary<string, string> { ["测试"] = "0" }, new Dictionary<int, int> { [1001] = 7 }, new List<ChatData> { new() { name = "阿满" } },
    ]);

    [Fact]
    public void AHeartbeatAndANameLookAsAgreed()
    {
        // The header takes five bytes: the length of the body, 3, with its lowest byte first, and
        // a check at index 4, which is not compared here. The three bytes of the body follow.
        var heartbeat = Frames.Pack(Message.Of(Command.HeartbeatRequest));
        Assert.Equal([3, 0, 0, 0], heartbeat[..4]);
        Assert.Equal([0x4A, 8, 0], heartbeat[5..]);
        Assert.Equal([1, 2, 6, 0, .. "OnChat"u8], new Call("OnChat", []).ToBytes());
    }

    [Fact]
    public void WhateverMayBeSentArrivesEvenByteByByte()
    {
        byte[] sent = [.. Frames.Pack(Message.Of(everything)), .. Frames.Pack(Message.Of(Command.Disconnect))];
        var (frames, messages) = (new Frames(Frames.Longest), new List<Message>());
        // One Frames has to be used throughout, since it keeps the unfinished frame between reads.
        // An incomplete frame is no error, so each read answers true.
        foreach (var part in sent) Assert.True(frames.Read([part], messages));

        Assert.Equal([Command.Call, Command.Disconnect], messages.Select(message => message.Command));
        var call = Call.Read(messages[0].Body);
        Assert.Equal(everything.Name, call.Name);
        Assert.Equal(everything.Arguments, call.Arguments);
    }

    [Fact]
    public void WhatWaitsTravelsTogetherUntilAPacketIsFull()
    {
        var waiting = new Queue<Message>(Enumerable.Repeat(Message.Of(Command.Call, new byte[500]), 5));
        var (frames, messages) = (new Frames(Frames.Longest), new List<Message>());
        // The first message is handed over and Pack fetches more through TryDequeue. Three bodies
        // of 500 bytes fill the packet; the other two must still be in the queue, so nothing is
        // taken out and lost.
        Assert.True(frames.Read(Frames.Pack(waiting.Dequeue(), waiting.TryDequeue), messages));
        Assert.Equal((3, 2), (messages.Count, waiting.Count));
    }

    [Theory]
    [InlineData(0, 4)]              // the length no longer fits its check
    [InlineData(5, 65)]             // neither a call nor bytes
    [InlineData(7, 200)]            // a number of 200 bytes
    [InlineData(8, 255)]            // a body that is longer than its frame
    public void ABrokenFrameIsDroppedWithTheRestAndTheNextReadBegins(int place, byte value)
    {
        var broken = Frames.Pack(Message.Of(new Call("GetInfo", ["GetInfo"])));
        broken[place] = value;
        var (frames, messages) = (new Frames(Frames.Longest), new List<Message>());
        var sound = Frames.Pack(Message.Of(Command.HeartbeatReply));

        // The sound frame in the same read is lost as well, because after a broken one nobody can
        // tell where the next begins. The later read must start afresh, without leftovers.
        Assert.False(frames.Read([.. broken, .. sound], messages));
        Assert.Empty(messages);
        Assert.True(frames.Read(sound, messages));
        Assert.Single(messages);
    }

    [Fact]
    public void AFrameWithoutEndIsRefusedAtItsHeader()
    {
        // Only the header is passed on, announcing 1000 bytes. A limit of 2000 lets it wait for
        // the rest, while a limit of 500 refuses before any of the body has arrived.
        var header = Frames.Pack(Message.Of(Command.Call, new byte[1000]))[..5];
        Assert.True(new Frames(longest: 2000).Read(header, []));
        Assert.False(new Frames(longest: 500).Read(header, []));
    }

    /// <summary>However a call is cut off or spoilt, it is either read or refused; nothing else may escape to the reader's thread.</summary>
    [Fact]
    public void ASpoiltCallIsReadOrRefused()
    {
        var sound = everything.ToBytes();
        // Cuts the call off before each byte in turn, then replaces that byte with four different
        // values, on a fresh copy each time so that the damage doesn't add up.
        for (var place = 0; place < sound.Length; place++)
        {
            Try(sound[..place]);
            foreach (var value in new byte[] { 0, 4, 127, 255 })
            {
                var spoilt = sound.ToArray();
                spoilt[place] = value;
                Try(spoilt);
            }
        }

        // Only InvalidDataException counts as a refusal; any other exception passes through and
        // fails the test.
        static void Try(byte[] body)
        {
            try { Call.Read(body); }
            catch (InvalidDataException) { }
        }
    }

    [Fact]
    public void NobodyIsKeptBusyWithEndlessLists()
    {
        // 1001 entries in a map and 17 arguments in a call are both too many, though Pack's side
        // writes them without complaint. The cloud list is refused for a missing entry or a
        // missing name.
        var numbers = Enumerable.Range(0, 1001).ToDictionary(i => i);
        Assert.Throws<InvalidDataException>(() => Call.Read(new Call("Many", [numbers]).ToBytes()));
        Assert.Throws<InvalidDataException>(() => Call.Read(new Call("Many", new object?[17]).ToBytes()));
        Assert.Throws<System.Text.Json.JsonException>(() => CloudSave.Read("""[null, {"Id": 1, "Name": null}]"""));
    }
}

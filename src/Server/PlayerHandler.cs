/*
 * Runs one connection from greeting to farewell. OnConnectedAsync starts Write, which empties the
 * player's queue into the connection, while Read turns incoming bytes into messages for the desk.
 * The two run side by side and meet in the Player. When Read ends, the player leaves the desk and
 * the doorway, the queue is closed, and Write gets a short while to send what is left.
 */
using System.Buffers;
using System.Net;
using Canglan.Wire;
using Microsoft.AspNetCore.Connections;

namespace Canglan.Server;

/// <summary>Carries the bytes of one connection: greets it, reads its frames, and writes what waits for it.</summary>
public sealed class PlayerHandler(Room room, Accounts accounts, Limits limits, Mishaps mishaps, Doorway doorway) : ConnectionHandler
{
    const int LongestFrame = 1 << 16;
    static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(30), farewell = TimeSpan.FromSeconds(2);
    static int connections;

    public override async Task OnConnectedAsync(ConnectionContext connection)
    {
        var sender = (connection.RemoteEndPoint as IPEndPoint)?.Address.ToString() ?? "";
        var player = new Player(sender, connection.Abort);
        var desk = new Desk(player, room, accounts, limits, mishaps);
        var writing = Write(connection, player);
        try
        {
            await Read(connection, player, desk);
        }
        catch (Exception fault) when (fault is IOException or ConnectionAbortedException or ConnectionResetException or OperationCanceledException) { }
        finally
        {
            // Leaving comes before Close: a Send to a closed queue fails and aborts the
            // connection, and with it whatever still waits to be written.
            desk.Leave();
            doorway.Leave(player);
            player.Close();
            // Not awaited, so its two seconds run while the writer finishes; awaiting it would
            // make every ending last that long.
            _ = CutOff(connection);
            await writing;
        }
    }

    /// <summary>Who never reads would otherwise keep his connection for ever, and all that waits in it.</summary>
    static async Task CutOff(ConnectionContext connection)
    {
        await Task.Delay(farewell);
        connection.Abort();
    }

    async Task Read(ConnectionContext connection, Player player, Desk desk)
    {
        var (input, frames, messages) = (connection.Transport.Input, new Frames(LongestFrame), new List<Message>());
        var isGreeted = false;
        while (true)
        {
            // Made anew for each read, so the 30 seconds count from the last arrival. Running out
            // throws a cancellation, which OnConnectedAsync takes as an ordinary end.
            using var patience = CancellationTokenSource.CreateLinkedTokenSource(connection.ConnectionClosed);
            patience.CancelAfter(longestSilence);
            var read = await input.ReadAsync(patience.Token);
            var data = read.Buffer;
            // The first byte counts the bytes that follow it in the opening. If it is 4, five
            // bytes must be there before they are cut off; what comes after them is already
            // frames.
            if (!isGreeted && data.Length > 0 && data.Length > data.FirstSpan[0])
            {
                data = data.Slice(data.FirstSpan[0] + 1);       // the user's number of last time, which gives no right
                isGreeted = true;
                if (!Greet(player)) return;
            }
            // Nothing consumed but everything examined: the next read waits for more bytes instead
            // of returning the same ones.
            if (!isGreeted) input.AdvanceTo(data.Start, data.End);
            else
            {
                // Copied, because the pipe may reuse its memory after AdvanceTo.
                if (!frames.Read(data.ToArray(), messages)) return;
                input.AdvanceTo(read.Buffer.End);
                foreach (var message in messages)
                    if (!desk.Take(message)) return;
                messages.Clear();
            }
            // Checked last, so that bytes arriving together with the end are still handled.
            if (read.IsCompleted) return;
        }
    }

    bool Greet(Player player)
    {
        // The counter is shared by all connections, which may be greeted at the same moment.
        var number = Interlocked.Increment(ref connections);
        // Queued before the doorway is entered, so that it goes out ahead of anything sent from
        // there.
        player.Send(Message.Of(Command.Identity, new WireWriter().Compact(number).Text("").Written.ToArray()));
        return doorway.Enter(player);
    }

    static async Task Write(ConnectionContext connection, Player player)
    {
        try
        {
            // Ends once the queue is closed and empty. A write that takes over 30 seconds aborts
            // the connection, which ends Read too.
            await foreach (var message in player.Outgoing.ReadAllAsync())
                await connection.Transport.Output.WriteAsync(Frames.Pack(message, player.Outgoing.TryRead)).AsTask().WaitAsync(longestSilence);
        }
        catch (TimeoutException) { connection.Abort(); }
        catch (Exception fault) when (fault is IOException or ConnectionAbortedException or ConnectionResetException or InvalidOperationException) { }
    }
}

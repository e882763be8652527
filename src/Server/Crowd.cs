/*
 * Counts open connections by remote address, up before the next step runs and down once it has
 * ended; a 21st at once isn't passed on.
 */
using System.Collections.Concurrent;
using System.Net;
using Microsoft.AspNetCore.Connections;

namespace Canglan.Server;

/// <summary>Counts the connections of each machine, or one of them could take every place.</summary>
sealed class Crowd
{
    const int MostOfOne = 20;

    readonly ConcurrentDictionary<IPAddress, int> connections = new();

    public ConnectionDelegate Admit(ConnectionDelegate next) => async connection =>
    {
        var sender = (connection.RemoteEndPoint as IPEndPoint)?.Address ?? IPAddress.None;
        try
        {
            if (connections.AddOrUpdate(sender, 1, (_, count) => count + 1) <= MostOfOne) await next(connection);
        }
        finally
        {
            connections.AddOrUpdate(sender, 0, (_, count) => count - 1);
            // Removes the entry only while it is still 0, so a newcomer counted in between stays
            // counted.
            connections.TryRemove(new(sender, 0));
        }
    };
}

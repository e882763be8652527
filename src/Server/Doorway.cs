using Canglan.Wire;

namespace Canglan.Server;

/// <summary>Only so many can play at once. The others wait in the order in which they came, and are told their place.</summary>
public sealed class Doorway(int places)
{
    const int MostWaiting = 200;

    readonly Lock access = new();
    readonly HashSet<Player> inside = [];
    readonly List<Player> waiting = [];

    /// <summary>False when there is no room even to wait.</summary>
    public bool Enter(Player player)
    {
        lock (access)
        {
            if (inside.Count < places) Admit(player);
            else if (waiting.Count < MostWaiting)
            {
                waiting.Add(player);
                TellPlaces();
            }
            else
            {
                player.Send(Message.Of(Command.ServerFull));
                return false;
            }
            return true;
        }
    }

    public void Leave(Player player)
    {
        lock (access)
        {
            var hasChanged = waiting.Remove(player);
            if (inside.Remove(player) && waiting.Count > 0)
            {
                Admit(waiting[0]);
                waiting.RemoveAt(0);
                hasChanged = true;
            }
            if (hasChanged) TellPlaces();
        }
    }

    void Admit(Player player)
    {
        inside.Add(player);
        player.IsAdmitted = true;
        player.Send(Message.Of(Command.Acknowledged));
    }

    void TellPlaces()
    {
        for (var i = 0; i < waiting.Count; i++)
            waiting[i].Send(Message.Of(Command.Queuing, new WireWriter().Compact(waiting.Count).Compact(i + 1).Written.ToArray()));
    }
}

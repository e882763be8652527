/*
 * Turns lines typed at the console into changes to accounts and messages to players. Listen hands
 * each line to Obey, which lets Do carry it out and turns an exception into a reply, so one bad
 * line doesn't end the loop. Rewards go through Call, which needs the account to be logged in;
 * coins and delete change the stored account first and then reach its player, if there is one.
 */
using Canglan.Wire;

namespace Canglan.Server;

/// <summary>Does what is written into the server's console.</summary>
public sealed class Operator(Room room, Accounts accounts, TextWriter answer)
{
    const string Help = """
        coins ACCOUNT NUMBER      gives coins, or takes them with a minus
        item ACCOUNT NAME NUMBER  gives a thing, by its name or id, to the life that the account is playing
        pack ACCOUNT NAME         a reward pack: ReviewReward, HuoDongReward, GongFaReward or OtherReward
        warn TEXT                 tells everybody
        set NAME VALUE            a setting, for everybody at once
        clear                     empties the chat
        delete ACCOUNT            deletes an account with all that it owns
        """;

    static readonly string[] packs = ["ReviewReward", "HuoDongReward", "GongFaReward", "OtherReward"];

    public async Task Listen(TextReader console)
    {
        while (await console.ReadLineAsync() is { } line) Mishaps.Print(answer, Obey(line));
    }

    public string Obey(string line)
    {
        try { return Do(line); }
        catch (Exception fault) { return $"That failed: {fault.Message}"; }
    }

    string Do(string line)
    {
        // Trimmed first, or a leading blank would count as the first word. For "set motd hello
        // all" this gives "motd hello all", and the set case splits once more to get "hello all",
        // blanks kept.
        var rest = line.Trim().Split(' ', 2) is [_, var words] ? words : "";
        // A failed guard falls through to the help text, so an unknown account or a number that
        // doesn't parse changes nothing.
        switch (line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            case ["coins", var name, var number] when accounts.Find(name) is { } id && int.TryParse(number, out var amount):
                var held = accounts.Add(id, Rewards.CoinKey, amount);
                // Sends the total that Add returned, not the amount typed.
                room.Find(id)?.Call("ItemChangeCallback", Rewards.CoinKey, held);
                return $"{name} has {held} coins.";
            case ["item", var name, var item, var number] when int.TryParse(number, out var amount) && amount > 0:
                return Call(name, "AddItems", item, amount);
            // The pack's name is itself the name of the call that is sent, so only listed names
            // get through.
            case ["pack", var name, var pack] when packs.Contains(pack): return Call(name, pack);
            case ["warn", _, ..]:
                room.Tell("ShowWarning", rest);
                return "Told.";
            case ["set", var name, ..]:
                accounts.Set(name, rest.Split(' ', 2) is [_, var value] ? value : "");
                room.Tell("ReciveSetting", accounts.Settings());
                return "Set.";
            case ["clear"]:
                room.ClearChat();
                return "Cleared.";
            case ["delete", var name] when accounts.Find(name) is { } id:
                // Deleted before hanging up; the other way round, a quick reconnect could still
                // find the account.
                accounts.Delete(id);
                room.Find(id)?.HangUp();       // the game comes back, and learns that there is no such account
                return "Deleted.";
            default: return Help;
        }
    }

    string Call(string account, string name, params object[] arguments)
    {
        if (accounts.Find(account) is not { } id || room.Find(id) is not { } player) return $"{account} isn't here.";
        player.Call(name, arguments);
        return "Sent.";
    }
}

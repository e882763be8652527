/*
 * Draws up to three things at random from a person's pockets and keeps them as text tokens in the
 * person's npcInfos, next to the round at which they run out. GetOrCreate either decodes these
 * tokens or draws a new set, then writes every slot back, so that the notes match what it returns.
 * A token only points to a thing: decoding looks for it among what the person still has.
 */
using System.Globalization;

namespace Canglan.Game.Interaction;

/// <summary>
/// The three things on somebody that a thief can make out. They stay the same for a year, noted on the person; what is gone by then
/// gives way to something else.
/// </summary>
public sealed class StealPreview(CharacterBehavior victim)
{
    const string StealPreviewEndRoundKey = "偷窃预览_endRound", StealPreviewSlotKeyPrefix = "偷窃预览_slot_";
    const int StealPreviewCacheDurationRounds = 12, Slots = 3, Kinds = 4, MostDraws = 40;

    readonly Character character = victim.character;

    public List<ViewData> GetOrCreate()
    {
        // A set begun in round 30 ends at 42: rounds 30 to 41 read the notes, and round 42 draws
        // anew.
        ViewData?[] targets = GameData.I.roundCount < victim.GetNPCInfo_Int(StealPreviewEndRoundKey) ? Remember() : Begin();
        for (var slot = 0; slot < Slots; slot++) Note(slot, targets[slot]);
        return [.. targets.OfType<ViewData>()];
    }

    ViewData?[] Remember() =>
        [.. Enumerable.Range(0, Slots).Select(slot => Decode(victim.GetNPCInfo_String(Key(slot))) ?? Draw(1).FirstOrDefault())];

    ViewData?[] Begin()
    {
        victim.npcInfos[StealPreviewEndRoundKey] = $"{GameData.I.roundCount + StealPreviewCacheDurationRounds}";
        // Filled up with nulls to exactly three, because GetOrCreate reads every slot even when
        // fewer things were found.
        return [.. Draw(Slots).Concat(new ViewData?[Slots]).Take(Slots)];
    }

    List<ViewData> Draw(int count)
    {
        var (pockets, drawn) = (new Pockets(character), new List<ViewData>());
        // A reach can come back empty or with something already drawn, so the tries end at 40.
        // Somebody with little on them gives a shorter list instead of an endless loop.
        for (var draws = 0; draws < MostDraws && drawn.Count < count; draws++)
            if (pockets.Reach(Host.Current.Random.Next(Kinds)) is { } thing && !drawn.Exists(other => IsSame(other, thing)))
                drawn.Add(thing);
        return drawn;
    }

    /// <summary>
    /// Stacks count as the same by id alone, so 3 and 5 of one item don't fill two places in a
    /// draw.
    /// </summary>
    static bool IsSame(ViewData a, ViewData b) =>
        a.obj == b.obj || a.obj is ItemByAmount one && b.obj is ItemByAmount other && one.id == other.id;

    void Note(int slot, ViewData? target)
    {
        // Without this an old token would stay behind in a slot that is now empty.
        if (target == null) victim.npcInfos.Remove(Key(slot));
        else victim.npcInfos[Key(slot)] = Encode(target);
    }

    static string Key(int slot) => $"{StealPreviewSlotKeyPrefix}{slot}";

    static string Encode(ViewData target) => target.obj switch
    {
        ItemByAmount stack => $"item|{stack.id}|{stack.amount}",
        EquiomentData piece => $"equip|{piece.sncCode}",
        BookItem book => $"book|{book.sncCode}",
        MiJiItem manual => $"miji|{manual.gongFaData.gongFaID}",
        _ => "",
    };

    /// <summary>
    /// Has to match the forms that Encode writes. A stack needs the whole noted amount: one noted
    /// with 5 gives null once only 4 are left, and Remember then draws something else for that
    /// slot.
    /// </summary>
    ViewData? Decode(string token) => token.Split('|') switch
    {
        ["item", var id, var number] when int.TryParse(number, CultureInfo.InvariantCulture, out var amount)
            && amount > 0 && character.GetItemCount(id) >= amount => new(new ItemByAmount { id = id, amount = amount }, "物品"),
        ["equip", var code] when character.equiomentData.Find(piece => piece.sncCode == code) is { } piece => new(piece, "装备"),
        ["book", var code] when character.allBooks.Find(book => book.sncCode == code) is { } book => new(book, "书籍"),
        ["miji", var id] when character.allMiji.Find(manual => manual.gongFaData?.gongFaID == id) is { } manual => new(manual, "秘籍"),
        _ => null,
    };
}

/*
 * Checks how a field of a row reports its changes and how a value finds its field by number, with
 * a FakePeer noting what would be sent. A change goes to OnValueChanged, and to the peer as well
 * if the call to Set asks for it.
 */
using Canglan.Game.Online;
using Canglan.Wire;
using static Canglan.Wire.MccldbHashProto;

namespace Canglan.Game.Tests.Online;

/// <summary>Rows that both sides know, field by field.</summary>
public sealed class RowTests
{
    [Fact]
    public void AChangeIsToldOnceAndPushedWhereItIsWanted()
    {
        var peer = new FakePeer();
        var changes = new List<object?>();
        var row = new Play_savedataData(1001, 1) { Id = 12, Client = new NetClient(peer), OnValueChanged = (id, value) => changes.Add((id, value)) };
        row.amount.Set(5, Sync.ValueWithId);
        // The value is 5 already, so this neither sends nor tells anything, though it asks for a
        // push.
        row.amount.Set(5, Sync.Value);
        row.amount.Set(6, Sync.Value);
        row.amount.Set(7);

        Assert.Equal(["6098(12,5)", "6098(6)"], peer.Calls);
        Assert.Equal([(PLAY_SAVEDATA_AMOUNT, 5), (PLAY_SAVEDATA_AMOUNT, 6), (PLAY_SAVEDATA_AMOUNT, 7)], changes.Cast<(MccldbHashProto, object?)>()
            .Select(change => (change.Item1, (int)change.Item2!)));
    }

    [Fact]
    public void AValueArrivesByItsNumberOverTheWire()
    {
        var client = new NetClient(new FakePeer());
        var row = new AccountData();
        client.Register(row);
        foreach (var (id, value) in new (MccldbHashProto, object?)[]
        {
            (ACCOUNT_ACCOUNT, "qinghe"), (ACCOUNT_PLAYERMINUS, 0.5), (ACCOUNT_REGISTERTIME, new DateTime(2020, 2, 3)), (ACCOUNT_BAN, true),
            (ACCOUNT_BAN, null), (ACCOUNT_BAN, "no"), (SERVERDATA_PORT, 1),     // none of these fits
        })
        {
            var sent = Call.Read(new Call(id, [value]).ToBytes());
            client.Receive(sent.Field, sent.Arguments);
        }

        // ban keeps its true: null and "no" came after it and were dropped, as was the number of a
        // field that this row does not have.
        Assert.Equal(("qinghe", 0.5, new(2020, 2, 3), true), (row.account.Value, row.playerMinus.Value, row.registerTime.Value, row.ban.Value));
        Assert.Equal([2, 2, 0, 16], new Call(ACCOUNT_ACCOUNT, []).ToBytes());
    }
}

using Canglan.Server;

namespace Canglan.Game.Tests.Online;

public sealed class AccountsTests
{
    [Fact]
    public void TheNewestCopyAlwaysFindsRoomAndNobodyElseReachesIt()
    {
        const int Owner = 1, Stranger = 2;
        using var accounts = new Accounts(":memory:", space: 1000);
        accounts.AddSave(Stranger, new(0, "沈", "他人", default, 1), [9], most: 3);
        for (byte month = 1; month <= 5; month++) accounts.AddSave(Owner, new(0, "沈", $"{month}月", default, month), [month], most: 3);

        Assert.Equal(["3月", "4月", "5月"], accounts.Saves(Owner).Select(save => save.Summary));
        var newest = accounts.Saves(Owner)[^1].Id;
        accounts.DeleteSave(Stranger, newest);
        Assert.Null(accounts.SaveFile(Stranger, newest));
        Assert.Equal([5], accounts.SaveFile(Owner, newest));
        Assert.Single(accounts.Saves(Stranger));
    }
    [Fact]
    public void AFullServerKeepsEverybodysLivesAndStillTakesNewerCopiesOfThem()
    {
        using var accounts = new Accounts(":memory:", space: 30);
        Assert.True(Save(owner: 1, "沈"));
        Assert.True(Save(owner: 1, "柳"));
        Assert.True(Save(owner: 2, "沈"));

        Assert.False(Save(owner: 3, "陆"));
        Assert.True(Save(owner: 1, "沈"));
        Assert.Equal(["柳", "沈"], accounts.Saves(1).Select(save => save.Name));
        Assert.Single(accounts.Saves(2));

        bool Save(int owner, string hero) => accounts.AddSave(owner, new(0, hero, "", default, 1), new byte[10], most: 9);
    }
}

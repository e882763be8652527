using Canglan.Server;

namespace Canglan.Game.Tests.Online;

public sealed class AccountsTests
{
    [Fact]
    public void EachOfFortyHeroesKeepsHisFourNewestCopiesAndNobodyElseReachesThem()
    {
        const int Owner = 1, Stranger = 2;
        using var accounts = new Accounts(":memory:", space: 1000);
        Save(Stranger, "侠1", 9);
        for (byte month = 1; month <= 5; month++)
            for (var hero = 1; hero <= 40; hero++) Save(Owner, $"侠{hero}", month);

        var heroes = accounts.Saves(Owner).GroupBy(save => save.Name).ToArray();
        Assert.Equal(40, heroes.Length);
        Assert.All(heroes, copies => Assert.Equal([2, 3, 4, 5], copies.Select(save => save.ProgressValue)));
        Save(Owner, "侠41", 5);
        Assert.Equal(heroes.Skip(1).Select(copies => copies.Key).Append("侠41"), accounts.Saves(Owner).Select(save => save.Name).Distinct());

        var newest = accounts.Saves(Owner)[^1].Id;
        accounts.DeleteSave(Stranger, newest);
        var piece = new byte[9];
        Assert.Equal((0, 1), (accounts.ReadSave(Stranger, newest, from: 0, piece), accounts.ReadSave(Owner, newest, from: 0, piece)));
        Assert.Equal(5, piece[0]);
        Assert.Single(accounts.Saves(Stranger));

        void Save(int owner, string hero, byte month) => accounts.AddSave(owner, new(0, hero, "", default, month), new MemoryStream([month]));
    }

    [Fact]
    public void AFullServerKeepsEverybodysLivesAndStillTakesNewerCopiesOfThem()
    {
        using var accounts = new Accounts(":memory:", space: 30);
        Save(owner: 1, "沈");
        Save(owner: 1, "柳");
        Save(owner: 2, "沈");

        Assert.Throws<IOException>(() => Save(owner: 3, "陆"));
        Save(owner: 1, "沈");
        Assert.Equal(["柳", "沈"], accounts.Saves(1).Select(save => save.Name));
        Assert.Single(accounts.Saves(2));

        void Save(int owner, string hero) => accounts.AddSave(owner, new(0, hero, "", default, 1), new MemoryStream(new byte[10]));
    }
}

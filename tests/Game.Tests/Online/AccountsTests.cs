/*
 * Tests the server's Accounts store: how many copies of a life it keeps, who may reach them, what
 * happens when its space runs out, and what is left of a deleted account. Register makes an
 * account and returns its number, by which later calls name the owner. Two tests keep the database
 * in memory; the last needs a file, because it closes and reopens the store.
 */
using Canglan.Server;
using Microsoft.Data.Sqlite;

namespace Canglan.Game.Tests.Online;

public sealed class AccountsTests
{
    [Fact]
    public void EachOfFortyHeroesKeepsHisFourNewestCopiesAndNobodyElseReachesThem()
    {
        using var accounts = new Accounts(":memory:", space: 1000);
        var (owner, stranger) = (Register(accounts, "owner"), Register(accounts, "stranger"));
        Save(stranger, "侠1", 9);
        // The months form the outer loop, so the copies of the forty heroes alternate and 侠1 has
        // the oldest. They take one byte each, so the space of 1000 isn't what removes month 1.
        for (byte month = 1; month <= 5; month++)
            for (var hero = 1; hero <= 40; hero++) Save(owner, $"侠{hero}", month);

        var heroes = accounts.Saves(owner).GroupBy(save => save.Name).ToArray();
        Assert.Equal(40, heroes.Length);
        Assert.All(heroes, copies => Assert.Equal([2, 3, 4, 5], copies.Select(save => save.ProgressValue)));
        // A forty-first hero pushes out the first one with all his copies.
        Save(owner, "侠41", 5);
        Assert.Equal(heroes.Skip(1).Select(copies => copies.Key).Append("侠41"), accounts.Saves(owner).Select(save => save.Name).Distinct());

        var newest = accounts.Saves(owner)[^1].Id;
        // The number is right but the owner is wrong, so this must delete nothing; the owner can
        // still read the copy below.
        accounts.DeleteSave(stranger, newest);
        // Longer than the copy, so that the count returned by ReadSave is the stored length: 1 for
        // the owner, 0 for the stranger.
        var piece = new byte[9];
        Assert.Equal((0, 1), (accounts.ReadSave(stranger, newest, from: 0, piece), accounts.ReadSave(owner, newest, from: 0, piece)));
        Assert.Equal(5, piece[0]);
        Assert.Single(accounts.Saves(stranger));

        void Save(int owner, string hero, byte month) => accounts.AddSave(owner, new(0, hero, "", default, month), new MemoryStream([month]));
    }

    [Fact]
    public void AFullServerKeepsEverybodysLivesAndStillTakesNewerCopiesOfThem()
    {
        using var accounts = new Accounts(":memory:", space: 30);
        var (first, second, third) = (Register(accounts, "first"), Register(accounts, "second"), Register(accounts, "third"));
        Save(first, "沈");
        Save(first, "柳");
        Save(second, "沈");

        // Three copies of ten bytes fill the space of 30, and the third account has none of its
        // own that could make way.
        Assert.Throws<IOException>(() => Save(third, "陆"));
        // The newer 沈 takes the place of the older one, so the total stays at 30 and the second
        // account loses nothing.
        Save(first, "沈");
        Assert.Equal(["柳", "沈"], accounts.Saves(first).Select(save => save.Name));
        Assert.Single(accounts.Saves(second));

        void Save(int owner, string hero) => accounts.AddSave(owner, new(0, hero, "", default, 1), new MemoryStream(new byte[10]));
    }

    [Fact]
    public void NobodyInheritsTheNumberOfADeletedAccountOrWhatCameTooLateForIt()
    {
        var file = Path.GetTempFileName();
        int gone;
        using (var accounts = new Accounts(file, space: 1000))
        {
            Register(accounts, "stays");
            gone = Register(accounts, "leaves");
            accounts.AddSave(gone, new(0, "沈", "", default, 1), new MemoryStream([1]));
            accounts.Add(gone, 1001, 30);
        }
        // Without pooling the file is let go on Dispose; a pooled connection could keep it open
        // until File.Delete.
        using (var older = new SqliteConnection($"Data Source={file};Pooling=False"))
        {
            older.Open();
            using var command = older.CreateCommand();
            command.CommandText = "DROP TABLE given; DELETE FROM account WHERE account = 'leaves'";     // an older server knew no better
            command.ExecuteNonQuery();
        }
        // The first round follows an account that was removed by SQL, the second one that was
        // removed by Delete.
        for (var i = 0; i < 2; i++)
        {
            using var accounts = new Accounts(file, space: 1000);
            var next = Register(accounts, $"comes_{i}");
            Assert.True(next > gone);
            Assert.Empty(accounts.Saves(next));
            Assert.Empty(accounts.Items(next));
            // The assignment comes first, so the next round compares its new number with the one
            // deleted here.
            accounts.Delete(gone = next);
            Assert.False(accounts.AddSave(gone, new(0, "沈", "", default, 1), new MemoryStream([1])));
        }
        File.Delete(file);
    }

    static int Register(Accounts accounts, string account)
    {
        Assert.Equal("注册成功", accounts.Register(account, account, "password-1"));
        return accounts.Find(account)!.Value;
    }
}

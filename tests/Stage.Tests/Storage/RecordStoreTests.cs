/*
 * Checks how object graphs are saved, read back, copied and put in order by age. Most tests save
 * through Host.Records and use Finish to run frames until the work is done, then load the file or
 * list its folder with Names. Others spoil the bytes on purpose and expect a particular FileFault.
 * The record types at the end are part of the tests: their Kinds lists, start values and odd
 * members decide what is accepted, refused or reported by SavedTypes.
 */
using Canglan.Stage.Storage;
using MessagePack;

namespace Canglan.Stage.Tests.Storage;

public class RecordStoreTests : StageTest
{
    /// <summary>
    /// The bytes at the start of a save that AWrongBitInTheHeadIsFound spoils bit by bit. It has to
    /// follow the layout of the head.
    /// </summary>
    const int HeadLength = 97;

    /// The first save of its folder, as it was written when places were counted and heads had no checksum.
    static readonly byte[] counted = Convert.FromBase64String(
        "UkVDT1JEUzIBAAAAAAAAAAEAAAAIbWFpbkZpbGUAs+ZTUnzQDnGw9Rqyl1pexofNEZhYQMZYxLA6hfefnGQAAACLMYCGpnBlb3BsZZGSplBlcnNvbo"
        + "KkbmFtZabkuZTljJemZnJpZW5kwKd0cmFja2VkwKVzdG9ja4CkZ3JpZJMDBJzCwsLCwsLCwsLCwsKlYmVndW4Ap2NhcGl0YWyp6Ziz5rqq5Z+OAw==");

    string Save => Path.Combine(Folder, "data", "life.sav");

    [Fact]
    public async Task AWholeGraphComesBackWithEveryRecordsExactClass()
    {
        // Holds what is easily lost in saving: a subclass in a list, one behind an interface, an
        // ordered dictionary, an array of two dimensions and a local time.
        var world = new World
        {
            people = [new Person { name = "乔北" }, new Hero { name = "沈砚", lives = 2 }],
            tracked = new Hero { name = "陆十一" },
            grid = { [1, 2] = true },
            begun = new(2024, 5, 3, 23, 30, 0, DateTimeKind.Local),
        };
        world.stock["a"] = 1;
        world.stock["b"] = 2;
        // Removing a before adding c shows whether order is kept. A plain Dictionary would reuse
        // the free place and give c before b.
        world.stock.Remove("a");
        world.stock["c"] = 3;

        await Write(world);
        var read = Host.Records.Load<World>(Save, "mainFile");

        Assert.Equal(["Person", "Hero"], read.people.Select(person => person.GetType().Name));
        Assert.Equal(2, ((Hero)read.people[1]).lives);
        Assert.Equal("陆十一", ((Hero)read.tracked!).name);
        Assert.Equal(["b", "c"], read.stock.Keys);
        Assert.True(read.grid[1, 2]);
        // DateTime's equality ignores Kind, so it is compared on its own.
        Assert.Equal((world.begun, DateTimeKind.Local), (read.begun, read.begun.Kind));
    }

    [Fact]
    public async Task ASaveIsTheStateOfItsMomentAndTheLatestWins()
    {
        var world = new World { people = [new Person { name = "first" }] };
        // Each call must take the state as it is at that moment, before any frame runs. So early
        // holds first, late holds second, and third is in neither.
        var early = Host.Records.Save(Save, "mainFile", world);
        world.people[0].name = "second";
        var late = Host.Records.Save(Save, "mainFile", world);
        world.people[0].name = "third";
        await Finish(early, late);

        Assert.Equal("second", Host.Records.Load<World>(Save, "mainFile").people[0].name);
    }

    [Fact]
    public async Task AFileOfAnEarlierVersionKeepsTheStartValuesOfNewFields()
    {
        // This type has no capital, and its field dropped is unknown to World. Fields are matched
        // by name, so one is left at its start value and the other is passed over.
        var old = new OldWorld { people = [new Person { name = "乔北" }], dropped = 5 };
        await Finish(Host.Records.Save(Save, "mainFile", old));

        var read = Host.Records.Load<World>(Save, "mainFile");

        Assert.Equal("乔北", Assert.Single(read.people).name);
        Assert.Equal("阳溪城", read.capital);
    }

    [Fact]
    public void ACopySharesNothingWithItsOriginal()
    {
        List<Person> people = [new Hero { name = "沈砚", lives = 1 }];

        var copy = Host.Records.Copy(people);
        copy[0].name = "别人";

        Assert.Equal("沈砚", people[0].name);
        Assert.IsType<Hero>(copy[0]);
    }

    [Fact]
    public void ARecordOutsideTheListIsRefusedAndSoIsOneThatHoldsItself()
    {
        // Stranger derives from Person but isn't in its Kinds list, which is enough to refuse it.
        Assert.Contains("Stranger", Refused(new Stranger()));
        var endless = new Person();
        // A record that holds itself has no end. The copy must stop with an exception that can be
        // caught, since a real stack overflow would end the process.
        endless.friend = endless;
        Assert.Contains("stack", Refused(endless));

        string Refused(Person person) =>
            Assert.Throws<MessagePackSerializationException>(() => Host.Records.Copy(person)).GetBaseException().Message;
    }

    [Fact]
    public async Task EveryWayToBeUnreadableHasItsOwnError()
    {
        await Write(new World());
        var good = File.ReadAllBytes(Save);

        Assert.Equal(FileFault.Empty, FaultOf([]));
        Assert.Equal(FileFault.Foreign, FaultOf("PK some other file"u8.ToArray()));
        Assert.Equal(FileFault.Damaged, FaultOf(good[..^3]));
        // The opening is intact here but the head breaks off, so the file counts as damaged and
        // not as foreign.
        Assert.Equal(FileFault.Damaged, FaultOf(good[..12]));
        Assert.Equal(FileFault.Damaged, FaultOf([.. good[..^1], (byte)(good[^1] ^ 1)]));
        // An intact file asked for under another key is foreign too.
        Assert.Equal(FileFault.Foreign, FaultOf(good, key: "achivement"));
        // Makes the store older than the file it has just written. It stays so for the rest of the
        // test, so this case comes last.
        Host.Records.Version = 0;
        Assert.Equal(FileFault.Newer, FaultOf(good));

        FileFault FaultOf(byte[] content, string key = "mainFile")
        {
            File.WriteAllBytes(Save, content);
            return Assert.Throws<RecordFileException>(() => Host.Records.Load<World>(Save, key)).Fault;
        }
    }

    /// Neither the clock nor a copy may decide which save a life goes on with.
    [Fact]
    public async Task TheFileThatWasWrittenLastComesFirst()
    {
        // The days run backwards: life gets the 9th, life_1 the 8th, life_2 the 7th and life_3 the
        // 6th. By file time the order would be reversed, so the expected row can't come from the
        // disk's clock.
        for (var day = 9; day > 5; day--)
            File.SetLastWriteTimeUtc(await SaveNext(Save), new(2020, 1, day, 0, 0, 0, DateTimeKind.Utc));
        Put("counted.sav", counted);
        // The same save with its first 16 bytes replaced by a shorter opening of 8, which must
        // still load.
        Put("first.sav", [.. "RECORDS\n"u8, .. counted[16..]]);
        // An empty file has no head to go by. Just written, it stands first here; in
        // AWrongBitInTheHeadIsFound a spoilt file dated 2020 stands last.
        Put("spoilt.sav", []);

        Assert.Equal(["spoilt", "life_3", "life_2", "life_1", "life", "counted", "first"], Names());
        foreach (var old in new[] { "counted", "first" })
            Assert.Equal("乔北", Host.Records.Load<World>(PathOf(old + ".sav"), "mainFile").people[0].name);
    }

    [Fact]
    public async Task WhatWasWrittenLaterElsewhereComesBeforeMoreThatIsOlder()
    {
        for (var i = 0; i < 3; i++) await SaveNext(Save);
        // This folder holds a single save against three in the other, so counting saves per folder
        // would put it too low.
        var elsewhere = await SaveNext(Path.Combine(Folder, "elsewhere", "copy.sav"));
        File.Copy(elsewhere, PathOf("copy.sav"));
        Assert.Equal("copy", Names()[0]);

        await SaveNext(Save);
        // The copy's file time now lies a day ahead, and yet the save made after it stays first.
        File.SetLastWriteTimeUtc(PathOf("copy.sav"), DateTime.UtcNow.AddDays(1));
        Assert.Equal(["life_3", "copy"], Names()[..2]);
    }

    [Fact]
    public async Task AClockSetBackDoesNoHarm()
    {
        // Its head carries a time one year ahead. The next save in the folder must still be placed
        // above it, though the clock says less.
        Files.Write(PathOf("future.sav"), file => RecordFile.Write(file, "mainFile", 1, DateTime.UtcNow.AddYears(1).Ticks, []));
        await SaveNext(Save);

        Assert.Equal(["life", "future"], Names());
    }

    /// It neither moves in its row, nor does it say that the game is too old.
    [Fact]
    public async Task AWrongBitInTheHeadIsFound()
    {
        await SaveNext(Save);
        // Keeps the bytes of life before the second save, which goes to life_1 and is the newer of
        // the two.
        var older = File.ReadAllBytes(Save);
        await SaveNext(Save);

        for (var bit = 0; bit < 8 * HeadLength; bit++)
        {
            var spoilt = older.ToArray();
            // Flips one bit in a fresh copy: bit 13, for instance, is in byte 1 with the mask 1 <<
            // 5, which is 32.
            spoilt[bit / 8] ^= (byte)(1 << bit % 8);
            Put("life.sav", spoilt);
            // Writing the file again makes it the newest on the disk. The old date is set back
            // each time, so that a head that can't be relied on doesn't move it ahead of life_1.
            File.SetLastWriteTimeUtc(Save, new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc));

            Assert.Equal(["life_1", "life"], Names());
            var fault = Assert.Throws<RecordFileException>(() => Host.Records.Load<World>(Save, "mainFile")).Fault;
            // The first 64 bits are the 8 bytes by which a file is known as a save, so a change
            // there makes it foreign. From byte 8 on it is damage, and never Newer.
            Assert.Equal(bit < 64 ? FileFault.Foreign : FileFault.Damaged, fault);
        }
    }

    [Fact]
    public void NoRoomIsMadeForWhatAFileOnlyClaimsToHold()
    {
        // Where the four bytes that are replaced begin. As a little-endian number the new ones are
        // 2,147,483,647, far more than the file holds. The old format is used because its head has
        // no checksum that would find the change first.
        const int Length = 61;
        byte[] crafted = [.. counted[..Length], 0xff, 0xff, 0xff, 0x7f, .. counted[(Length + 4)..]];
        Put("life.sav", crafted);
        var before = GC.GetAllocatedBytesForCurrentThread();

        Assert.Equal(FileFault.Damaged, Assert.Throws<RecordFileException>(() => Host.Records.Load<World>(Save, "mainFile")).Fault);

        // Refusing the file may cost at most 1,048,576 bytes, counted on this thread, so no buffer
        // of the claimed size can have been made on it.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1 << 20);
    }

    [Fact]
    public async Task ASmallFileThatCantBeReadGivesWayToANewOneAndIsKept()
    {
        var file = Path.Combine(Folder, "small.sav");
        File.WriteAllText(file, "no records");
        var told = 0;

        // Nothing can be read, so this calls back and gives a new World. The old file has to be
        // found under .damaged after the save.
        var world = Host.Records.LoadOrBegin<World>(file, "mainFile", () => told++);
        await Finish(Host.Records.Save(file, "mainFile", world));

        // The tuple reads told before it loads again, so the 1 counts the first load.
        Assert.Equal((1, "阳溪城"), (told, Host.Records.LoadOrBegin<World>(file, "mainFile", () => told++).capital));
        Assert.Equal("no records", File.ReadAllText(file + ".damaged"));
    }

    [Fact]
    public async Task AFileThatNamesAnUnlistedKindIsRefused()
    {
        // Two strings stand where a Person is expected, the first in the place of its kind. The
        // message must name that kind, which isn't on the list.
        await Finish(Host.Records.Save(Save, "mainFile", new[] { "Process", "rm" }));

        Assert.Contains("Process", Assert.Throws<RecordFileException>(() => Host.Records.Load<Person>(Save, "mainFile")).Message);
    }

    [Fact]
    public void SilentLossesAreFound()
    {
        // The search starts at the list's element type and goes on through the fields: Person is
        // reached by way of Leaky.people. The messages come in ordinal order, so capitals stand
        // before small letters.
        Assert.Equal(
            [
                "Leaky.Born loses its start value when a file lacks it",
                "Leaky.Count is saved, but never read back",
                "Leaky.Friends is saved, but never read back",
                "Leaky.Size is computed and saved all the same",
                "Leaky.names is never read back",
                "Person doesn't list Stranger among its kinds",
            ],
            SavedTypes.Losses(typeof(List<Leaky>)));
    }

    string PathOf(string name) => Path.Combine(Path.GetDirectoryName(Save)!, name);

    void Put(string name, byte[] content) => Files.Write(PathOf(name), file => file.Write(content));

    string[] Names() => [.. Host.Records.NewestFirst(Path.GetDirectoryName(Save)!, "*.sav").Select(file => Path.GetFileNameWithoutExtension(file.File))];

    /// <summary>
    /// Gives back the path that was really used: the first save takes the given one, later ones get
    /// _1, _2 and so on.
    /// </summary>
    async Task<string> SaveNext(string path)
    {
        var save = Host.Records.SaveNext(path, "mainFile", new World());
        await Finish(save);
        return await save;
    }

    Task Write(World world) => Finish(Host.Records.Save(Save, "mainFile", world));

    /// <summary>Lets the frames run on until the work is done.</summary>
    async Task Finish(params Task[] saves)
    {
        Assert.True(SpinWait.SpinUntil(() => { Host.Frame(); return saves.All(save => save.IsCompleted); }, 5000));
        // Awaiting brings out the exception of a save that failed; being completed alone doesn't
        // mean that it worked.
        foreach (var save in saves) await save;
    }
}

[MessagePackObject(true)]
public class World
{
    public List<Person> people = [];
    public ITracked? tracked;
    public OrderedDictionary<string, int> stock = [];
    public bool[,] grid = new bool[3, 4];
    public DateTime begun;
    public string capital = "阳溪城";
}

/// <summary>
/// Nearly each member is one case for SilentLossesAreFound, whose messages name them, so renaming
/// or adding members changes what that test expects.
/// </summary>
[MessagePackObject(true)]
public class Leaky
{
    public readonly List<string> names = [];
    public Dictionary<string, Person?> people = [];
    /// <summary>
    /// An init property is set while the object is made, so without a value in the file the 5 is
    /// lost.
    /// </summary>
    public int Born { get; init; } = 5;
    public List<string> Friends { get; } = [];
    public int Count => names.Count;
    public int Size { get => Count; set => names.Capacity = value; }

    /// <summary>
    /// Computed like Count, but left out of saving by the attribute, so it must not be reported.
    /// </summary>
    [IgnoreMember]
    public bool IsLonely => Friends.Count == 0;
}

[MessagePackObject(true)]
public class OldWorld
{
    public List<Person> people = [];
    public int dropped;
}

/// <summary>
/// Lists Person alone. A Hero is still accepted here, as the first test shows, because Person lists
/// it.
/// </summary>
[Kinds(typeof(Person))]
public interface ITracked;

/// <summary>
/// Stranger must stay off this list: two tests rely on its being refused and reported.
/// </summary>
[MessagePackObject(true), Kinds(typeof(Person), typeof(Hero))]
public class Person : ITracked
{
    public string name = "";
    public Person? friend;
}

[MessagePackObject(true)]
public class Hero : Person
{
    public int lives;
}

[MessagePackObject(true)]
public class Stranger : Person;

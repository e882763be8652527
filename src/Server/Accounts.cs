using System.Globalization;
using Canglan.Wire;
using Microsoft.AspNetCore.Identity;
using Microsoft.Data.Sqlite;

namespace Canglan.Server;

/// <summary>One account, without its password.</summary>
public sealed record Account(int Id, string Name, string PlayerName, bool IsBarred);

/// <summary>All accounts with their items, in one file. Any thread may call it.</summary>
public sealed class Accounts : IDisposable
{
    const int MostNamesakes = 100_000, MostReports = 10_000;

    /// The game reckons with as many heroes, and as many copies of each.
    const int MostHeroes = 40, CopiesOfEach = 4;

    const string Schema = """
        CREATE TABLE IF NOT EXISTS account (id INTEGER PRIMARY KEY, account TEXT NOT NULL UNIQUE, password TEXT NOT NULL,
            playerName TEXT NOT NULL UNIQUE, ban INTEGER NOT NULL DEFAULT 0, seconds INTEGER NOT NULL DEFAULT 0,
            adsDay TEXT NOT NULL DEFAULT '', dailyAdsAmount INTEGER NOT NULL DEFAULT 0, totalAdsAmount INTEGER NOT NULL DEFAULT 0,
            registerTime TEXT NOT NULL, device TEXT NOT NULL DEFAULT '');
        CREATE TABLE IF NOT EXISTS play_savedata (uid INTEGER NOT NULL, itemKey INTEGER NOT NULL, amount INTEGER NOT NULL,
            PRIMARY KEY (uid, itemKey));
        CREATE TABLE IF NOT EXISTS bugreport (id INTEGER PRIMARY KEY, uid INTEGER NOT NULL, version TEXT NOT NULL, content TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS save (id INTEGER PRIMARY KEY, uid INTEGER NOT NULL, name TEXT NOT NULL, summary TEXT NOT NULL,
            time TEXT NOT NULL, progress INTEGER NOT NULL, file BLOB NOT NULL);
        CREATE TABLE IF NOT EXISTS setting (name TEXT PRIMARY KEY, value TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS given (id INTEGER NOT NULL);
        """;

    /// No id is given twice, or what is still under way to a deleted account or copy would reach the next one. Older servers left
    /// behind what came too late.
    const string Tidy = """
        INSERT INTO given SELECT 0 WHERE NOT EXISTS (SELECT 1 FROM given);
        UPDATE given SET id = known.id FROM (SELECT MAX(id) AS id FROM (SELECT id FROM account UNION ALL SELECT id FROM save
            UNION ALL SELECT uid FROM save UNION ALL SELECT uid FROM play_savedata UNION ALL SELECT uid FROM bugreport)) AS known
            WHERE given.id < known.id;
        DELETE FROM save WHERE uid NOT IN (SELECT id FROM account);
        DELETE FROM play_savedata WHERE uid NOT IN (SELECT id FROM account);
        DELETE FROM bugreport WHERE uid NOT IN (SELECT id FROM account);
        """;

    readonly long space;
    readonly SqliteConnection database;
    readonly Lock access = new();
    readonly PasswordHasher<string> hasher = new();

    /// <param name="space">So many bytes all copies of saves may take.</param>
    public Accounts(string file, long space)
    {
        this.space = space;
        database = new(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        database.Open();
        Run(Schema);
        Together(() => Run(Tidy));
    }

    /// <summary>Answers what the game tells the player.</summary>
    public string Register(string playerName, string account, string password)
    {
        var hash = hasher.HashPassword(account, password);      // slow on purpose, so not under the lock
        lock (access)
        {
            if (Read("SELECT 1 FROM account WHERE account = $0", account).Count > 0) return "账户名已经存在";
            if (Read("SELECT 1 FROM account WHERE playerName = $0", playerName).Count > 0) return "昵称已存在";
            Run("INSERT INTO account (id, playerName, account, password, registerTime) VALUES ($0, $1, $2, $3, $4)",
                NewId(), playerName, account, hash, DateTime.UtcNow.ToString("s"));
            return "注册成功";
        }
    }

    /// <summary>Somebody else may have his name already; then he gets a number.</summary>
    public void RegisterGuest(string nickname, string account, string secret)
    {
        if (nickname.Length < 2) nickname = "过客";
        var name = nickname;
        while (Register(name, account, secret) == "昵称已存在") name = $"{nickname}_{Random.Shared.Next(MostNamesakes)}";
    }

    /// <summary>The account, if there is one of that name; and whether the password is its own.</summary>
    public (Account? Account, bool IsProven) Login(string account, string password)
    {
        var row = Read("SELECT id, account, playerName, ban, password FROM account WHERE account = $0", account).FirstOrDefault();
        if (row == null) return default;
        var isProven = hasher.VerifyHashedPassword(account, (string)row[4], password) != PasswordVerificationResult.Failed;
        return (new((int)(long)row[0], account, (string)row[2], (long)row[3] != 0), isProven);
    }

    public int? Find(string account) =>
        Read("SELECT id FROM account WHERE account = $0", account).FirstOrDefault() is [long id] ? (int)id : null;

    public void Delete(int id) => Together(() =>
    {
        Run("DELETE FROM play_savedata WHERE uid = $0", id);
        Run("DELETE FROM save WHERE uid = $0", id);
        Run("DELETE FROM bugreport WHERE uid = $0", id);
        Run("DELETE FROM account WHERE id = $0", id);
    });

    public Dictionary<int, int> Items(int id) => Read("SELECT itemKey, amount FROM play_savedata WHERE uid = $0", id)
        .ToDictionary(row => (int)(long)row[0], row => (int)(long)row[1]);

    /// <summary>Answers the new amount, which never falls below 0.</summary>
    public int Add(int id, int key, int amount)
    {
        lock (access)
        {
            var sum = (int)Math.Clamp((long)Items(id).GetValueOrDefault(key) + amount, 0, int.MaxValue);
            if (sum == 0) Run("DELETE FROM play_savedata WHERE uid = $0 AND itemKey = $1", id, key);
            else Run("INSERT OR REPLACE INTO play_savedata (uid, itemKey, amount) VALUES ($0, $1, $2)", id, key, sum);
            return sum;
        }
    }

    public int RewardsToday(int id) =>
        Read("SELECT dailyAdsAmount FROM account WHERE id = $0 AND adsDay = $1", id, Today).FirstOrDefault() is [long count] ? (int)count : 0;

    /// <summary>Answers the coins that the account holds then; null when the day has had its share of rewards.</summary>
    public int? Reward(int id, int coins)
    {
        int? held = null;
        Together(() =>
        {
            var count = RewardsToday(id);
            if (count >= Rewards.PerDay) return;
            Run("UPDATE account SET dailyAdsAmount = $1, adsDay = $2, totalAdsAmount = totalAdsAmount + 1 WHERE id = $0", id, count + 1, Today);
            held = Add(id, Rewards.CoinKey, coins);
        });
        return held;
    }

    public void AddTime(int id, TimeSpan played) => Run("UPDATE account SET seconds = seconds + $1 WHERE id = $0", id, (long)played.TotalSeconds);

    public TimeSpan PlayedTime(int id) =>
        TimeSpan.FromSeconds(Read("SELECT seconds FROM account WHERE id = $0", id).FirstOrDefault() is [long seconds] ? seconds : 0);

    public void SetDevice(int id, string device) => Run("UPDATE account SET device = $1 WHERE id = $0", id, device);

    /// <summary>Only the newest reports are kept.</summary>
    public void Report(int id, string version, string content)
    {
        lock (access)
        {
            Run("INSERT INTO bugreport (uid, version, content) VALUES ($0, $1, $2)", id, version, content);
            Run("DELETE FROM bugreport WHERE id <= last_insert_rowid() - $0", MostReports);
        }
    }

    /// <summary>The copies of an account's saves, the oldest first.</summary>
    public IReadOnlyList<CloudSave> Saves(int owner) =>
        [.. Read("SELECT id, name, summary, time, progress FROM save WHERE uid = $0 ORDER BY id", owner).Select(row => new CloudSave(
            (int)(long)row[0], (string)row[1], (string)row[2], DateTime.Parse((string)row[3], CultureInfo.InvariantCulture), (int)(long)row[4]))];

    public long? SizeOfSave(int owner, int id) =>
        Read("SELECT LENGTH(file) FROM save WHERE uid = $0 AND id = $1", owner, id).FirstOrDefault() is [long size] ? size : null;

    /// <summary>
    /// Reads on from there, and answers how many bytes: 0 at the end. Each piece is a reading of its own, since the database recovers
    /// from a full disk only while nobody reads.
    /// </summary>
    public int ReadSave(int owner, int id, long from, byte[] piece)
    {
        lock (access)
        {
            if (SizeOfSave(owner, id) is not { } size || from >= size) return 0;
            using var file = OpenFile(id, readOnly: true);
            file.Position = from;
            return file.Read(piece);
        }
    }

    /// <summary>
    /// The hero's oldest copy gives way to a fifth, and whoever hasn't been saved for longest to one hero too many. False when the
    /// account has been deleted meanwhile.
    /// </summary>
    /// <exception cref="IOException">There is no space for it.</exception>
    public bool AddSave(int owner, CloudSave save, Stream file)
    {
        var hasOwner = false;
        Together(() =>
        {
            hasOwner = Read("SELECT 1 FROM account WHERE id = $0", owner).Count > 0;
            if (!hasOwner) return;
            MakeSpace(owner, save.Name, file.Length);
            Insert(owner, save, file);
            DeleteSurplus(owner, save.Name);
        });
        return hasOwner;
    }

    public void DeleteSave(int owner, int id) => Run("DELETE FROM save WHERE uid = $0 AND id = $1", owner, id);

    public Dictionary<string, string> Settings() =>
        Read("SELECT name, value FROM setting").ToDictionary(row => (string)row[0], row => (string)row[1]);

    public void Set(string name, string value) => Run("INSERT OR REPLACE INTO setting (name, value) VALUES ($0, $1)", name, value);

    public void Dispose() => database.Dispose();

    /// <summary>Where everything is full, older copies of the same hero give way, and nobody else's.</summary>
    void MakeSpace(int owner, string hero, long size)
    {
        var missing = size - space + (long)Read("SELECT IFNULL(SUM(LENGTH(file)), 0) FROM save")[0][0];
        var leaving = new List<int>();
        foreach (var copy in Read("SELECT id, LENGTH(file) FROM save WHERE uid = $0 AND name = $1 ORDER BY id", owner, hero))
        {
            if (missing <= 0) break;
            leaving.Add((int)(long)copy[0]);
            missing -= (long)copy[1];
        }
        if (missing > 0) throw new IOException("The copies take all the space that they may.");
        foreach (var id in leaving) DeleteSave(owner, id);
    }

    void Insert(int owner, CloudSave save, Stream file)
    {
        var id = NewId();
        Run("INSERT INTO save (id, uid, name, summary, time, progress, file) VALUES ($0, $1, $2, $3, $4, $5, zeroblob($6))",
            id, owner, save.Name, save.Summary, save.ModifiedAt.ToString("s"), save.ProgressValue, file.Length);
        using var kept = OpenFile(id);
        file.CopyTo(kept);
    }

    void DeleteSurplus(int owner, string hero)
    {
        Run("""
            DELETE FROM save WHERE uid = $0 AND name = $1
                AND id NOT IN (SELECT id FROM save WHERE uid = $0 AND name = $1 ORDER BY id DESC LIMIT $2)
            """, owner, hero, CopiesOfEach);
        Run("""
            DELETE FROM save WHERE uid = $0
                AND name NOT IN (SELECT name FROM save WHERE uid = $0 GROUP BY name ORDER BY MAX(id) DESC LIMIT $1)
            """, owner, MostHeroes);
    }

    long NewId() => (long)Read("UPDATE given SET id = id + 1 RETURNING id")[0][0];

    SqliteBlob OpenFile(long save, bool readOnly = false) => new(database, "save", "file", save, readOnly);

    /// <summary>All of it, or nothing when something fails.</summary>
    void Together(Action change)
    {
        lock (access)
        {
            using var transaction = database.BeginTransaction();
            change();
            transaction.Commit();
        }
    }

    static string Today => DateTime.Today.ToString("yyyy-MM-dd");

    void Run(string sql, params object[] values) => Use(sql, values, command => command.ExecuteNonQuery());

    List<object[]> Read(string sql, params object[] values) => Use(sql, values, command =>
    {
        var rows = new List<object[]>();
        using var reader = command.ExecuteReader();
        while (reader.Read())
        {
            var row = new object[reader.FieldCount];
            reader.GetValues(row);
            rows.Add(row);
        }
        return rows;
    });

    T Use<T>(string sql, object[] values, Func<SqliteCommand, T> use)
    {
        lock (access)
        {
            using var command = database.CreateCommand();
            command.CommandText = sql;
            for (var i = 0; i < values.Length; i++) command.Parameters.AddWithValue($"${i}", values[i]);
            return use(command);
        }
    }
}

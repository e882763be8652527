using System.Text;
using System.Threading.RateLimiting;
using Canglan.Wire;
using Microsoft.Data.Sqlite;

namespace Canglan.Server;

/// <summary>
/// Keeps copies of the players' saves, over HTTP. Each request brings its account and password. Files pass in small pieces, a few at
/// once, so that nobody can fill the memory.
/// </summary>
static class Copies
{
    /// Whoever comes to a new machine fetches every copy of every hero at once.
    const int RequestsPerMinute = 400, GuessesPerMinute = 10;
    const int LongestName = 60, Piece = 1 << 18, AtOnceOfAccount = 2, AtOnceOfSender = 8;
    public const int Largest = 16 << 20;

    /// Between here and a slow friend much can be under way, and until it has arrived no more can be sent.
    static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(30), longestSend = TimeSpan.FromMinutes(2);

    public static void Map(WebApplication app)
    {
        var saves = app.MapGroup("/saves").AddEndpointFilter(async (context, next) =>
        {
            var http = context.HttpContext;
            var limits = http.RequestServices.GetRequiredService<Limits>();
            if (!limits.Allows(Sender(http), "copy", RequestsPerMinute) || limits.IsSpent(Sender(http), "guess", GuessesPerMinute))
                return Results.StatusCode(StatusCodes.Status429TooManyRequests);
            if (Account(http) is not { } account)
            {
                limits.Allows(Sender(http), "guess", GuessesPerMinute);
                return Results.Unauthorized();
            }
            http.Items[nameof(Server.Account)] = account.Id;
            try { return await next(context); }
            catch (SqliteException fault)
            {
                http.RequestServices.GetRequiredService<Mishaps>().Tell($"{http.Request.Method} of a copy", fault);
                throw;
            }
        });
        saves.MapGet("", (HttpContext http, Accounts accounts) => Results.Text(CloudSave.Write(accounts.Saves(Owner(http)))));
        saves.MapDelete("{id:int}", (HttpContext http, Accounts accounts, int id) => accounts.DeleteSave(Owner(http), id));

        var turns = PartitionedRateLimiter.CreateChained(Few(Owner, AtOnceOfAccount), Few(Sender, AtOnceOfSender));
        var files = saves.MapGroup("").AddEndpointFilter(async (context, next) =>
        {
            var http = context.HttpContext;
            using var turn = await turns.AcquireAsync(http, 1, http.RequestAborted);
            try { return await next(context); }
            catch (TimeoutException)
            {
                http.Abort();
                return Results.Empty;
            }
        });
        files.MapGet("{id:int}", Give);
        files.MapPost("", Take);
    }

    /// <summary>The others wait in the order in which they came.</summary>
    static PartitionedRateLimiter<HttpContext> Few<T>(Func<HttpContext, T> who, int most) where T : notnull =>
        PartitionedRateLimiter.Create<HttpContext, T>(http =>
            RateLimitPartition.GetConcurrencyLimiter(who(http), _ => new() { PermitLimit = most, QueueLimit = int.MaxValue }));

    static async Task<IResult> Give(HttpContext http, Accounts accounts, int id)
    {
        if (accounts.SizeOfSave(Owner(http), id) is not { } size) return Results.NotFound();
        http.Response.ContentLength = size;
        var piece = new byte[Piece];
        for (int sent = 0, count; (count = accounts.ReadSave(Owner(http), id, sent, piece)) > 0; sent += count)
            await http.Response.Body.WriteAsync(piece, 0, count).WaitAsync(longestSend);
        return Results.Empty;
    }

    /// <summary>A copy that can't be kept is heard to its end all the same, or the game wouldn't hear the answer.</summary>
    static async Task<IResult> Take(
        HttpContext http, Accounts accounts, ServerOptions options, Mishaps mishaps, string name, string summary, int progress)
    {
        if (name.Length > LongestName || summary.Length > LongestName) return Results.BadRequest();
        var (file, isKept, hasOwner) = (Stream.Null, true, true);
        Try(() => file = Nameless(options.DataFolder));
        using (file)
        {
            var piece = new byte[Piece];
            while (await http.Request.Body.ReadAsync(piece).AsTask().WaitAsync(longestSilence) is > 0 and var count)
            {
                Try(() => file.Write(piece, 0, count));
                if (!isKept) file.SetLength(0);     // others need the room meanwhile
            }
            file.Position = 0;
            Try(() => hasOwner = accounts.AddSave(Owner(http), new(0, name, summary, DateTime.UtcNow, progress), file));
        }
        if (!isKept) return Results.StatusCode(StatusCodes.Status507InsufficientStorage);
        return hasOwner ? Results.Ok() : Results.Unauthorized();

        void Try(Action act) => isKept = isKept && mishaps.Survives("Keeping a copy", act);
    }

    /// <summary>Whatever becomes of the server, nothing is left of it.</summary>
    static FileStream Nameless(string folder)
    {
        var path = Path.Combine(folder, Path.GetRandomFileName());
        var file = new FileStream(path, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.Delete, bufferSize: 0);
        File.Delete(path);
        return file;
    }

    static string Sender(HttpContext http) => http.Connection.RemoteIpAddress?.ToString() ?? "";

    static int Owner(HttpContext http) => (int)http.Items[nameof(Server.Account)]!;

    static Account? Account(HttpContext http)
    {
        const string Basic = "Basic ";
        var header = http.Request.Headers.Authorization.ToString();
        var bytes = new byte[header.Length];
        if (!header.StartsWith(Basic, StringComparison.Ordinal) || !Convert.TryFromBase64String(header[Basic.Length..], bytes, out var count)) return null;
        return Encoding.UTF8.GetString(bytes, 0, count).Split(':', 2) is [var name, var password]
            && http.RequestServices.GetRequiredService<Accounts>().Login(name, password) is (Account: { IsBarred: false } account, IsProven: true)
            ? account : null;
    }
}

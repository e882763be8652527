using System.Text;
using Canglan.Wire;

namespace Canglan.Server;

/// <summary>Keeps copies of the players' saves, over HTTP. Each request brings its account and password.</summary>
static class Copies
{
    const int RequestsPerMinute = 60, GuessesPerMinute = 10, MostPerAccount = 40, LongestName = 60;
    public const int Largest = 16 << 20;

    public static void Map(WebApplication app)
    {
        var saves = app.MapGroup("/saves").AddEndpointFilter(async (context, next) =>
        {
            var http = context.HttpContext;
            var sender = http.Connection.RemoteIpAddress?.ToString() ?? "";
            var limits = http.RequestServices.GetRequiredService<Limits>();
            if (!limits.Allows(sender, "copy", RequestsPerMinute) || limits.IsSpent(sender, "guess", GuessesPerMinute))
                return Results.StatusCode(StatusCodes.Status429TooManyRequests);
            if (Account(http) is not { } account)
            {
                limits.Allows(sender, "guess", GuessesPerMinute);
                return Results.Unauthorized();
            }
            http.Items[nameof(Server.Account)] = account.Id;
            return await next(context);
        });
        saves.MapGet("", (HttpContext http, Accounts accounts) => Results.Text(CloudSave.Write(accounts.Saves(Owner(http)))));
        saves.MapGet("{id:int}", (HttpContext http, Accounts accounts, int id) =>
            accounts.SaveFile(Owner(http), id) is { } file ? Results.Bytes(file) : Results.NotFound());
        saves.MapDelete("{id:int}", (HttpContext http, Accounts accounts, int id) => accounts.DeleteSave(Owner(http), id));
        saves.MapPost("", async (HttpContext http, Accounts accounts, string name, string summary, int progress) =>
        {
            if (name.Length > LongestName || summary.Length > LongestName) return Results.BadRequest();
            using var file = new MemoryStream();
            await http.Request.Body.CopyToAsync(file, http.RequestAborted);     // the server refuses larger bodies itself
            var isKept = accounts.AddSave(Owner(http), new(0, name, summary, DateTime.UtcNow, progress), file.ToArray(), MostPerAccount);
            return isKept ? Results.Ok() : Results.StatusCode(StatusCodes.Status507InsufficientStorage);
        });
    }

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

/*
 * Lists, uploads, deletes and downloads saves over HTTP, each request carrying the account's id
 * and password. All of them pass through Send, which sets the time limit, waits without blocking
 * the main thread, and turns a failed request into an HttpRequestException and an expired one into
 * a TimeoutException.
 */
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>The copies of an account's saves on its server.</summary>
public sealed class ServerSaves : ICloudSaves, IDisposable
{
    const int Largest = 16 << 20;

    /// A whole life takes its time on a narrow line.
    static readonly TimeSpan patience = TimeSpan.FromSeconds(30), patienceForFiles = TimeSpan.FromMinutes(2);

    readonly HttpClient http;

    public ServerSaves(ServerAddress address, string id, string password)
    {
        // The fingerprint alone decides about the certificate, so it needs no known issuer. A
        // redirect isn't followed, and fails as an answer without success.
        var handler = new HttpClientHandler
        {
            UseProxy = false, AllowAutoRedirect = false,
            ServerCertificateCustomValidationCallback = (_, certificate, _, _) => address.Accepts(certificate),
        };
        // Saves are one port above the game: 9543 there is 9544 here. The client's own timeout is
        // off because its default of 100 seconds would cut short the two minutes that files get;
        // Send sets the limits. An answer above 16 MiB fails.
        http = new(handler)
        {
            BaseAddress = new($"{(address.Fingerprint == "" ? "http" : "https")}://{address.Host}:{address.Port + 1}/"),
            Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = Largest,
        };
        http.DefaultRequestHeaders.Authorization = new("Basic", Convert.ToBase64String(Encoding.UTF8.GetBytes($"{id}:{password}")));
    }

    public async Task<IReadOnlyList<CloudSave>> List()
    {
        try { return CloudSave.Read(Encoding.UTF8.GetString(await Send(new(HttpMethod.Get, "saves")))); }
        catch (JsonException fault) { throw new HttpRequestException("The list can't be read.", fault); }
    }

    public async Task Save(CloudSave save, string file)
    {
        // The file is read while the request is sent, so it must stay open until Send has
        // returned.
        using var content = new StreamContent(File.OpenRead(file));
        // Unescaped, a name such as "A&B" would end at the "&"; it travels as "A%26B".
        var (name, summary) = (Uri.EscapeDataString(save.Name), Uri.EscapeDataString(save.Summary));
        await Send(new(HttpMethod.Post, $"saves?name={name}&summary={summary}&progress={save.ProgressValue}") { Content = content }, patienceForFiles);
    }

    public Task Delete(CloudSave save) => Send(new(HttpMethod.Delete, $"saves/{save.Id}"));

    public Task<byte[]> Download(CloudSave save) => Send(new(HttpMethod.Get, $"saves/{save.Id}"), patienceForFiles);

    public void Dispose() => http.Dispose();

    /// <summary>The network works on threads of its own; the answer is taken on the main thread.</summary>
    async Task<byte[]> Send(HttpRequestMessage request, TimeSpan? longest = null)
    {
        using var limit = new CancellationTokenSource(longest ?? patience);
        var answer = Answer(request, limit.Token);
        await Wait.Until(() => answer.IsCompleted);
        // A failed task wraps its fault in an AggregateException, so the inner one is taken out. A
        // cancelled task has no Exception at all, and is told apart in the next line.
        if (answer.Exception?.InnerException is { } fault) throw fault as HttpRequestException ?? new HttpRequestException(fault.Message, fault);
        return answer.IsCanceled ? throw new TimeoutException("No answer came in time.") : answer.Result;
    }

    async Task<byte[]> Answer(HttpRequestMessage request, CancellationToken limit)
    {
        using (request)
        using (var response = await http.SendAsync(request, limit)) return await response.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync();
    }
}

using System.Net;
using OskelShared.Package.Utils;
using Trailvex.Engine;

namespace Trailvex.Desktop;

/// <summary>Fetches the messages that the game's service has for this phone, once the game has asked for its token.</summary>
sealed class PushLine : IDisposable
{
    private readonly CancellationTokenSource end = new();
    private readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });
    private readonly LocalPush phone;
    private readonly Task<Uri> service;
    private readonly TimeSpan pause;
    private string? token;

    /// <param name="pause">How long to wait after a call that could not be answered.</param>
    public PushLine(LocalPush phone, Task<Uri> service, TimeSpan pause)
    {
        (this.phone, this.service, this.pause) = (phone, service, pause);
        phone.TokenReceived += Listen;
    }

    public void Dispose()
    {
        phone.TokenReceived -= Listen;
        end.Cancel();
        http.Dispose();
    }

    private void Listen(string newToken)
    {
        var isListening = token != null;
        token = newToken;
        if (!isListening)
            Task.Run(Fetch).Forget();
    }

    private async Task Fetch()
    {
        while (!end.IsCancellationRequested)
        {
            try
            {
                using var request = new HttpRequestMessage(HttpMethod.Get, new Uri(await service, "push")) { Headers = { { "X-Device-Token", token } } };
                using var answer = await http.SendAsync(request, end.Token);
                if (answer.StatusCode == HttpStatusCode.OK)
                    phone.Deliver(BaseJsonObject.FromJson<PushMessage>(await answer.Content.ReadAsStringAsync(end.Token))!);
                else if (answer.StatusCode != HttpStatusCode.NoContent)
                    await Task.Delay(pause, end.Token);  // the game hasn't told the service of this phone yet
            }
            catch (HttpRequestException)
            {
                await Task.Delay(pause, end.Token);
            }
        }
    }
}

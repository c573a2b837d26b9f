/*
 * Polls while the phone holds a push token: receiving one starts a background loop, and deleting
 * it or disposing the object cancels that loop. The loop requests the service's push address over
 * and over and hands each message to the phone. The field polling belongs to the current loop, so
 * a new token ends the old loop first.
 */
using System.Net;
using OskelShared.Package.Utils;
using Trailvex.Engine;

namespace Trailvex.Desktop;

/// <summary>Long-polls the game service for this phone's push messages while the phone has a token.</summary>
sealed class PushLine : IDisposable
{
    private readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });
    private readonly LocalPush phone;
    private readonly Func<Task<Uri>> service;
    private readonly TimeSpan pause;
    private CancellationTokenSource? polling;

    /// <param name="pause">The delay before retrying a failed poll.</param>
    public PushLine(LocalPush phone, Func<Task<Uri>> service, TimeSpan pause)
    {
        (this.phone, this.service, this.pause) = (phone, service, pause);
        phone.TokenReceived += Start;
        phone.TokenDeleted += Stop;
    }

    public void Dispose()
    {
        // Unsubscribing comes first, so that a late token can't start another loop; Stop then
        // cancels the pending request before its client is disposed.
        phone.TokenReceived -= Start;
        phone.TokenDeleted -= Stop;
        Stop();
        http.Dispose();
    }

    private void Start(string token)
    {
        Stop();
        polling = new();
        // Taken before the task starts, because Stop may dispose the source by then, and a
        // disposed source throws when asked for its token.
        var stopped = polling.Token;
        Task.Run(() => Poll(token, stopped), stopped).Forget();
    }

    private void Stop()
    {
        polling?.Cancel();
        polling?.Dispose();
        polling = null;
    }

    private async Task Poll(string token, CancellationToken stopped)
    {
        while (!stopped.IsCancellationRequested)
        {
            try
            {
                using var request = new HttpRequestMessage(HttpMethod.Get, new Uri(await service(), "push")) { Headers = { { "X-Device-Token", token } } };
                using var answer = await http.SendAsync(request, stopped);
                if (answer.StatusCode == HttpStatusCode.OK)
                    phone.Deliver(token, BaseJsonObject.FromJson<PushMessage>(await answer.Content.ReadAsStringAsync(stopped))!);
                else if (answer.StatusCode != HttpStatusCode.NoContent)
                    await Task.Delay(pause, stopped);  // the game hasn't registered this token with the service yet
            }
            catch (Exception e) when (e is HttpRequestException || e.InnerException is TimeoutException)
            {
                // The client's own timeout arrives as a cancellation with an inner
                // TimeoutException and is retried; a cancellation by Stop has none and leaves the
                // loop.
                await Task.Delay(pause, stopped);
            }
        }
    }
}

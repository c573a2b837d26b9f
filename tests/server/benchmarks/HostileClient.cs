using System.Net.WebSockets;
using System.Text;

namespace Trailvex.Server.Tests;

/// <summary>Sends malformed, oversized and wrongly tagged frames into a match of its own, and reconnects whenever it is disconnected.</summary>
internal sealed class HostileClient(Uri address, TestPlayer player, int seed)
{
    private static readonly byte[] valid =
        Encoding.UTF8.GetBytes(new ConnectionCheckRequest { CustomProperties = new() { ["ClientUID"] = "1" } }.ToTypedString());

    private static readonly Type[] model = typeof(BaseJsonObject).Assembly.GetTypes();
    private static readonly byte[] oversized = new byte[3 * 1024 * 1024];

    private readonly Random random = new(seed);

    public int FramesSent { get; private set; }

    public async Task Run(string area, CancellationToken end)
    {
        while (!end.IsCancellationRequested)
        {
            try
            {
                var match = await player.Call<JoinMatchResponse>(
                    "JoinMatch",
                    new JoinMatchRequest { RunType = ScheduledRunType.BATTLE, Nickname = Nickname.Default, MissionAreaId = area });
                await Attack(match.MatchId!, end);
            }
            catch (Exception error) when (error is WebSocketException or OperationCanceledException or HttpRequestException)
            {
                // Disconnected, as it should be, or the service has been killed.
            }
            await Task.Delay(1000, end).ContinueWith(static _ => { }, TaskScheduler.Default);
        }
    }

    private async Task Attack(string match, CancellationToken end)
    {
        using var socket = new ClientWebSocket();
        socket.Options.SetRequestHeader("X-Authorization", player.Ticket);
        socket.Options.SetRequestHeader("X-MatchId", match);
        await socket.ConnectAsync(new UriBuilder(address) { Scheme = "ws" }.Uri, end);
        while (true)
        {
            var type = random.Next(4) == 0 ? WebSocketMessageType.Binary : WebSocketMessageType.Text;
            await socket.SendAsync(NextFrame(), type, endOfMessage: random.Next(10) > 0, end);
            FramesSent++;
            await Task.Delay(random.Next(50), end);
        }
    }

    private byte[] NextFrame()
    {
        if (random.Next(50) == 0)
            return oversized;
        if (random.Next(2) == 0)
            return Encoding.UTF8.GetBytes($$"""{"$type":"{{typeof(ConnectionCheckRequest)}}, OskelShared","CustomProperties":{"a":{{NextObject()}} } }""");
        var frame = valid[..random.Next(1, valid.Length + 1)];
        for (var changes = random.Next(6); changes > 0; changes--)
            frame[random.Next(frame.Length)] = (byte)random.Next(' ', 127);
        return frame;
    }

    /// <summary>Any class of the model, a new combination of generic arguments, or a known type under a long new library name.</summary>
    private string NextObject()
    {
        var tag = random.Next(4) switch
        {
            0 => $"System.Collections.Generic.Dictionary`2[[{AnyClass()}],[{AnyClass()}]], mscorlib",
            1 => $"{typeof(Dictionary<string, object>)}, {new string('x', random.Next(100_000))}",
            _ => AnyClass(),
        };
        return $$"""{"$type":"{{tag}}","Method":2000000000}""";

        string AnyClass() => $"{model[random.Next(model.Length)].FullName}, OskelShared";
    }
}

using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Text;

namespace Trailvex.Server.Tests;

/// <summary>One player of a load test: plays match after match with one GPS fix a second, and reports each status message's delay.</summary>
[SuppressMessage("Design", "CA1001", Justification = "The method that opens the socket disposes it.")]
internal sealed class LoadRunner(Uri address, TestPlayer player, string area, Action<double> onStatus)
{
    private const int TypeWithin = 200;

    /// <summary>The service holds messages back right after a reconnect, so delays in this period are not counted.</summary>
    private static readonly TimeSpan heldBack = TimeSpan.FromSeconds(1);

    /// <summary>Uses a small receive buffer, like a phone, so that a client that stops reading causes backpressure.</summary>
    private static readonly HttpMessageInvoker network = new(new SocketsHttpHandler
    {
        ConnectCallback = async (target, end) =>
        {
            var socket = new Socket(SocketType.Stream, System.Net.Sockets.ProtocolType.Tcp) { ReceiveBufferSize = 16 * 1024, NoDelay = true };
            await socket.ConnectAsync(target.DnsEndPoint, end);
            return new NetworkStream(socket, ownsSocket: true);
        },
    });

    private readonly TestTrack track = new();
    private readonly byte[] buffer = new byte[256 * 1024];
    private ClientWebSocket? socket;
    private double soonest;

    public string Id => player.Id;
    public string Match { get; private set; } = "";

    /// <summary>When true, the runner stops reading and sends 50 times as often.</summary>
    public bool HasStoppedReading { get; set; }

    public int MatchesEnded { get; private set; }

    /// <summary>The kilometres of the running match.</summary>
    public float Distance { get; private set; }

    /// <summary>Stopwatch timestamp of the last player list, which the service sends on every connect.</summary>
    public long GreetedAt { get; private set; }

    /// <summary>The id of the last player who left the match.</summary>
    public string? LastToLeave { get; private set; }

    public void Cut() => socket?.Abort();

    /// <summary>Asks another service instance on the same data for the last match's distance, in kilometres.</summary>
    public async Task<double> FetchDistance(Uri otherService) =>
        (await new TestPlayer(otherService, player.Device) { Ticket = player.Ticket }
            .Call<GetRunRewardsResponse>("GetRunRewardsForMatchId", new GetRunRewardsRequest { MatchId = Match })).TotalDistanceKm;

    public async Task Run(CancellationToken end)
    {
        try
        {
            await RunMatches(end);
        }
        catch (HttpRequestException) when (end.IsCancellationRequested)
        {
            // The service was killed while the runner was asking for the next match.
        }
    }

    private async Task RunMatches(CancellationToken end)
    {
        while (!end.IsCancellationRequested)
        {
            Match = (await player.Call<JoinMatchResponse>(
                "JoinMatch",
                new JoinMatchRequest { RunType = ScheduledRunType.BATTLE, Nickname = Nickname.Default, MissionAreaId = area })).MatchId!;
            (soonest, Distance) = (double.MaxValue, 0);
            while (!end.IsCancellationRequested && !await Play(end))
            {
                // Disconnected: reconnect at once.
            }
            MatchesEnded++;
        }
    }

    /// <summary>True when the match has ended, false when the connection has.</summary>
    private async Task<bool> Play(CancellationToken end)
    {
        using var connection = socket = new ClientWebSocket();
        connection.Options.SetRequestHeader("X-Authorization", player.Ticket);
        connection.Options.SetRequestHeader("X-MatchId", Match);
        using var gone = CancellationTokenSource.CreateLinkedTokenSource(end);
        var running = Task.CompletedTask;
        try
        {
            await connection.ConnectAsync(new UriBuilder(address) { Scheme = "ws" }.Uri, network, end);
            while (await Receive(connection, end) is { } length)
            {
                var type = Encoding.UTF8.GetString(buffer, 0, Math.Min(length, TypeWithin));
                if (type.Contains("GameEndDetail"))
                    return true;
                HandleRecord(type, buffer.AsSpan(0, length));
                if (running.IsCompleted && type.Contains("BattleRunStatusDetail"))
                    running = Move(connection, gone.Token);
            }
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or ObjectDisposedException)
        {
            // The runner was disconnected, or the load test is over.
        }
        finally
        {
            await gone.CancelAsync();
            await running;
        }
        return false;
    }

    /// <summary>Parses only what it needs: three hundred players share the machine with the service.</summary>
    private void HandleRecord(string type, ReadOnlySpan<byte> record)
    {
        if (type.Contains("BattleRunStatusDetail"))
            ReportDelay(record);
        else if (type.Contains("MotionTrackerUpdateResult"))
            Distance = ((ServerCommandResult<MotionTrackerUpdateResult>)Read(record)).Result!.TotalDistance.Kilometers;
        else if (type.Contains("PlayerListDetail"))
            GreetedAt = Stopwatch.GetTimestamp();
        else if (type.Contains("PlayerLeaveDetail"))
            LastToLeave = ((PlayerLeaveDetail)Read(record)).Player!.TitleId;

        static BaseJsonObject Read(ReadOnlySpan<byte> record) => BaseJsonObject.FromTypedJson(Encoding.UTF8.GetString(record))!;
    }

    private async Task<int?> Receive(ClientWebSocket connection, CancellationToken end)
    {
        while (HasStoppedReading)
            await Task.Delay(100, end);
        for (var length = 0; ;)
        {
            var part = await connection.ReceiveAsync(buffer.AsMemory(length), end);
            if (part.MessageType == WebSocketMessageType.Close)
                return null;
            length += part.Count;
            if (part.EndOfMessage)
                return length;
        }
    }

    /// <summary>Reports a status's delay: arrival time minus battle time, relative to the smallest such difference so far.</summary>
    private void ReportDelay(ReadOnlySpan<byte> status)
    {
        var label = "\"TimeElapsed\": \""u8;
        var time = status[(status.IndexOf(label) + label.Length)..];
        var elapsed = TimeSpan.Parse(Encoding.UTF8.GetString(time[..time.IndexOf((byte)'"')]), CultureInfo.InvariantCulture);
        var delay = Stopwatch.GetElapsedTime(0).TotalMilliseconds - elapsed.TotalMilliseconds;
        soonest = Math.Min(soonest, delay);
        if (Stopwatch.GetElapsedTime(GreetedAt) > heldBack)
            onStatus(delay - soonest);
    }

    private async Task Move(ClientWebSocket connection, CancellationToken end)
    {
        try
        {
            await Send(new MotionTrackerInitializeCommand(null, null, (string?)null));
            while (!end.IsCancellationRequested)
            {
                await Send(track.Run(1, DateTimeOffset.UtcNow));
                await Task.Delay(HasStoppedReading ? 20 : 1000, end);
            }
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or ObjectDisposedException)
        {
            // The connection has ended.
        }

        Task Send(BaseServerCommand command)
        {
            command.CustomProperties = new() { ["ClientUID"] = Guid.NewGuid().ToString() };
            return connection.SendAsync(Encoding.UTF8.GetBytes(command.ToTypedString()), WebSocketMessageType.Text, endOfMessage: true, end);
        }
    }
}

/*
 * Plays the server for a single WebSocket client on a free loopback port. The constructor starts
 * listening and leaves Serve running in the background, which sends the greeting and then
 * receives, answers and records one command after another until the client closes. Tests pass
 * Match or Address to the client and read the outcome through Received.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Text;

namespace Trailvex.Client.Tests;

/// <summary>A match or party server that answers commands as the test tells it to.</summary>
public sealed class FakeMatchServer : IDisposable
{
    private readonly HttpListener listener = new();
    private readonly ConcurrentQueue<BaseServerCommand> commands = [];
    private readonly Func<BaseServerCommand, ServerCommandResult> answer;
    private readonly BaseJsonObject greeting;
    private readonly int port;

    /// <param name="answer">Called on another thread. The command's id is put into the answer.</param>
    /// <param name="greeting">What it says first; a countdown when there is none.</param>
    public FakeMatchServer(Func<BaseServerCommand, ServerCommandResult> answer, BaseJsonObject? greeting = null)
    {
        this.answer = answer;
        this.greeting = greeting ?? new LobbyStatusDetail();
        // An HttpListener prefix needs a definite port number, so a probe on port 0 lets the
        // system pick one. The probe must be closed before the listener can bind that port.
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            port = ((IPEndPoint)probe.LocalEndpoint).Port;
        }
        listener.Prefixes.Add($"http://127.0.0.1:{port}/");
        listener.Start();
        Task.Run(Serve);
    }

    public JoinMatchResponse Match => new()
    {
        MatchId = "match", RunType = ScheduledRunType.BATTLE, MissionAreaId = "area",
        MultiplayerServer = Address,
    };

    public MultiplayerServerDetail Address => new() { Ipv4Address = "127.0.0.1", Ports = [new() { Number = port }] };

    /// <summary>The commands of this kind that have arrived, oldest first.</summary>
    public T[] Received<T>() where T : BaseServerCommand => [.. commands.OfType<T>()];

    public void Dispose() => listener.Close();

    private async Task Serve()
    {
        // One connection is accepted, so a client that reconnects gets no second conversation.
        var socket = (await (await listener.GetContextAsync()).AcceptWebSocketAsync(null)).WebSocket;
        await Send(socket, greeting);
        // Holds 1,048,576 bytes and is reused for each message, so a whole message has to fit.
        var buffer = new byte[1 << 20];
        while (await Receive(socket, buffer) is { } text)
        {
            var command = (BaseServerCommand)BaseJsonObject.FromTypedJson(text)!;
            var result = answer(command);
            // Replaces whatever properties the test's answer had set.
            result.CustomProperties = command.CustomProperties;
            // Recorded before the answer goes out, so a test whose client has its answer finds the
            // command in Received.
            commands.Enqueue(command);
            await Send(socket, result);
        }
    }

    private static async Task<string?> Receive(WebSocket socket, byte[] buffer)
    {
        var length = 0;
        while (true)
        {
            // Each frame is written behind the last: after frames of 1000 and 500 bytes, length is
            // 1500. Decoding waits for the end, as a frame may split a character.
            var part = await socket.ReceiveAsync(new ArraySegment<byte>(buffer, length, buffer.Length - length), default);
            if (part.MessageType == WebSocketMessageType.Close)
                return null;
            length += part.Count;
            if (part.EndOfMessage)
                return Encoding.UTF8.GetString(buffer, 0, length);
        }
    }

    private static Task Send(WebSocket socket, BaseJsonObject message) =>
        socket.SendAsync(Encoding.UTF8.GetBytes(message.ToTypedString()), WebSocketMessageType.Text, true, default);
}

using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Text;

namespace Trailvex.Client.Tests;

/// <summary>A realtime server that does with each connection what the test says, down to the bare socket.</summary>
public sealed class ScriptedServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Func<Peer, Task>[] scripts;
    private int connections;

    /// <param name="scripts">What happens to the first connection, the second and so on; the last one holds for all later ones.</param>
    public ScriptedServer(params Func<Peer, Task>[] scripts)
    {
        this.scripts = scripts;
        listener.Start();
        Task.Run(Serve);
    }

    public int Connections => connections;

    public MultiplayerServerDetail Address => new() { Ipv4Address = "127.0.0.1", Ports = [new() { Number = ((IPEndPoint)listener.LocalEndpoint).Port }] };

    /// <summary>Greets the client and answers every command, for as long as it stays.</summary>
    public static async Task Play(Peer peer)
    {
        await peer.Greet();
        while (await peer.Receive() is { } command)
            await peer.Answer(command);
    }

    /// <summary>From now on nobody is there.</summary>
    public void Dispose() => listener.Stop();

    private async Task Serve()
    {
        try
        {
            while (true)
                _ = Serve(await listener.AcceptTcpClientAsync());
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private async Task Serve(TcpClient connection)
    {
        using var _ = connection;
        var script = scripts[Math.Min(Interlocked.Increment(ref connections), scripts.Length) - 1];
        try
        {
            await script(await Peer.Accept(connection));
        }
        catch (Exception error) when (error is WebSocketException or IOException or SocketException)
        {
            // The client has gone.
        }
    }

    /// <summary>The server's end of one connection.</summary>
    public sealed class Peer
    {
        private readonly TcpClient connection;
        private readonly WebSocket socket;
        private readonly byte[] buffer = new byte[1 << 16];

        private Peer(TcpClient connection, WebSocket socket, string request) => (this.connection, this.socket, Request) = (connection, socket, request);

        /// <summary>The opening request with its headers.</summary>
        public string Request { get; }

        internal static async Task<Peer> Accept(TcpClient connection)
        {
            var stream = connection.GetStream();
            var request = new StringBuilder();
            while (!request.ToString().EndsWith("\r\n\r\n", StringComparison.Ordinal))
                request.Append((char)stream.ReadByte());
            const string KeyHeader = "Sec-WebSocket-Key: ";
            var key = request.ToString().Split("\r\n").Single(line => line.StartsWith(KeyHeader, StringComparison.OrdinalIgnoreCase))[KeyHeader.Length..];
            var accept = Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11")));
            await stream.WriteAsync(Encoding.ASCII.GetBytes(
                $"HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: {accept}\r\n\r\n"));
            return new(connection, WebSocket.CreateFromStream(stream, new WebSocketCreationOptions { IsServer = true }), request.ToString());
        }

        /// <summary>The first record is what makes a connection count.</summary>
        public Task Greet() => Send(new LobbyStatusDetail());

        public Task Send(BaseJsonObject record) => Send(record.ToTypedString());

        /// <summary>In frames of a few bytes, as a bad network might cut them.</summary>
        public async Task Send(string text, int frameLength = int.MaxValue)
        {
            var bytes = Encoding.UTF8.GetBytes(text);
            for (var sent = 0; sent < bytes.Length; sent += frameLength)
            {
                var part = Math.Min(frameLength, bytes.Length - sent);
                await socket.SendAsync(bytes.AsMemory(sent, part), WebSocketMessageType.Text, endOfMessage: sent + part == bytes.Length, default);
                if (part == bytes.Length)
                    break;
            }
        }

        /// <summary>The next command; none when the client says goodbye.</summary>
        public async Task<BaseServerCommand?> Receive()
        {
            var part = await socket.ReceiveAsync(buffer, default);
            return part.MessageType == WebSocketMessageType.Close ? null : (BaseServerCommand)BaseJsonObject.FromTypedJson(Encoding.UTF8.GetString(buffer, 0, part.Count))!;
        }

        public Task Answer(BaseServerCommand command) => Send(command is ConnectionCheckRequest
            ? new ServerCommandResult<ConnectionCheckResponse>(new() { Connected = true }, null) { CustomProperties = command.CustomProperties }
            : new ServerCommandResult<SuccessVoid>(SuccessVoid.Instance, null) { CustomProperties = command.CustomProperties });

        public Task Refuse(BaseServerCommand command, PlayFabErrorCode code) => Send(new ServerCommandResult(code, "No.", null) { CustomProperties = command.CustomProperties });

        public Task Close(string? reason = null) => socket.CloseAsync(reason is null ? WebSocketCloseStatus.EndpointUnavailable : WebSocketCloseStatus.PolicyViolation, reason, default);

        public void Reset()
        {
            connection.Client.LingerState = new(true, 0);
            connection.Client.Close();
        }

        /// <summary>Reads nothing and says nothing.</summary>
        public Task Sleep() => Task.Delay(TimeSpan.FromSeconds(30));
    }
}

using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Trailvex.Game.Tests;

/// <summary>A way between phone and service that can be as bad as the test wants. It passes bytes on and understands none of them.</summary>
public sealed class BadLine : IDisposable
{
    private static readonly TimeSpan Lateness = TimeSpan.FromMilliseconds(50);

    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Uri service;
    private ConcurrentQueue<Trouble> troubles = [];

    public BadLine(Uri service)
    {
        this.service = service;
        listener.Start();
        Address = new UriBuilder(service) { Port = ((IPEndPoint)listener.LocalEndpoint).Port }.Uri;
        Task.Run(Serve);
    }

    public Uri Address { get; }

    /// <summary>Says what becomes of the next pieces that come this way, from either side. The line is good again after them.</summary>
    public void Strike(params Trouble[] next) => troubles = new(next);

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

    private async Task Serve(TcpClient phone)
    {
        using var near = phone;
        using var far = new TcpClient();
        try
        {
            await far.ConnectAsync(service.Host, service.Port);
            if (await await Task.WhenAny(Pass(near.GetStream(), far.GetStream()), Pass(far.GetStream(), near.GetStream())))
                return;
            near.LingerState = new(enable: true, seconds: 0);
            near.Client.Close();
        }
        catch (SocketException)
        {
            // Nobody is there.
        }
    }

    /// <summary>Ends when the connection shall end. False when that is to come without a goodbye.</summary>
    private async Task<bool> Pass(NetworkStream from, NetworkStream to)
    {
        var buffer = new byte[1 << 16];
        var isSilent = false;
        try
        {
            while (await from.ReadAsync(buffer) is > 0 and var length)
            {
                var piece = buffer.AsMemory(0, length);
                var trouble = troubles.TryDequeue(out var next) ? next : Trouble.None;
                if (trouble == Trouble.Reset)
                    return false;
                if (trouble == Trouble.Late)
                    await Task.Delay(Lateness);
                if (trouble == Trouble.Noise)
                    foreach (ref var item in piece.Span[(length / 2)..])
                        item ^= 0xFF;
                isSilent |= trouble == Trouble.Silence;
                if (!isSilent)
                    await to.WriteAsync(trouble == Trouble.Cut ? piece[..(length / 2)] : piece);
                if (trouble == Trouble.Cut)
                    break;
            }
        }
        catch (Exception error) when (error is IOException or ObjectDisposedException)
        {
            // One of the two has gone.
        }
        return true;
    }

    public enum Trouble
    {
        None,

        /// <summary>The piece arrives, but not at once.</summary>
        Late,

        /// <summary>From this side nothing arrives any more, though the connection stands.</summary>
        Silence,

        /// <summary>The connection ends in the middle of the piece.</summary>
        Cut,

        /// <summary>The connection ends without a goodbye.</summary>
        Reset,

        /// <summary>Half of the piece is something else when it arrives.</summary>
        Noise,
    }
}

using System.Diagnostics.CodeAnalysis;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;
using log4net;

namespace Trailvex.Server;

/// <summary>One client's WebSocket connection, with a send queue and a receive loop.</summary>
[SuppressMessage("Design", "CA1001", Justification = "Rooms may still call Send and Close after the end; cancelling the token source frees its timer.")]
internal sealed class RealtimeSocket(WebSocket socket, TimeProvider time)
{
    private const int LongestMessage = 2 * 1024 * 1024;
    private const int MostWaitingRecords = 256;
    private const int MostWaitingBytes = 1024 * 1024;
    private const int UsualMessage = 4 * 1024;

    private static readonly TimeSpan closeTimeout = TimeSpan.FromSeconds(2);
    private static readonly ILog log = LogManager.GetLogger(nameof(RealtimeSocket));

    private readonly Channel<byte[]> outgoing = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    private readonly CancellationTokenSource end = new(Timeout.InfiniteTimeSpan, time);
    private readonly Allowance messages = new(200, TimeSpan.FromSeconds(2), time);
    private readonly Allowance bytes = new(8 * 1024 * 1024, TimeSpan.FromMinutes(1), time);
    private readonly Allowance unreadable = new(10, TimeSpan.FromMinutes(1), time);
    private readonly TaskCompletionSource ended = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private byte[] buffer = new byte[UsualMessage];
    private int waitingRecords;
    private int waitingBytes;
    private (WebSocketCloseStatus Status, string? Reason)? goodbye;

    public Task Ended => ended.Task;

    public static byte[] Encode(BaseJsonObject record) => Encoding.UTF8.GetBytes(record.ToTypedString());

    public void Send(BaseJsonObject record) => Send(Encode(record));

    /// <summary>Queues a record. A client that doesn't read is disconnected; single records are never dropped.</summary>
    public void Send(byte[] record)
    {
        var (records, size) = (Interlocked.Increment(ref waitingRecords), Interlocked.Add(ref waitingBytes, record.Length));
        if (records > MostWaitingRecords || size > MostWaitingBytes)
            end.Cancel();
        else
            outgoing.Writer.TryWrite(record);
    }

    /// <summary>Closes the socket after the queued records. Only a refusal has a reason: clients understand no other text.</summary>
    public void Close(WebSocketCloseStatus status = WebSocketCloseStatus.NormalClosure, string? reason = null)
    {
        goodbye ??= (status, reason);
        outgoing.Writer.TryComplete();
        end.CancelAfter(closeTimeout);
    }

    /// <summary>Serves the connection until it ends.</summary>
    /// <param name="receive">Takes a message; false when it can't be read.</param>
    public async Task Run(Func<ReadOnlySpan<byte>, bool> receive)
    {
        var sending = SendQueued();
        try
        {
            await ReceiveAll(receive);
            if (socket.State == WebSocketState.CloseReceived)
                await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, end.Token);
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or IOException)
        {
            log.Debug("A connection has ended without a goodbye.", error);
        }
        outgoing.Writer.TryComplete();
        await end.CancelAsync();
        await sending;
        ended.SetResult();
    }

    private async Task SendQueued()
    {
        try
        {
            await foreach (var record in outgoing.Reader.ReadAllAsync(end.Token))
            {
                await socket.SendAsync(record, WebSocketMessageType.Text, endOfMessage: true, end.Token);
                Interlocked.Decrement(ref waitingRecords);
                Interlocked.Add(ref waitingBytes, -record.Length);
            }
            if (goodbye is not var (status, reason))
                return;
            // Keep reading until the client answers the close: closing a socket with unread data resets the connection.
            end.CancelAfter(closeTimeout);
            await socket.CloseOutputAsync(status, reason, end.Token);
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or IOException)
        {
            log.Debug("A client has left before it had everything.", error);
        }
    }

    private async Task ReceiveAll(Func<ReadOnlySpan<byte>, bool> receive)
    {
        while (await Receive() is { } length)
        {
            if (goodbye is not null)
                continue;
            if (length > LongestMessage || !messages.TryTake() || !bytes.TryTake(length) || (!receive(buffer.AsSpan(0, length)) && !unreadable.TryTake()))
                Close(WebSocketCloseStatus.PolicyViolation);
            if (buffer.Length > 2 * UsualMessage)
                buffer = new byte[UsualMessage];
        }
    }

    /// <summary>The length of the next message, or of a part of it when it is too long or no longer wanted; null when the client closes.</summary>
    private async Task<int?> Receive()
    {
        var length = 0;
        while (true)
        {
            // Not from the shared pool: that kept 300 MB after a flood of long messages.
            if (length == buffer.Length)
                Array.Resize(ref buffer, length < LongestMessage / 2 ? 2 * length : LongestMessage + 1);
            var part = await socket.ReceiveAsync(buffer.AsMemory(length), end.Token);
            if (part.MessageType == WebSocketMessageType.Close)
                return null;
            length += part.Count;
            if (part.EndOfMessage || length > LongestMessage || goodbye is not null)
                return length;
        }
    }
}

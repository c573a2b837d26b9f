/*
 * Holds push messages in memory, one queue per device, and hands them out by long polling. Send
 * finds the player's devices in push_devices and writes to the queue of each, while Serve waits on
 * the queue of the device that asks. Both go through QueueOf, which creates a queue on demand,
 * notes its use and at intervals sweeps out idle ones. Messages that haven't been fetched don't
 * survive a restart.
 */
using System.Threading.Channels;
using Microsoft.AspNetCore.Http;
using Newtonsoft.Json.Linq;

namespace Trailvex.Server;

/// <summary>Queues push messages until the players' phones fetch them.</summary>
public sealed class PushQueue(ServerWorld world)
{
    /// <summary>
    /// Counted per device: a 21st message pushes out the oldest.
    /// </summary>
    private const int MostWaiting = 20;
    private static readonly TimeSpan pollTimeout = TimeSpan.FromSeconds(25);
    /// <summary>
    /// Must stay longer than pollTimeout. Otherwise a sweep could remove a queue on which a phone
    /// still waits, and the next message would go to a new queue that this poll doesn't see.
    /// </summary>
    private static readonly TimeSpan emptyKeptFor = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan messagesKeptFor = TimeSpan.FromDays(1);

    /// <summary>
    /// Keyed by the hash of the device token; QueueOf changes it under a lock on the dictionary
    /// itself.
    /// </summary>
    private readonly Dictionary<string, (Channel<PushMessage> Queue, DateTimeOffset LastUsed)> waiting = [];
    private readonly Interval sweeps = new(emptyKeptFor);
    /// <summary>
    /// Counted per sender and receiver, so requests to one player don't use up the allowance for
    /// another.
    /// </summary>
    private readonly RateLimit<(string Sender, string Receiver)> friendRequests = new(world.Options.Limits.FriendRequestPushes, world.Time);

    internal int CountInMemory => waiting.Count;

    /// <summary>Sends to every phone of the player.</summary>
    public void Send(string titlePlayerId, string title, string body, BasePushNotificationData data)
    {
        // Flattens the data to names and texts; a nested value becomes its JSON text.
        var content = JObject.Parse(data.ToString()).Properties().ToDictionary(member => member.Name, member => member.Value.ToString());
        foreach (var token in world.Database.Read(sql => sql.Query("SELECT token FROM push_devices WHERE player = $1", row => row.GetString(0), titlePlayerId)))
            QueueOf(token).Writer.TryWrite(new(title, body, content, NotificationOpened: false));
    }

    /// <summary>The long poll: responds with a device's next message, or empty after a timeout.</summary>
    internal async Task Serve(HttpContext context)
    {
        // Registration stores only the hash, so the lookup and the queue's key need the same hash.
        var token = Secrets.Hash(context.Request.Headers["X-Device-Token"].ToString());
        if (world.Database.Read(sql => sql.Count("SELECT count(*) FROM push_devices WHERE token = $1", token)) == 0)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        using var timeout = new CancellationTokenSource(pollTimeout, world.Time);
        using var end = CancellationTokenSource.CreateLinkedTokenSource(timeout.Token, context.RequestAborted, world.Stopping.Token);
        try
        {
            var message = await QueueOf(token).Reader.ReadAsync(end.Token);
            context.Response.ContentType = "application/json";
            await context.Response.WriteAsync(BaseJsonObject.ToJson(message), end.Token);
        }
        catch (OperationCanceledException)
        {
            context.Response.StatusCode = StatusCodes.Status204NoContent;
        }
    }

    internal void TellOfFriendRequest(string titlePlayerId, ServerPlayer sender)
    {
        // Over the limit only the push is left out; the friend request itself goes on.
        if (!friendRequests.TryTake((sender.TitlePlayerId, titlePlayerId)))
            return;
        // Single throws unless exactly one link has this name, and the friend request would fail
        // with it.
        var link = world.Content.All<DeepLink>().Single(link => link.Name == "FriendRequests");
        Send(
            titlePlayerId, "Friend request", $"{sender.DisplayName} would like to run with you.",
            new FriendRequestPushNotificationData(link, sender.TitlePlayerId, sender.DisplayName));
    }

    /// <summary>A device's bounded queue, which drops the oldest messages.</summary>
    private Channel<PushMessage> QueueOf(string token)
    {
        var now = world.Now;
        // Finding and storing must be one step, or two threads could each create a queue for the
        // same token.
        lock (waiting)
        {
            if (sweeps.IsDue(now))
                Sweep(now);
            // An unknown token yields the default tuple, whose Queue is null.
            var queue = waiting.GetValueOrDefault(token).Queue
                ?? Channel.CreateBounded<PushMessage>(new BoundedChannelOptions(MostWaiting) { FullMode = BoundedChannelFullMode.DropOldest });
            waiting[token] = (queue, now);
            return queue;
        }
    }

    /// <summary>
    /// The caller must hold the lock on waiting.
    /// </summary>
    private void Sweep(DateTimeOffset now)
    {
        foreach (var (token, (queue, lastUsed)) in waiting)
            if (now - lastUsed >= (queue.Reader.Count == 0 ? emptyKeptFor : messagesKeptFor))
                waiting.Remove(token);
    }
}

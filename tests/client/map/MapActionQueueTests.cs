/*
 * Drives the queue of map actions through MapStage, whose backend records the actions of each
 * request as one batch. The tests enqueue without flushing, then either flush by hand or play
 * frames until the queue sends by itself, and check batch sizes, order, waiting and failure. The
 * queue belongs to the stage's controller, so a stage must exist before Queue is read.
 */
using Trailvex.Client.Map;

namespace Trailvex.Client.Tests;

public sealed class MapActionQueueTests : IDisposable
{
    private const string Apply = nameof(MapFunctions.ApplyActionsToCurrentMap);

    private readonly MapStage stage = new();

    private static MapActionQueueManager Queue => MapStage.Controller.actionQueue!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void One_flush_sends_everything_in_order_and_in_batches()
    {
        var ids = Enqueue(25);

        stage.Host.Run(Queue.FlushActionsAsync(automatic: false));

        Assert.Equal([10, 10, 5], stage.Batches.Select(batch => batch.Count));
        Assert.Equal(ids, stage.Batches.SelectMany(batch => batch).Select(action => action.MapElementId));
    }

    [Theory]
    [InlineData(9, 5)]
    [InlineData(10, 1)]
    public void Actions_are_sent_after_the_period_and_a_full_batch_at_the_next_check(int count, int seconds)
    {
        Queue.Initialize(TimeSpan.FromSeconds(5), 10, 5);
        Enqueue(count);

        // Frames last 0.05 s. In the first row 4.8 s must send nothing and 5.3 s everything; ten
        // actions fill a batch, so they leave between 0.8 s and 1.3 s.
        stage.Play(seconds - 0.2f);
        Assert.Empty(stage.Batches);
        stage.Play(0.5f);
        Assert.Equal(count, Assert.Single(stage.Batches).Count);
    }

    [Fact]
    public void A_manual_flush_waits_for_the_request_in_flight()
    {
        var hold = new TaskCompletionSource();
        stage.Backend.Hold = hold.Task;
        Enqueue(10);
        // Lets the full batch of ten leave by itself. Its answer is held, so the claim below finds
        // a request in flight.
        stage.Play(2);

        var claim = Queue.EnqueueClaimClearNode(stage.Map.RootNode!.ElementId, flush: true);
        stage.Play(2);
        Assert.Equal((1, false), (stage.Backend.CountOf(Apply), claim.IsCompleted));

        hold.SetResult();
        stage.Host.Run(claim);
        Assert.Equal(EMapActionType.ClaimClearNode, Assert.Single(stage.Batches[1]).Type);
    }

    [Fact]
    public void A_batch_that_fails_is_dropped_and_the_rest_is_sent()
    {
        var cached = MapStage.Controller.CachedMapDetail;
        // Replaces the stage's recording handler, so requests are counted by CountOf and not by
        // Batches.
        stage.Backend.Answer(Apply, new ApplyActionsToCurrentMapResponse());
        Enqueue(11);

        stage.Host.Run(Queue.FlushActionsAsync(automatic: false));
        stage.Play(6);

        // Eleven actions make batches of 10 and 1: two requests, one error each, and no resend
        // during the 6 s.
        Assert.Equal((2, 2), (stage.Backend.CountOf(Apply), stage.Errors.Count));
        Assert.Same(cached, MapStage.Controller.CachedMapDetail);
    }

    [Fact]
    public void Nothing_is_sent_after_disposal()
    {
        Enqueue(3);

        stage.Host.Run(Queue.Dispose());
        stage.Play(6);

        Assert.Empty(stage.Batches);
        Assert.Empty(stage.Errors);
    }

    private static List<string> Enqueue(int count)
    {
        var ids = Enumerable.Range(0, count).Select(number => $"00000000-0000-4000-8000-{number:D12}").ToList();
        ids.ForEach(id => Queue.EnqueueUpdateLastSeenState(id, flush: false).Forget());
        return ids;
    }
}

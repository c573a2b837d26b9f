/*
 * Checks events that hold each subscriber at most once, in a synchronous and an awaitable form.
 * Subscribers write into the shared list heard, and Heard joins the entries into one string and
 * empties the list, so each assertion sees only what happened since the last one. The async tests
 * need a TestHost to move time for the delays in Work.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public class DistinctSubscriberTests
{
    private readonly List<string> heard = [];

    [Fact]
    public void Each_subscriber_is_called_once_and_a_renewed_one_last()
    {
        var announced = new DistinctSubscriberActionEvent<string>();
        announced += Ann;
        announced += Ben;
        // Ann is subscribed again and moves behind Ben.
        announced += Ann;
        // The copy keeps Ben and Ann; later changes to announced don't reach it.
        var copy = announced;
        // A combined delegate is taken apart, so Cid is new and Ben moves to the end: Ann, Cid,
        // Ben.
        announced += (Action<string>)Cid + Ben;

        announced.Invoke("!");
        Assert.Equal("Ann! Cid! Ben!", Heard());
        copy.Invoke("?");
        Assert.Equal("Ben? Ann?", Heard());

        announced -= Cid;
        announced.Action -= Ann;
        // Ann was already removed through Action, and removing her again does nothing.
        announced -= Ann;
        announced.Invoke(".");
        Assert.Equal("Ben.", Heard());
    }

    [Fact]
    public void Unsubscribing_during_an_invocation_skips_no_other_subscriber()
    {
        var announced = new DistinctSubscriberActionEvent();
        announced += Once;
        announced += () => heard.Add("after");

        announced.Invoke();
        announced.Invoke();

        Assert.Equal("once after after", Heard());

        void Once()
        {
            heard.Add("once");
            announced -= Once;
        }
    }

    [Fact]
    public void Calls_allocate_nothing()
    {
        var sum = 0;
        var announced = new DistinctSubscriberActionEvent<int, int>();
        announced += (a, b) => sum += a * b;
        // One call before measuring keeps one-time allocations out of the count.
        announced.Invoke(1, 1);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            announced.Invoke(i, 2);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// The delays are 2, 1 and 3 seconds, so side by side Ben ends first, then Ann, then Cid.
    /// </summary>
    [Theory]
    [InlineData(true, "Ann+ Ben+ Cid+ Ben- Ann- Cid-")]
    [InlineData(false, "Ann+ Ann- Ben+ Ben- Cid+ Cid-")]
    public void The_announcer_waits_for_subscribers_side_by_side_or_one_by_one(bool parallel, string story)
    {
        using var game = new TestHost();
        var announced = new DistinctSubscriberAsyncActionEvent<int>();
        Assert.True(announced.InvokeAsync(1, parallel).IsCompleted);
        Func<int, FrameTask> ann = seconds => Work("Ann", 2 * seconds), ben = seconds => Work("Ben", seconds), cid = seconds => Work("Cid", 3 * seconds);
        announced += ann;
        announced += ben + cid;
        // Unlike in the synchronous event, a renewed subscriber keeps its place here, so Ann still
        // starts first.
        announced += ann;

        game.Run(announced.InvokeAsync(1, parallel));

        Assert.Equal(story, Heard());
    }

    [Fact]
    public void A_failure_ends_the_round_and_so_does_a_change_of_the_subscribers()
    {
        using var game = new TestHost();
        var announced = new DistinctSubscriberAsyncActionEvent();
        announced += () => throw new FormatException();
        announced += () => Work("after", 1);
        // The first subscriber throws, so the second one never starts and nothing is heard.
        Assert.Throws<FormatException>(() => game.Run(announced.InvokeAsync(parallel: false)));
        Assert.Equal("", Heard());

        var changing = new DistinctSubscriberAsyncActionEvent();
        changing += () =>
        {
            // Subscribing from inside a running round makes the round fail, whereas the
            // synchronous event lets a subscriber remove itself.
            changing += () => Work("new", 1);
            return default;
        };
        Assert.Throws<InvalidOperationException>(() => game.Run(changing.InvokeAsync(parallel: false)));
    }

    private void Ann(string sign) => heard.Add($"Ann{sign}");
    private void Ben(string sign) => heard.Add($"Ben{sign}");
    private void Cid(string sign) => heard.Add($"Cid{sign}");

    private async FrameTask Work(string name, int seconds)
    {
        heard.Add($"{name}+");
        await FrameTask.Delay(TimeSpan.FromSeconds(seconds));
        heard.Add($"{name}-");
    }

    private string Heard()
    {
        var story = string.Join(" ", heard);
        heard.Clear();
        return story;
    }
}

using OskelShared.Package.Model.Motion;
using RaduruvUvava.NativeStepTracking;
using Trailvex.Engine;

namespace OskelShared.Tests;

public sealed class StepCounterTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly List<int> counts = [];

    public void Dispose() => host.Dispose();

    private static NativeStepTrackingController Counter => NativeStepTrackingController.Instance!;

    [Fact]
    public void Counts_arrive_once_the_permission_is_granted()
    {
        NativeStepTrackingController.InitializeBeforeSceneLoad();
        host.Step();
        Counter.OnStepCountReceived += _ => counts.Add(Counter.CurrentStepCount);

        foreach (var text in new[] { "12", " 12 ", "12.5", "20" })
            SceneObject.SendText("NativeStepTrackingController", "OnStepCountReceivedHandler", text);

        // Listeners still see the count before.
        Assert.Equal([0, 12], counts);
        Assert.Equal(20, Counter.CurrentStepCount);
    }

    [Fact]
    public void A_second_counter_gives_way()
    {
        NativeStepTrackingController.InitializeBeforeSceneLoad();
        var first = Counter;
        var second = new SceneObject("copy").AddComponent<NativeStepTrackingController>();
        host.Step();
        Assert.False(second.Exists());
        Assert.Same(first, Counter);
    }

    [Fact]
    public void A_stored_sample_counts_seconds_since_1970() =>
        Assert.Equal((5, DateTimeOffset.UnixEpoch), (new StepCountSample(new() { stepCount = 5 }) is var sample ? sample.StepCount : 0, sample.Timestamp));
}

/*
 * Checks the step counter singleton against a simulated phone. The constructor grants the
 * permission, InitializeBeforeSceneLoad makes the instance that Counter returns, and host.Step
 * lets frames pass in which the phone's speed turns into steps. One test skips the phone's speed
 * and sends counts as text to the scene object.
 */
using RaduruvUvava.NativeStepTracking;

namespace OskelShared.Tests;

public sealed class StepCounterTests : IDisposable
{
    private const string Permission = "android.permission.ACTIVITY_RECOGNITION";

    private readonly TestHost host = new();

    public StepCounterTests() => host.Phone.Grant(Permission, true);

    public void Dispose() => host.Dispose();

    private static NativeStepTrackingController Counter => NativeStepTrackingController.Instance!;

    [Fact]
    public void A_run_is_counted_once_the_permission_is_granted()
    {
        host.Phone.Grant(Permission, false);
        // In km/h: 10 km/h is 2.78 metres a second, and the 27.8 metres reached below hold 36
        // whole steps of 0.762 metres.
        host.Phone.Speed = 10;
        NativeStepTrackingController.InitializeBeforeSceneLoad();
        host.Step(frames: 8);
        Assert.Equal(0, Counter.CurrentStepCount);

        host.Phone.Grant(Permission, true);
        NativeStepTrackingController.TryInitialize();
        host.Step(frames: 32);
        // Ten seconds make 27.8 metres.
        Assert.Equal(36, Counter.CurrentStepCount);

        Counter.StopListening();
        host.Step(frames: 8);
        Assert.Equal(36, Counter.CurrentStepCount);
    }

    [Fact]
    public void Listeners_hear_new_counts_while_the_one_before_still_stands()
    {
        var heard = new List<(int Before, int Now)>();
        NativeStepTrackingController.InitializeBeforeSceneLoad();
        // The handler reads the property during the event, so Before shows whether the old count
        // is still in place.
        Counter.OnStepCountReceived += count => heard.Add((Counter.CurrentStepCount, count));

        // The second 12 and the fraction raise no event, so the count before 20 is still 12.
        foreach (var text in new[] { "12", " 12 ", "12.5", "20" })
            SceneObject.SendText("NativeStepTrackingController", "OnStepCountReceivedHandler", text);

        Assert.Equal([(0, 12), (12, 20)], heard);
    }

    [Fact]
    public void A_second_counter_gives_way_and_leaves_the_first_one_listening()
    {
        NativeStepTrackingController.InitializeBeforeSceneLoad();
        var first = Counter;
        host.Step();
        var second = new SceneObject("copy").AddComponent<NativeStepTrackingController>();
        host.Phone.Speed = 10;
        host.Step(frames: 8);

        Assert.False(second.Exists());
        Assert.Same(first, Counter);
        // Removing the copy must not cut the first counter off from the phone, or this would stay
        // at 0.
        Assert.True(first.CurrentStepCount > 0);
    }

    [Fact]
    public void A_stored_sample_counts_seconds_since_1970()
    {
        var sample = new StepCountSample(new() { stepCount = 5, timestamp = 60 });
        Assert.Equal((5, DateTimeOffset.UnixEpoch.AddMinutes(1)), (sample.StepCount, sample.Timestamp));
    }
}

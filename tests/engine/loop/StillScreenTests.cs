/*
 * Checks that quiet frames allocate no memory, with fifty updating components and two waits that
 * stay pending throughout.
 */
namespace Trailvex.Engine.Tests;

public sealed class StillScreenTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_thousand_quiet_frames_allocate_nothing()
    {
        for (var i = 0; i < 50; i++)
            new SceneObject("busy").AddComponent<Busy>();
        FrameTask.Delay(TimeSpan.FromDays(1)).Forget();
        FrameTask.WaitUntil(() => false).Forget();
        // These frames warm things up, so that one-time allocations fall before the measurement.
        // The 1000 measured frames cover 100 s, far less than the day-long delay.
        host.Step(0.1f, frames: 100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(0.1f, frames: 1000);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private sealed class Busy : Component
    {
        private int count;
        protected override void Update() => count++;
        protected override void LateUpdate() => count++;
    }
}

/*
 * Checks that a tween started within a slow frame doesn't lose the time that this frame takes. A
 * hand-set clock drives a GameLoop without a window, so the length of each frame is exact.
 */
namespace Trailvex.Engine.Tests;

public sealed class LongFrameTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("trailvex-").FullName;

    public LongFrameTests()
    {
        var phone = new SimulatedPhone();
        Device.Fill(phone, new(folder, folder), new(phone, folder));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_frame_that_takes_long_does_not_swallow_the_movement_that_it_starts()
    {
        var clock = new HandClock();
        using var loop = new GameLoop(clock, new NoWindow(540, 1170));
        using var here = loop.Enter();
        var value = 0f;
        loop.Post(() =>
        {
            Tween.To(() => value, v => value = v, 10, 1).SetEase(Ease.Linear);
            clock.Advance(TimeSpan.FromSeconds(0.8)); // simulates a long frame that builds a screen
        });
        loop.RunFrame();
        clock.Advance(TimeSpan.FromSeconds(0.1));
        loop.RunFrame();
        // Only the 0.1 seconds after the slow frame count: 10 * 0.1 = 1. Counting the 0.8 as well
        // would give 9.
        Assert.Equal(1, value, 0.001f);
        clock.Advance(TimeSpan.FromSeconds(0.5));
        loop.RunFrame();
        Assert.Equal(6, value, 0.001f);
    }
}

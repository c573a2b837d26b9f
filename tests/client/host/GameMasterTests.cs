/*
 * Checks how GameMaster drives its controllers: when they can be found, when they are updated and
 * how they are disposed. The nested controllers count their updates, throw on demand or take
 * several frames to end, so a test can put a broken one beside a working one in the same TestGame
 * and see that the working one carries on.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

public class GameMasterTests
{
    [Fact]
    public void Nothing_is_found_before_it_is_loaded()
    {
        using var host = new TestHost();

        Assert.Throws<InvalidOperationException>(() => Always.Instance);
        Assert.False(Always.InstanceExists);
    }

    [Fact]
    public void A_controller_that_throws_is_not_updated_again()
    {
        var (broken, always) = (new Always { Fails = true }, new OtherAlways());
        using var game = new TestGame(broken, always);

        game.Host.Step(frames: 3);

        // The broken controller throws in its first update and gets no other, while its neighbour
        // gets two updates within the three frames.
        Assert.Equal((1, 2), (broken.Turns, always.Turns));
        Assert.Same(always, OtherAlways.Instance);
    }

    [Fact]
    public void Controllers_work_in_every_frame_only_once_the_game_has_started()
    {
        var updated = new Updated();
        var bootstrapper = new BootstrapperController();
        using var game = new TestGame(bootstrapper, updated);
        // Without bootstrap controllers, BootstrapAsync has none of their work to wait for in this
        // test.
        GameMaster.Instance.BootstrapControllers.Clear();
        game.Host.Step();
        Assert.Equal(0, updated.Turns);

        game.Host.Run(bootstrapper.BootstrapAsync());
        // Starting the game may already have run updates, so the count is taken here and only the
        // two frames that follow are measured.
        var before = updated.Turns;
        game.Host.Step(frames: 2);

        Assert.Equal(before + 2, updated.Turns);
    }

    [Fact]
    public void At_the_end_every_controller_may_finish_its_work()
    {
        var (broken, slow) = (new Disposed { Fails = true }, new SlowlyDisposed());

        // The broken controller comes first and throws before it returns a task. Disposing the
        // game must still reach the second one and run the frames it waits for.
        new TestGame(broken, slow).Dispose();

        Assert.True(slow.HasEnded);
    }

    private class Always : GameController<Always>, IAlwaysUpdatableController
    {
        public bool Fails;
        public int Turns;

        public void Update()
        {
            Turns++;
            if (Fails)
                throw new InvalidOperationException("This controller is broken.");
        }
    }

    private class OtherAlways : GameController<OtherAlways>, IAlwaysUpdatableController
    {
        public int Turns;
        public void Update() => Turns++;
    }

    private class Updated : GameController<Updated>, IUpdatableController
    {
        public int Turns;
        public void Update() => Turns++;
    }

    private class Disposed : GameController<Disposed>, IDisposableController
    {
        public bool Fails;
        public FrameTask Dispose() => Fails ? throw new InvalidOperationException("This controller is broken.") : default;
    }

    private class SlowlyDisposed : GameController<SlowlyDisposed>, IDisposableController
    {
        public bool HasEnded;

        public async FrameTask Dispose()
        {
            // HasEnded is set only after three frames, so it stays false if the game merely calls
            // Dispose without seeing the task through.
            await FrameTask.Frames(3);
            HasEnded = true;
        }
    }
}

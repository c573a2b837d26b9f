/*
 * Checks how the bootstrapper runs its operations phase by phase and what a failure does to the
 * start. Steps, a controller defined at the end, supplies the operations and notes when each
 * begins and ends. A test adds steps, runs BootstrapAsync and compares those notes with the
 * bootstrapper's state and the reported failures. Operations are asked for at each bootstrap, so
 * clearing the steps between two runs changes what the next one does.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

public sealed class BootstrapTests : IDisposable
{
    private readonly BootstrapperController bootstrapper = new() { LoginBufferTime = 10 };
    private readonly Steps steps = new();
    private readonly TestGame game;
    private readonly List<string?> failures = [];

    public BootstrapTests()
    {
        game = new(bootstrapper, steps);
        // The bootstrapper's own operations need the game's scenes.
        GameMaster.Instance.BootstrapControllers.Remove(bootstrapper);
        bootstrapper.BootstrappingFailure += (_, operation, _) => failures.Add(operation);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Phases_follow_each_other_and_their_steps_run_side_by_side()
    {
        var progress = new List<int>();
        bootstrapper.OnBootstrappingProgressUpdate += value => progress.Add(value.AsPercent);
        // Added first but run last, since the phase decides before the order of adding. Within
        // PostLogin both steps begin before either ends.
        steps.Add("late", BootstrappingOperationPhase.Last, 1);
        steps.Add("slow", BootstrappingOperationPhase.PostLogin, 3);
        steps.Add("quick", BootstrappingOperationPhase.PostLogin, 1);

        game.Host.Run(bootstrapper.BootstrapAsync());

        Assert.Equal(["slow begins", "quick begins", "quick ends", "slow ends", "late begins", "late ends"], steps.Told);
        // Each of the three steps is worth a third, reported when it ends and rounded to whole
        // percent.
        Assert.Equal([33, 67, 100], progress);
        Assert.True(bootstrapper.IsBootstrapped);
        Assert.False(bootstrapper.CanBootstrap);
    }

    /// <summary>
    /// The start goes on only if the step allows failure and the error is a refusal by the backend.
    /// An IOException stops it in spite of the permission.
    /// </summary>
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void Allowing_failure_covers_only_backend_errors(bool isRefusal, bool isAllowed, bool starts)
    {
        Exception error = isRefusal ? new RequestErrorException("GetPulses", PlayFabErrorCode.Unknown, "No.") : new IOException("No.");
        steps.Add("pulses", BootstrappingOperationPhase.Regular, 1, error, isAllowed);
        steps.Add("afterwards", BootstrappingOperationPhase.SceneLoad, 1);

        game.Host.Run(bootstrapper.BootstrapAsync());

        Assert.Equal(starts, bootstrapper.IsBootstrapped);
        Assert.Equal(starts, steps.Told.Contains("afterwards begins"));
        // A failure that was allowed isn't reported either.
        Assert.Equal(starts ? [] : ["pulses"], failures);
    }

    [Fact]
    public void A_failed_bootstrap_starts_a_cooldown()
    {
        steps.Add("broken", BootstrappingOperationPhase.Regular, 1, new IOException("No."));
        game.Host.Run(bootstrapper.BootstrapAsync());
        // The cause of the failure is gone, so only the cooldown can keep the next bootstrap from
        // succeeding.
        steps.Clear();

        game.Host.Step(1, 9);
        game.Host.Run(bootstrapper.BootstrapAsync());
        // Nine of the ten seconds have passed. The call returns without starting and without an
        // exception, so a caller has to look at IsBootstrapped.
        Assert.Equal((1, false), (bootstrapper.LoginCooldownRemaining, bootstrapper.IsBootstrapped));

        game.Host.Step(1);
        game.Host.Run(bootstrapper.BootstrapAsync());
        Assert.True(bootstrapper.IsBootstrapped);
    }

    [Fact]
    public void A_failure_in_the_last_phase_does_not_fail_the_bootstrap()
    {
        // This one throws from a plain action, before there is a task to await, while the next
        // fails inside its task. Together with the null entry they must leave the status step
        // running to its end.
        steps.Add(new(BootstrappingOperationPhase.Last, new Action(() => throw new IOException("No.")), "sound", false));
        steps.Add("steps", BootstrappingOperationPhase.Last, 1, new IOException("No."));
        steps.Add(null!);
        steps.Add("status", BootstrappingOperationPhase.Last, 3);

        game.Host.Run(bootstrapper.BootstrapAsync());

        Assert.True(bootstrapper.IsBootstrapped);
        Assert.Contains("status ends", steps.Told);
        Assert.Empty(failures);
    }

    [Fact]
    public void Nothing_starts_during_a_restart()
    {
        steps.Add("login", BootstrappingOperationPhase.PostLogin, 1);
        // This task is never completed, so the restart stays stuck in its disposal for the whole
        // test.
        steps.NextDisposal = new FrameTaskSource<bool>().Task;
        bootstrapper.Restart();

        game.Host.Run(bootstrapper.BootstrapAsync());

        Assert.Empty(steps.Told);
        // The call during the restart leaves no mark: a bootstrap is still possible afterwards.
        Assert.True(bootstrapper.CanBootstrap);
    }

    [Fact]
    public void A_newer_bootstrap_discards_the_failure_of_an_older_one()
    {
        steps.Add("slow", BootstrappingOperationPhase.Regular, 8, new IOException("No."));
        var older = bootstrapper.BootstrapAsync();
        // One frame lets the older bootstrap begin its step, which then fails only after 8 frames.
        game.Host.Step();
        steps.Clear();

        game.Host.Run(bootstrapper.BootstrapAsync());
        // Ten frames take the older step past its failure, which must neither be reported nor undo
        // the newer success.
        game.Host.Step(frames: 10);

        Assert.True(older.IsCompleted);
        Assert.True(bootstrapper.IsBootstrapped);
        Assert.Empty(failures);
    }

    /// <summary>A controller that contributes the bootstrap operations that a test adds.</summary>
    private class Steps : GameController<Steps>, IBootstrapController, IDisposableController
    {
        /// <summary>
        /// Functions instead of operations, so that a repeated bootstrap gets a new operation for
        /// each named step.
        /// </summary>
        private readonly List<Func<BootstrappingOperation>> operations = [];

        public List<string> Told { get; } = [];

        public FrameTask<bool>? NextDisposal { get; set; }

        public async FrameTask Dispose()
        {
            if (NextDisposal is not { } disposal)
                return;
            // Cleared before the wait, so that a later disposal, such as the one at the end of the
            // test, doesn't wait for the same task.
            NextDisposal = null;
            await disposal;
        }

        /// <summary>
        /// Hands out the same instance each time and passes null through, which the named overload
        /// can't do.
        /// </summary>
        public void Add(BootstrappingOperation operation) => operations.Add(() => operation);

        public List<BootstrappingOperation> CreateOperations() => [.. operations.Select(create => create())];

        /// <summary>
        /// The step takes the given number of frames and then throws the error, if there is one, so
        /// a failed step has a beginning but no end in Told.
        /// </summary>
        public void Add(string name, BootstrappingOperationPhase phase, int frames, Exception? error = null, bool allowFailure = false) =>
            operations.Add(() => new(phase, async Task () =>
            {
                Told.Add($"{name} begins");
                await FrameTask.Frames(frames);
                if (error != null)
                    throw error;
                Told.Add($"{name} ends");
            }, name, allowFailure));

        public void Clear() => operations.Clear();
    }
}

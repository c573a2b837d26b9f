/*
 * Fires 10,000 random operations per seed and, after each tenth, waits for the pending ones and
 * compares the screen with the stacks. Change picks an operation, SomeWork supplies slow or
 * failing preparation, and Check judges the outcome. One seeded Random feeds all choices, delays
 * and failures, so an added or removed draw changes everything that follows it. Failure messages
 * name the seed and the step.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>A random stress test: pushes and pops on five stacks without waiting, with loads that are slow, fail or are cancelled.</summary>
public sealed class ImpatientPlayerTests : IDisposable
{
    private readonly PanelStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(29)]
    public void The_screen_always_ends_up_as_the_stacks_say(int seed)
    {
        var random = new Random(seed);
        var failedLoads = new HashSet<string>();
        ScriptedView.Loading = async name =>
        {
            // The name goes in before the load and comes out only after a success. If SomeWork
            // throws, the removal is skipped and Check excuses the panel until a later load
            // succeeds.
            failedLoads.Add(name);
            await SomeWork(random);
            failedLoads.Remove(name);
        };
        ScriptedView.Moving = async (_, token) =>
        {
            // Some views honour the cancellation token, some ignore it.
            if (random.Next(3) > 0)
                await FrameTask.Delay(random.Next(400), token: random.Next(2) > 0 ? token : default);
        };

        // Builds five stacks with seven panels each, named by stack and number, such as Panel23.
        // Stack 3 does not lock input during transitions, and only stack 0 asks for a loading
        // screen.
        List<(PanelStackSystem Stack, ScriptedPanel[] Panels)> stacks = [.. Enumerable.Range(0, 5).Select(i =>
            (stage.AddStack($"Stack{i}", stack =>
            {
                stack.locksOnTransition = i != 3;
                stack.triggersLoadingScreen = i == 0;
                stack.loadingTriggerTime = 0.3f;
            }),
            Enumerable.Range(0, 7).Select(n => AddPanel($"Panel{i}{n}", n)).ToArray()))];

        ScriptedPanel AddPanel(string name, int n)
        {
            void Set(PanelType type)
            {
                // Panels 0, 2, 4 and 6 are opaque, the others transparent. Only panel 3 may be on
                // a stack more than once.
                type.VisibilityType = n % 2 == 0 ? PanelType.Visibility.Opaque : PanelType.Visibility.Transparent;
                type.allowMultiPush = n == 3;
            }

            var panel = n < 5 ? stage.AddPanel(name, Set) : stage.AddPanel<FadingView>(name, Set);
            // SomeWork is async, so a planned failure ends up in the returned task. A requirement
            // that threw from the call itself would fail the push instead.
            panel.Requirement = () => SomeWork(random).AsTask();
            panel.BeforeShow = () => random.Next(4) == 0 ? FrameTask.Delay(random.Next(300)) : FrameTask.CompletedTask;
            return panel;
        }

        var running = new List<Task>();
        for (var step = 0; step < 10_000; step++)
        {
            var (stack, panels) = stacks[random.Next(stacks.Count)];
            running.Add(Change(stack, panels, random));
            // About half of the steps advance time, by 0.05 to 0.25 seconds. In the others the
            // next operation starts with no frame in between.
            if (random.Next(2) > 0)
                stage.Host.Step(0.05f * random.Next(1, 6));
            if (step % 10 != 9)
                continue;

            // The check makes sense only once nothing is in flight. Run also rethrows, so a
            // planned failure that escaped from a stack operation would end the test here.
            stage.Run(Task.WhenAll(running));
            running.Clear();
            foreach (var (still, its) in stacks)
                Check(still, its, failedLoads, $"seed {seed}, step {step}, {still.Name}");
            // The stacks share one event system, so a lock that any of them failed to take back
            // shows here.
            Assert.True(stage.EventSystem.Enabled, $"Input is locked: seed {seed}, step {step}.");
        }
    }

    /// <summary>
    /// Holds two rules: a panel on no stack must be off the screen, and one that its stack calls
    /// visible must have appeared, unless its requirement or its view load failed. Panels that are
    /// covered are not judged.
    /// </summary>
    private static void Check(PanelStackSystem stack, ScriptedPanel[] panels, HashSet<string> failedLoads, string where)
    {
        var visible = new List<IPanelViewController>();
        PanelStackUtility.GetVisiblePanelViewControllers(stack, visible);
        foreach (var panel in panels)
        {
            if (!stack.Contains(panel))
                Assert.False(panel.IsOnScreen, $"{panel.Name} is on the screen but on no stack: {where}.");
            else if (visible.Contains(panel) && panel.RequirementFailure == null && !failedLoads.Contains(panel.PanelName!))
                Assert.True(panel.IsOnScreen && panel.State == PanelViewControllerState.Appeared, $"{panel.Name} is not shown but {panel.State}: {where}.");
        }
    }

    private static Task Change(PanelStackSystem stack, ScriptedPanel[] panels, Random random)
    {
        var one = panels[random.Next(panels.Length)];
        IPanelViewController[] some = [.. panels.OrderBy(_ => random.Next()).Take(random.Next(1, 4))];
        // A panel without multi-push is offered only while it is absent from the stack. If this
        // guard fails, the draw falls through to the plain pop at the end.
        var mayCome = one.PanelType!.AllowMultiPush || !stack.Contains(one);
        // Arguments stay within what the stack accepts: a pop count runs from 0 to Count, an index
        // from -1 to Count - 1. Four of twelve draws try a single push, while a full clear comes
        // up once in 48 draws (1/12 times 1/4). Case 9 needs no guard, as the stack is emptied
        // before the push.
        return random.Next(12) switch
        {
            < 4 when mayCome => stack.PushAsync(one),
            4 when !some.Any(stack.Contains) => stack.PushAsync(some),
            5 => stack.PopAsync(random.Next(stack.Count + 1)),
            6 => stack.PopSpecificAsync(one),
            7 => stack.PopToIndexAsync(random.Next(-1, stack.Count)),
            8 when mayCome => stack.PopAndPushAsync(random.Next(3), one),
            9 => stack.ClearAndPushAsync(one),
            10 when random.Next(4) == 0 => stack.ClearAsync(),
            _ => stack.PopAsync(),
        };
    }

    /// <summary>
    /// Waits up to 899 ms in two of three calls, then fails in one of twelve, half of the time with
    /// a cancellation, so both kinds of failure arrive early as well as late.
    /// </summary>
    private static async FrameTask SomeWork(Random random)
    {
        if (random.Next(3) > 0)
            await FrameTask.Delay(random.Next(900));
        if (random.Next(12) == 0)
            throw random.Next(2) == 0 ? new InvalidOperationException("Planned") : new OperationCanceledException("Planned");
    }

    /// <summary>
    /// Used by panels 5 and 6 of each stack, so that running tweens are interrupted too, on a
    /// transparent and on an opaque panel.
    /// </summary>
    private sealed class FadingView : TweenedPanelView
    {
        protected override void Awake()
        {
            var group = SceneObject.AddComponent<CanvasGroup>();
            RegisterShowTween(new Sequence().Append(Tween.To(() => 0f, alpha => group.Alpha = alpha, 1, 0.25f)));
            RegisterHideTween(new Sequence().Append(group.TweenAlpha(0, 0.2f)));
        }
    }
}

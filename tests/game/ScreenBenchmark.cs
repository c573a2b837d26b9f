/*
 * Measures how long frames take and how memory grows while the game is clicked through its screens
 * or played through runs. The figures go to the test output and have no limits to meet; the
 * assertions only make sure that the game is on the expected screen, since a missed click would
 * make the figures meaningless. Every round ends at home, where the next one begins.
 */
using System.Diagnostics;
using Trailvex.Client.Run;

namespace Trailvex.Game.Tests;

/// <summary>The whole game and its service, drawn without OpenGL. Run each alone, with <c>-explicit only -method NAME -showLiveOutput</c>.</summary>
public sealed class ScreenBenchmark(ITestOutputHelper output) : IDisposable
{
    private static readonly string[] buttons = ["Find run", "Kit", "Quests", "Store"];

    private readonly PlayedGame game = PlayedGame.AtHome();

    public void Dispose() => game.Dispose();

    [Fact(Explicit = true)]
    public void Longest_frame_of_a_first_and_a_second_showing()
    {
        // Its result is dropped: it gets the first frames of home out of the way before anything
        // is measured.
        LongestFrame();
        // All four screens are shown once before any is shown again, so the second half of the
        // output gives the second showings.
        foreach (var button in buttons.Concat(buttons))
        {
            var start = Stopwatch.GetTimestamp();
            game.Host.Click(button);
            var click = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            output.WriteLine($"{button}: click {click:F0} ms, longest frame after it {LongestFrame():F0} ms");
            GoHome();
        }
    }

    [Fact(Explicit = true)]
    public void Memory_over_a_thousand_changes_of_screen()
    {
        for (var changes = 2; changes <= 1000; changes += 2)
        {
            // Going there and back counts as two changes, hence the steps of two. Change 2 opens
            // "Kit", 4 "Quests", 6 "Store" and 8 "Find run".
            game.Host.Click(buttons[changes / 2 % buttons.Length]);
            game.PlayFrames(4);
            Assert.NotEqual("Home", PlayedGame.MainStack.Last());
            game.Host.Draw();
            GoHome();
            if (changes % 200 == 0)
                WriteMemory($"{changes} changes");
        }
    }

    [Fact(Explicit = true)]
    public void Memory_over_twenty_runs()
    {
        for (var run = 1; run <= 20; run++)
        {
            game.OpenLobby();
            game.Press("START");
            game.Host.Phone.Speed = 9;
            game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
            game.Host.Draw();
            game.WaitFor("Continue", 2000);
            game.Host.Phone.Speed = 0;
            game.Press("Continue", until: "Next");
            game.Press("Next");
            LeaveRewards();
            WriteMemory($"{run} runs");
        }
    }

    /// <summary>
    /// Passing true collects garbage before the reading, so growth in the managed figure means
    /// objects that are still referenced.
    /// </summary>
    private void WriteMemory(string after) =>
        output.WriteLine($"{after}: {GC.GetTotalMemory(true) / 1e6:F1} MB managed, {Environment.WorkingSet / 1e6:F0} MB resident");

    private void LeaveRewards()
    {
        game.Play(6);
        game.ClaimPages();
        // What follows a run varies, so this closes one thing at a time until home is on top, and
        // gives up after 30.
        for (var page = 0; page < 30 && !IsAtHome(); page++)
        {
            if (game.Sees("Just Right"))
                game.Press("Just Right");
            else
                game.Host.Key(KeyCode.Escape);
        }
        game.WaitFor("Find run");
    }

    /// <summary>Plays first, because the map opens popups once the runner has moved.</summary>
    private bool IsAtHome()
    {
        game.Play(15);
        return PlayedGame.MainStack.Last() == "Home" && game.Sees("Find run");
    }

    private double LongestFrame()
    {
        var longest = 0d;
        for (var frame = 0; frame < 60; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            game.Host.Step(1 / 60f);
            game.Host.Draw();
            // The time is taken before AwaitAnswers, so waiting for the service does not count as
            // part of a frame. The 60 frames make one second of game time.
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            game.Line.AwaitAnswers(game.Host);
        }
        return longest;
    }

    private void GoHome()
    {
        // Presses nothing if home is already showing. Ten presses are the limit, and the assertion
        // reports a screen that did not close.
        for (var press = 0; press < 10 && !game.Sees("Find run"); press++)
        {
            game.Host.Key(KeyCode.Escape);
            game.PlayFrames(4);
        }
        Assert.Equal("Home", PlayedGame.MainStack.Last());
    }
}

/*
 * Plays the game at random from one seed. After loading and entering, Play goes in rounds: a batch
 * of steps, the return home, a comparison with the service and a gift. TakeStep rolls for a
 * disturbance, the back key, a wait or a touch, then lets a few frames pass. The parts of this
 * class draw from one random generator, so adding, dropping or reordering a draw changes the rest
 * of the play for a given seed.
 */
using System.Numerics;
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

/// <summary>Presses whatever can be pressed while clock, signal and focus change, and returns home now and then to check the game's state.</summary>
internal sealed partial class RestlessPlayer : IDisposable
{
    public const int FramesPerSecond = 4;

    /// <summary>Frames between two steps: often too few for a transition to end.</summary>
    private static readonly int[] pauses = [0, 1, 1, 2, 2, 2, 4, 4, 4, 8];

    private static readonly string[] texts =
    [
        "Ada", "Bo Runner", "ada@example.org", "keep the valley moving 1", "0x" + new string('a', 64),
        "12", "-1", "   ", "<b>{0}</i>", "ÄÖ 走 🏃", new('w', 300),
    ];

    private readonly PlayedGame game;
    private readonly RestlessJournal journal;
    private readonly Random random;
    private readonly LockstepLine line;
    private readonly RoomLine? rooms;
    /// <summary>
    /// Counts touches by control path for the whole play, so a panel that is opened again keeps its
    /// counts.
    /// </summary>
    private readonly Dictionary<string, int> touches = [];
    private readonly bool isNewPlayer;

    /// <param name="entersRooms">See <see cref="LockstepLine.Rooms"/>.</param>
    public RestlessPlayer(PlayedGame game, RestlessJournal journal, int seed, bool entersRooms)
    {
        (this.game, this.journal, random) = (game, journal, new(seed));
        rooms = entersRooms ? new(game.Served.Service.Address, game.Line) : null;
        // The rooms must exist by now, because the line is handed them here; they stay null when
        // the player enters none.
        PlayFabSettings.Transport = line = new(game.Line, journal, seed) { Rooms = rooms };
        // Seeds 1, 5, 9 and so on go through the first run; for the others Play skips it.
        isNewPlayer = seed % 4 == 1;
        TestDefaults.Apply(seed);
        Host.Phone.SettingsOpened += () => hasFocus = false; // coming back from the phone's settings gives the game the focus again
    }

    private TestHost Host => game.Host;

    public void Dispose() => rooms?.Dispose();

    /// <summary>The top panel of the highest stack that takes input.</summary>
    private static string FrontPanel => new[] { StackName.Critical, StackName.Tutorial, StackName.Main, StackName.Boot }
        .Select(stack => Assets.Get<PanelStackSystem>(stack.StackId).CurrentTopPanel?.PanelName).FirstOrDefault(name => name != null) ?? "Boot";

    /// <summary>
    /// The second test is needed because that name ends in "Rewards", which the first does not
    /// match.
    /// </summary>
    private static bool IsRewardPage => FrontPanel.EndsWith("Reward") || FrontPanel == "ClaimLevelRewards";

    /// <summary>Plays at least that many steps, unless the game gets stuck. Problems go to the journal.</summary>
    public void Play(int steps)
    {
        try
        {
            LoadWithoutRealTime();
            game.Enter();
            if (!isNewPlayer)
                game.SkipFirstRun();
            // Looked at only between rounds, so a round begun one step short of the goal is still
            // played to its end. Steps noted by disturbances, the way home and gifts count too.
            while (journal.Steps < steps)
            {
                for (var left = random.Next(20, 120); left > 0; left--)
                    TakeStep();
                // The figures can be compared only at home. If the way there fails, ReturnHome has
                // already reported it.
                if (!ReturnHome())
                    return;
                journal.ReturnsHome++;
                CheckFigures();
                ReceiveGift();
            }
        }
        catch (Exception error)
        {
            journal.Report("The test could not go on.", error.ToString());
        }
    }

    /// <summary>How many frames a load takes must not depend on the machine, or a seed would not repeat.</summary>
    private void LoadWithoutRealTime()
    {
        Assets.Store.WorkPerFrame = TimeSpan.MaxValue;
        var catalog = Assets.InitializeAsync();
        Host.WaitForService(() => catalog.IsDone);
    }

    private void TakeStep()
    {
        // Of 100 rolls, 0–5 disturb, 6–9 calm, 10–17 go back and 18–21 wait; the rest touch a
        // control. A roll of 7 with nothing disturbed falls through to a touch as well, and
        // without any target the step is a wait of one second.
        var roll = random.Next(100);
        if (roll < 6)
            Disturb();
        else if (roll < 10 && IsDisturbed)
            Calm();
        else if (roll is >= 10 and < 18)
            Back();
        else if (roll is >= 18 and < 22)
            Wait(Pick([3, 10, ActiveRunController.Instance.IsRunning ? 240 : 45]));
        else if (Host.Targets() is { Count: > 0 } targets)
            Touch(Choose(targets));
        else
            Wait(1);
        game.PlayFrames(Pick(pauses));
        if (IsRewardPage && ActiveRunController.Instance.IsRunning)
            journal.Report("A reward page lies over a run.", FrontPanel);
        // The check plays two more seconds, so half of the time it is left out and the next step
        // can hit the page while it still counts.
        if (FrontPanel == "CurrencyReward" && random.Next(2) == 0)
            CheckRewardPage();
    }

    /// <summary>Prefers controls that have been touched less often, which leads deeper into the game than an even choice.</summary>
    private TouchTarget Choose(List<TouchTarget> targets) =>
        targets.MinBy(target => (1 + touches.GetValueOrDefault(target.Control.Path)) * -Math.Log(1 - random.NextDouble()))!;

    private void Touch(TouchTarget target)
    {
        // Choose multiplies an exponential draw by one more than this count and takes the
        // smallest, so chances go as 1 / (1 + count): a control touched three times has a quarter
        // of the chance of an untouched one.
        touches[target.Control.Path] = touches.GetValueOrDefault(target.Control.Path) + 1;
        // Matters only for plain controls: 0 holds, 1 taps twice, 2 to 9 tap once.
        var roll = random.Next(10);
        if (target.TakesText)
            Write(target, Pick(texts));
        else if (target.CanBeDragged)
            Drag(target, new(random.Next(-250, 250), random.Next(-500, 500)));
        else if (roll == 0)
            Hold(target);
        else
            Tap(target, times: roll == 1 ? 2 : 1);
    }

    private void Tap(TouchTarget target, int times = 1)
    {
        Note($"tap {times}× {Describe(target)}");
        for (var tap = 0; tap < times; tap++)
        {
            Host.Press(target.Pixel);
            Host.Release(target.Pixel);
        }
    }

    private void Hold(TouchTarget target)
    {
        Note($"hold {Describe(target)}");
        Host.Press(target.Pixel);
        // Twelve frames pass before the release, which makes this a hold and not a tap.
        game.PlayFrames(3 * FramesPerSecond);
        Host.Release(target.Pixel);
    }

    private void Drag(TouchTarget target, Vector2 by)
    {
        Note($"drag {Describe(target)} by {by}");
        Host.Press(target.Pixel);
        // Goes half of the way, lets a frame pass, then goes the rest, so the game sees the finger
        // under way: a drag by (100, -40) stops at (50, -20) first.
        Host.Move(target.Pixel + by / 2);
        game.PlayFrames(1);
        Host.Move(target.Pixel + by);
        Host.Release(target.Pixel + by);
    }

    private void Write(TouchTarget target, string text)
    {
        // Cut to 30 characters, so the long texts do not swamp the journal; the field still gets
        // all of the text.
        Note($"type '{text[..Math.Min(text.Length, 30)]}' into {Describe(target)}");
        Host.Press(target.Pixel);
        Host.Release(target.Pixel);
        // Selects what the field holds, so that the typed text replaces it.
        Host.Key(KeyCode.A, KeyModifiers.Command);
        Host.Type(text);
        // Two times in three the text is left without Enter, and the next step meets an unfinished
        // entry.
        if (random.Next(3) == 0)
            Host.Key(KeyCode.Enter);
    }

    private void Back()
    {
        Note("back key");
        Host.Key(KeyCode.Escape);
    }

    private void Wait(int seconds)
    {
        Note($"wait {seconds} s");
        game.PlayFrames(seconds * FramesPerSecond);
    }

    /// <summary>
    /// The front panel is read now, so a note must come before its action to name the panel on
    /// which that began.
    /// </summary>
    private void Note(string action) => journal.Step(FrontPanel, action);

    /// <summary>
    /// Repeating an entry raises its chance; an empty array throws.
    /// </summary>
    private T Pick<T>(T[] choices) => choices[random.Next(choices.Length)];

    /// <summary>
    /// The last three parts of the path and the first line of the text keep a journal entry short
    /// and on one line.
    /// </summary>
    private static string Describe(TouchTarget target) =>
        $"{string.Join('/', target.Control.Path.Split('/').TakeLast(3))} '{target.Text.Split('\n')[0]}'";
}

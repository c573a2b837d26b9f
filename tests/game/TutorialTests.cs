/*
 * Plays the tutorials on the real screens. The tests check that frames and messages fit the
 * controls they point at, that the player's own gear and a practice run's gear don't displace each
 * other at the wrong time, and that a restart or an early end leaves no tutorial or lobby stuck.
 * PractiseWithCairnShell and OpenFirstLobby bring the game to the two main starting points. Follow
 * then walks through a tutorial state by state, has AssertFramed measure the highlighted controls,
 * and adds the name to the shared list that the long walk-through compares with the tutorials on
 * disk.
 */
using System.Numerics;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Missions.MissionAreasListHandler;

namespace Trailvex.Game.Tests;

/// <summary>The authored tutorials, on the real screens.</summary>
public sealed class TutorialTests : IDisposable
{
    private const string Hint = "Tap to go on";

    private readonly PlayedGame game = new();
    /// <summary>
    /// Filled by Follow, only after a tutorial's last message has gone from the screen.
    /// </summary>
    private readonly List<string> shown = [];

    private static TutorialController Tutorials => TutorialController.Instance;
    private static TutorialPV Overlay => SceneObject.FindAny<TutorialPV>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_own_gear_is_worn_again_when_the_game_was_closed_during_a_practice_run()
    {
        PractiseWithCairnShell();
        var player = PlayerController.Instance;
        // Both values are taken while the run is still on, so that they can be put back after
        // EndRun as if the program had closed in the middle of the practice.
        var (practiceGear, kept) = (player.EquippedGearItem!, OskelPlayerPrefs.LastEquippedGear);
        Assert.Equal("Gale Cleats", practiceGear.Item!.DisplayName);

        // What a closed program leaves behind: the practice's gear on the service, and the preferences.
        ActiveRunController.Instance.EndRun(RunEndReason.Quit_Running);
        game.Play(2);
        game.Host.Run(player.SetEquippedGear((Gear)practiceGear.Item, practiceGear, null));
        OskelPlayerPrefs.LastEquippedGear = kept;
        game.StartAgain(until: "Find run");
        game.Play(2);

        Assert.Equal("Cairn Shell", PlayerController.Instance.EquippedGear!.DisplayName);
        // The check above sees only what the client believes. This one compares the item instance
        // with what GetEquippedGear returns, so gear that was restored on the phone alone would
        // fail.
        Assert.Equal(PlayerController.Instance.EquippedGearItem!.InstanceId, game.Host.Run(PlayerController.Instance.GetEquippedGear()).GearItemInstanceId);
        Assert.Equal("", OskelPlayerPrefs.LastEquippedGear);
    }

    [Fact]
    public void The_own_gear_is_worn_again_when_a_practice_run_ended_without_a_signal()
    {
        PractiseWithCairnShell();
        // The signal goes before the run ends, so the change back to the own gear can't get
        // through. It returns only just before the new start, which therefore has to make up for
        // it.
        game.Host.Phone.Network = Reachability.None;
        ActiveRunController.Instance.EndRun(RunEndReason.GameEnd);
        game.Play(15);
        game.Host.Phone.Network = Reachability.Carrier;
        game.StartAgain(until: "Find run");
        game.Play(2);

        Assert.Equal("Cairn Shell", PlayerController.Instance.EquippedGear!.DisplayName);
        Assert.Equal("", OskelPlayerPrefs.LastEquippedGear);
    }

    [Fact]
    public void Gear_that_is_put_on_soon_after_a_practice_run_stays_on()
    {
        PractiseWithCairnShell();
        game.Give("gear/HushShell", 1);
        // Held before the run ends, so that the change back to Cairn Shell is still on its way
        // while the player puts on Hush Shell. After the release, the older change must not undo
        // the newer one.
        game.Line.Hold("SetPlayerRoleAndLoadout");
        ActiveRunController.Instance.EndRun(RunEndReason.Quit_Running);
        game.WaitFor("Continue");
        game.Press("Continue");
        game.TurnPages(until: "Find run");

        game.Press("Kit", until: "Details");
        game.Choose("Hush Shell");
        game.Press("Equip");
        game.Press("Run", until: "Find run");
        game.Line.Release();
        game.Play(3);

        Assert.Equal("Hush Shell", PlayerController.Instance.EquippedGear!.DisplayName);
        Assert.Equal(PlayerController.Instance.EquippedGearItem!.InstanceId, game.Host.Run(PlayerController.Instance.GetEquippedGear()).GearItemInstanceId);
    }

    [Fact]
    public void A_practice_run_has_its_gear_also_when_the_change_before_is_still_on_its_way()
    {
        game.Enter();
        game.SkipFirstRun();
        game.Give("gear/CairnShell", 1);
        var player = PlayerController.Instance;
        // Held before Cairn Shell is put on, so that this change is still open when the practice
        // lobby loads. The lobby has to be reached without its answer, and the practice gear must
        // win once the line is released.
        game.Line.Hold("SetPlayerRoleAndLoadout");
        player.SetEquippedGear(Assets.Get<Gear>("gear/CairnShell"), player.InventoryItemInstances!.First(owned => owned.Item!.Name == "CairnShell"), null)
            .Forget();
        LobbyPVC.OpenFor(ESpecializedLobbyState.NormalFTUE).Forget();
        game.PlayUntil(() => ActiveRunController.Instance.IsInLobby, 30);

        game.Line.Release();
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);

        Assert.Equal("Gale Cleats", player.EquippedGear!.DisplayName);
        Assert.Equal(player.EquippedGearItem!.InstanceId, game.Host.Run(player.GetEquippedGear()).GearItemInstanceId);
    }

    [Fact]
    public void A_new_player_is_led_through_every_screen_by_frames_that_sit_on_their_controls()
    {
        OpenFirstLobby();
        Follow("FirstRun");
        Follow("BattleBasics");
        game.WaitFor("You did it", 400);
        game.Press("Continue");
        Follow("RunEnd");
        game.Press("Next", until: "Not now");
        game.Press("Not now", until: "Run to move");
        game.PlayOn();
        Follow("HomeTour");
        Follow("PickMission");
        game.Press("Back");
        Follow("HedgerowTour");

        game.Press("Kit", until: "Details");
        game.Press("Details");
        Follow("GearTour");
        game.Press("Back", until: "Items");

        game.CompleteQuestTasks();
        game.Press("QuestsTab", until: "Under way");
        // The quest tour must not come up yet: it is followed only after the rewards have been
        // claimed and the quest has been left.
        Assert.Null(Tutorials.CurrentActive);
        game.Press("First Light (1/2)", until: "Finish a mission");
        foreach (var reward in new[] { "Finish a mission", "Run 2 km", "Claim reward" })
        {
            game.Press(reward, until: "Next");
            game.ClaimPages();
        }

        game.Press("Back");
        Follow("QuestTour");

        // The expected names come from the folder, not from a fixed list. A new tutorial with a
        // highlighted control makes this test fail until the walk-through follows it, and so does
        // a tutorial that is followed twice or that highlights nothing.
        var framing = Directory.GetFiles(Path.Combine(RepositoryContent.Folder, "tutorials")).Select(file => Get(Path.GetFileNameWithoutExtension(file)))
            .Where(tutorial => tutorial.States.Any(state => state.ShouldHighlightObject));
        Assert.Equal(framing.Select(tutorial => tutorial.Name).Order(), shown.Order());
        // After the restart the completions have to be loaded again, so the check doesn't rest on
        // what the controller still had in memory.
        game.Restart();
        game.WaitFor("Find run");
        Assert.All(shown, name => Assert.True(Tutorials.IsCompleted(Get(name)), name));
    }

    [Fact]
    public void The_first_run_starts_also_when_the_tutorial_of_its_lobby_is_cut_short()
    {
        OpenFirstLobby();
        // The tutorial must be on screen first, or ForceEnd would have nothing to cut short.
        game.WaitFor(Get("FirstRun").States[0].Message);
        Tutorials.ForceEnd();
        game.WaitFor(Get("BattleBasics").States[0].Message);
    }

    [Fact]
    public void The_summary_of_a_repeated_first_run_has_a_tutorial_of_its_own()
    {
        game.Enter();
        game.SkipFirstRun();
        // Makes the tutorial due again, whatever skipping the first run has marked as completed.
        Tutorials.MarkAsUncomplete(Get("RunEndAgain"));
        game.Host.Phone.Speed = 10;
        game.Press("Find run", until: "Tutorials");
        game.Press("Tutorials");
        game.Press("First Light");
        game.WaitFor("You did it", 600);
        game.Press("Continue");
        Follow("RunEndAgain");
        Assert.True(Tutorials.IsCompleted(Get("RunEndAgain")));
    }

    [Fact]
    public void A_restart_ends_the_tutorial_on_screen()
    {
        game.Enter();
        game.SkipFirstRun();
        Tutorials.MarkAsUncomplete(Get("PickMission"));
        game.Press("Find run", until: Get("PickMission").States[0].Message);
        game.Restart();
        game.WaitFor("Find run");
        // An empty stack matters as much as no active tutorial, since one that is left there could
        // still come up after the restart.
        Assert.Equal((null, 0), (Tutorials.CurrentActive, Tutorials.TutorialStack!.Count));
    }

    /// <summary>During a restart the completed tutorials are not loaded, so every player looks like a new one.</summary>
    [Fact]
    public void A_lobby_that_opens_during_a_restart_starts_no_first_run_and_does_not_block_a_later_one()
    {
        game.Enter();
        game.SkipFirstRun();
        Assets.Store.WorkPerFrame = TimeSpan.MaxValue; // the lobby must load before the old scene is gone
        BootstrapperController.Instance.Restart();
        // The lobby is opened only once this is null. Earlier, the loaded list would still show
        // that the player isn't new, and the test would prove nothing.
        game.Host.StepUntil(() => PlayerCustomDataController.Instance.CompletedTutorials == null);
        LobbyPVC.OpenFor(ESpecializedLobbyState.FTUEPaceTesting).Forget();
        // Stops at whichever comes first, a tutorial that starts wrongly or the end of the old
        // world, so a mistake shows in the next assertion.
        game.Host.StepUntil(() => Tutorials.CurrentActive != null || !ServedGame.IsInWorld);
        Assert.Null(Tutorials.CurrentActive);
        game.WaitFor("Find run");
        Assert.Null(ActiveRunController.Instance.CurrentRun);

        // The lobby that came to nothing must leave no trace that keeps this one from reaching its
        // run.
        LobbyPVC.OpenFor(ESpecializedLobbyState.NormalFTUE).Forget();
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 30);
    }

    private static Tutorial Get(string name) => Assets.Get<Tutorial>($"tutorials/{name}");

    /// <summary>
    /// Takes the smallest and largest X and Y of the four world corners separately, so their order
    /// doesn't matter. Corners (0, 0), (0, 2), (3, 2) and (3, 0) give (0, 0) and (3, 2).
    /// </summary>
    private static (Vector2 Min, Vector2 Max) BoxOf(RectTransform rect)
    {
        var corners = new Vector2[4];
        rect.GetWorldCorners(corners);
        return (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
    }

    /// <summary>Starts a practice run, which replaces the gear for its time.</summary>
    private void PractiseWithCairnShell()
    {
        game.Enter();
        game.SkipFirstRun();
        game.Give("gear/CairnShell", 1);
        game.Press("Kit", until: "Details");
        // The own gear differs from the practice's Gale Cleats, so the tests can tell which of the
        // two is worn.
        game.Choose("Cairn Shell");
        game.Press("Equip");
        game.Press("Run", until: "Find run");
        game.Press("Find run", until: "Tutorials");
        game.Press("Tutorials");
        game.Press("First Light");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
    }

    /// <summary>
    /// Presses through a new player's screens instead of calling SkipFirstRun, so the tutorials of
    /// the first run are still to come.
    /// </summary>
    private void OpenFirstLobby()
    {
        game.Enter();
        game.WaitFor("Go on");
        game.Host.Phone.Speed = 10;
        game.Press("Skip");
        game.Press("Skip it", until: "Set pace");
        game.Press("Set pace", until: "Follow my run");
        game.Press("Follow my run", until: "I'm ready");
        game.Press("I'm ready");
    }

    /// <summary>Goes through a tutorial as it asks, and resizes the window in every state.</summary>
    private void Follow(string name)
    {
        var states = Get(name).States;
        foreach (var (index, state) in states.Index())
        {
            game.WaitFor(state.Message);
            // States 0, 2 and so on are seen 739 and then 540 wide, states 1, 3 and so on 540 and
            // then 405 wide. State 1 is thus measured first at the size that state 0 has left
            // behind, then after a change.
            foreach (var (width, height) in index % 2 == 0 ? [(739, 1600), (540, 1170)] : new[] { (540, 1170), (405, 877) })
            {
                game.Host.Resize(width, height);
                // The overlay gets a step to follow the new size before it is measured; the zero
                // keeps game time from passing.
                game.Host.Step(0);
                if (state.ShouldHighlightObject)
                    AssertFramed(state);
            }

            // A state of neither kind gets no press. It has to go on by itself, as the loop then
            // waits for the next state's message.
            if (state.ProgressionMethod == Tutorial.State.Progression.ClickAnywhere)
                game.Press(Hint);
            else if (state.WaitsForControl)
                game.Press(state.HightlightObject!);
        }

        // Needs at least one state. Waiting for the last message to go keeps the next step from
        // pressing controls under a tutorial that is still open.
        game.PlayUntil(() => !game.Sees(states[^1].Message), 10);
        shown.Add(name);
    }

    private static void AssertFramed(Tutorial.State state)
    {
        // The search starts at the top panel of the main stack, so a control on any other panel
        // counts as missing.
        var target = PVCHelper.Instance.MainStack.Cached!.CurrentTopPanel!.View!.Transform.Find(state.HightlightObject!);
        Assert.True(target is { SceneObject.ActiveInHierarchy: true } && Overlay.Top.SceneObject.ActiveSelf, state.HightlightObject);
        var (min, max) = BoxOf(target);
        // The pieces must meet at two opposite corners of the padded control. A control from (100,
        // 200) to (300, 260) with a padding of 10 has its corners at (90, 190) and (310, 270). The
        // bottom piece's upper left, the left piece's lower right and the bottom right corner
        // piece's upper right must then all lie at (90, 190); the other three meet at (310, 270)
        // in the same way.
        var (top, bottom, left, right) = (BoxOf(Overlay.Top), BoxOf(Overlay.Bottom), BoxOf(Overlay.Left), BoxOf(Overlay.Right));
        (min, max) = (min - new Vector2(state.Padding), max + new Vector2(state.Padding));
        (Vector2 Corner, Vector2 Piece)[] joints =
        [
            (min, bottom.Max with { X = bottom.Min.X }), (min, left.Min with { X = left.Max.X }), (min, BoxOf(Overlay.BottomRightCorner).Max),
            (max, top.Min with { X = top.Max.X }), (max, right.Max with { X = right.Min.X }), (max, BoxOf(Overlay.TopRightCorner).Min),
        ];
        // Gaps and overlaps both count as distance, and up to one unit is tolerated at a joint.
        Assert.All(joints, joint => Assert.InRange(Vector2.Distance(joint.Corner, joint.Piece), 0, 1));

        // Single also fails when no text box, or more than one, has the state's location.
        var box = BoxOf(Overlay.Textboxes.Single(box => box.Location == state.MessageLocation).Root);
        // The message must lie wholly above or below the padded control; standing beside it is not
        // enough. For a control from 190 to 270, a box that begins at 270 passes and one that
        // begins at 265 fails.
        Assert.True(box.Min.Y >= max.Y || box.Max.Y <= min.Y, $"The message covers {state.HightlightObject}.");
    }
}

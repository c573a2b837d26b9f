/*
 * Plays the lobby screen from opening to run start, match or party and back, inside a game host
 * that the test steps by hand. Each test opens the panel through Open, then feeds it clicks,
 * prepared backend answers or messages handed to RunGame.Receive, and waits with See until the
 * expected texts are on screen. The controllers are reached through static Instance properties, so
 * party, worn gear and current run are state that a whole test shares. Backend answers have to be
 * registered before the step that asks for them.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using LobbyKind = Trailvex.Client.Missions.MissionAreasListHandler.ESpecializedLobbyState;

namespace Trailvex.Client.Tests;

/// <summary>
/// The constructor leaves a player who knows the first run, is at level 4 and has one mission area
/// on offer. Tests that need a newcomer undo part of this themselves.
/// </summary>
public sealed class LobbyTests : IDisposable
{
    private readonly RunGame game = new();

    public LobbyTests()
    {
        game.OpenWorld();
        RunGame.Learn("FirstRun");
        game.Backend.Answer("SetPlayerRoleAndLoadout", "");
        PlayerController.Instance.CachedLocalPlayerProfileResponse!.PlayerLevel = 4;
        // Registering the answer changes nothing in the client yet; the call to
        // ListCurrentMissionAreas below fetches it. The refresh time lies nine hours ahead, so the
        // area doesn't run out during a test.
        game.Backend.Answer(
            "ListCurrentMissionAreas",
            new MissionAreaSchedule { CurrentMissionAreas = [new() { MissionAreaId = OldWeirLoop, NextRefreshTimeUtc = Time.UtcNow.AddHours(9) }] });
        game.Host.Run(MissionAreasController.Instance.ListCurrentMissionAreas());
        // The name under which tests expect to see the local player. It comes from the login and
        // not from the party data, where Member uses the id as the name.
        AuthenticationManagementController.Login!.InfoResultPayload = new() { PlayerProfile = new() { DisplayName = "Ada" } };
    }

    /// <summary>
    /// Looked up in the assets, so the schedule and the parties refer to the same area without
    /// repeating its id.
    /// </summary>
    private static string OldWeirLoop => Assets.Get<MissionArea>("areas/OldWeirLoop").Id;

    private static Gear? Worn => PlayerController.Instance.EquippedGear;

    /// <summary>
    /// Closing the connection is a task that needs the host to run it, so it has to come before the
    /// game is disposed.
    /// </summary>
    public void Dispose()
    {
        game.Host.Run(DownstreamController.Instance.Dispose());
        game.Dispose();
    }

    /// <summary>
    /// The three kinds stand for no request and two requests for another scripted lobby. In each
    /// case the unfinished tutorial wins and First Light opens.
    /// </summary>
    [Theory]
    [InlineData(LobbyKind.None)]
    [InlineData(LobbyKind.FTUEPaceCalibration)]
    [InlineData(LobbyKind.FTUEPaceTesting)]
    public void A_new_player_runs_First_Light_whatever_he_asks_for(LobbyKind asked)
    {
        game.Host.Run(MatchmakingController.Instance.LoadContent());
        // The constructor has marked this tutorial as learned. Without taking that back, the lobby
        // would follow the kind that was asked for.
        TutorialController.Instance.MarkAsUncomplete(Assets.Get<Tutorial>("tutorials/FirstRun"));
        Open(asked);
        See("First Light", "A practice run of four minutes. You steer it with your pace alone.");
        game.Host.Step(1, 10);
        game.Host.ExpectPicture("screens/lobby-first-run");
        // The player is still alone during the explanations. Wren and Tobi come later, so their
        // names are looked for once the run is going.
        Assert.Single(game.Run.CurrentRun!.Players);

        game.Host.Click("Tap to go on");
        See("This is you, in your Gale Cleats. Wren and Tobi join you once the run begins.");
        game.Host.Click("Tap to go on");
        See("MISSION IN 00:05");
        game.PlayUntil(() => game.Run.IsRunning);
        game.Host.Step(1, 10);
        game.Host.Click("Team");
        See("Wren", "Tobi");

        // Even a first run that is broken off leads over Continue to the results.
        game.Run.EndRun(RunEndReason.Quit_Running);
        See("Continue");
        game.Host.Click("Continue");
        See("TRAINING MISSION", "Your first run is done. Here it is in numbers.");
    }

    [Fact]
    public void A_first_run_leads_from_the_lobby_into_the_battle_with_friends_and_the_right_shoes()
    {
        Wear("CairnShell");
        Open(LobbyKind.NormalFTUE);
        See("First Light", "MISSION IN 00:05");
        See("Ada", "Wren", "Tobi");
        // Opening this lobby has put the Gale Cleats on in place of the Cairn Shell, and has used
        // up the stored kind. A kind left in the DataStore would turn the next ordinary lobby into
        // a scripted one.
        Assert.Equal(("GaleCleats", LobbyKind.None), (Worn!.Name, DataStore.Get<LobbyKind>(DataPaths.specializedLobbyPath)));

        See("JOINING MISSION...");
        game.PlayUntil(() => game.Run.IsRunning);
        game.Run.EndRun(RunEndReason.Quit_Running);
        // The swap lasts for the run alone: ending it gives the player's own gear back.
        Assert.Equal("CairnShell", Worn!.Name);
    }

    /// <summary>
    /// Indoor mode is switched on in both cases, so the phone's permission alone decides. The label
    /// on screen and the run's speedometer have to agree; otherwise the player would be told of a
    /// mode that isn't measuring.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_run_goes_by_steps_only_if_they_may_be_counted(bool isAllowed)
    {
        PlayerCustomDataController.Instance.EnableIndoorMode = true;
        game.Host.Phone.Grant("android.permission.ACTIVITY_RECOGNITION", isAllowed);
        Open(LobbyKind.FTUEPaceTesting);
        See("MISSION IN 00:03");

        Assert.Equal(isAllowed, game.Host.Texts().Contains("INDOOR"));
        Assert.Equal(isAllowed, game.Run.CurrentRun!.Speedometer.GeneralConfig.IndoorMode);
    }

    [Fact]
    public void A_scripted_lobby_goes_on_while_the_player_looks_elsewhere()
    {
        Open(LobbyKind.FTUEPaceTesting);
        See("MISSION IN 00:03");
        // Kept to compare by reference at the end. A lobby that began afresh on return would show
        // the same texts but hold another run.
        var run = game.Run.CurrentRun;
        Push("JoinTeam");
        Assert.DoesNotContain("Mirela", game.Host.Texts());
        game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());

        // The countdown stood at 3 before the other panel was opened and is awaited at 2 after it,
        // with Mirela now present. The script has gone on from where it was instead of starting
        // over.
        See("Ada", "Mirela", "Tobi", "MISSION IN 00:02");
        game.Host.ExpectPicture("screens/lobby-pace-test");
        game.PlayUntil(() => game.Run.IsRunning);
        Assert.Same(run, game.Run.CurrentRun);
    }

    [Fact]
    public void Other_gear_can_be_fetched_before_the_run()
    {
        Open();
        game.Host.Click("Change");
        See("Kit", "Gear", "Items");
        game.Host.Click("Back");
        See("START");
    }

    /// <summary>
    /// A script waits between its steps, so it can outlive the lobby it belongs to. Here its run is
    /// ended at three seconds and a second lobby is entered. After the steps that follow, that
    /// second run must still be current and still waiting in the lobby, which it would not be if
    /// the old countdown had started it.
    /// </summary>
    [Fact]
    public void The_script_of_a_lobby_that_was_left_starts_nothing()
    {
        Open(LobbyKind.FTUEPaceTesting);
        See("MISSION IN 00:03");
        game.Run.EndRun(RunEndReason.Quit_Lobby);

        var next = game.EnterLobby();
        game.Host.Step(1, 10);

        Assert.Equal((next, true), (game.Run.CurrentRun, game.Run.IsInLobby));
    }

    [Fact]
    public void A_player_who_is_alone_finds_a_match_and_may_leave_it_again()
    {
        // The server greets the client with a lobby timer of 75 seconds, shown as 01:15, and
        // answers commands with an empty result.
        using var server = new FakeMatchServer(_ => new(null), new LobbyStatusDetail { LobbyTimer = TimeSpan.FromSeconds(75) });
        game.Backend.Answer("JoinMatch", server.Match);
        Open();
        See("INVITE", "START");
        game.Host.Step(frames: 4);
        game.Host.ExpectPicture("screens/lobby");
        // Taken before the search, to prove that cancelling brings back the very same screen.
        var before = TextsWithoutTip();

        game.Host.Click("START");
        game.Host.StepUntil(() => game.Run.IsInLobby && game.Host.Texts().Contains("Cancel"));
        // Time has passed while the connection was made, so the timer is sent again to have 01:15
        // on screen.
        RunGame.Receive(new LobbyStatusDetail { LobbyTimer = TimeSpan.FromSeconds(75) });
        See("MISSION IN 01:15", "SEARCHING...");
        RunGame.Receive(new PlayerJoinDetail { Player = RunGame.Player("Tobi") });
        See("Tobi");

        // Covering and uncovering the lobby makes it rebuild its buttons. It must remember that a
        // match is pending, or START would be offered a second time.
        Push("JoinTeam");
        game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        game.Host.Step(frames: 4);
        Assert.DoesNotContain("START", game.Host.Texts());

        game.Host.Click("Cancel");
        See("INVITE", "Exit");
        Assert.Equal(before, TextsWithoutTip());
        Assert.Equal(
            (null, RunEndReason.Quit_Lobby, ""),
            (game.Run.CurrentRun, game.Run.LastRunDetails!.RunEndReason, PlayerCustomDataController.Instance.LastMatchID));
    }

    [Fact]
    public void A_match_that_is_found_when_the_player_has_joined_friends_is_left_alone()
    {
        var search = new TaskCompletionSource();
        game.Backend.Answer("JoinMatch", new JoinMatchResponse { MatchId = "match", MultiplayerServer = new() { Ipv4Address = "127.0.0.1" } });
        Open();
        // From here on backend answers wait for the task. It is set after Open, so the lobby can
        // load first, and before the click, so the search hangs.
        game.Backend.Hold = search.Task;
        game.Host.Click("START");

        // The player enters a party while the search is still out. When SetResult lets the answer
        // through, the match has to be dropped: no run begins and the party stays.
        RunGame.Receive(Party(RunGame.PlayerId, "Tobi"));
        search.SetResult();

        See("READY");
        Assert.Equal((null, true), (game.Run.CurrentRun, PartyController.Instance.IsInParty));
    }

    [Fact]
    public void An_unreachable_match_server_shows_an_error_and_returns_home()
    {
        // The service does find a match, but the client can't connect to the address it names. The
        // failure therefore comes after the match id has been stored.
        game.Backend.Answer("JoinMatch", new JoinMatchResponse
        {
            MatchId = "match",
            RunType = ScheduledRunType.BATTLE,
            MultiplayerServer = new() { Ipv4Address = "127.0.0.1", Ports = [new() { Number = 1 }] },
        });
        Open();

        game.Host.Click("START");

        game.Host.StepUntil(() => game.Host.Texts().Contains("Unable to start run."));
        game.PlayUntil(() => SceneObject.FindAny<FindRunScreenPVC>(includeInactive: true)!.IsVisible);
        // Calls of another type, and updates without this key, become null here and are dropped by
        // OfType. What remains is each value written to LastMatchID, in order.
        var matches = game.Backend.Calls.Select(call => (call.Request as UpdateUserDataRequest)?.Data?.GetValueOrDefault("LastMatchID"));
        Assert.Equal(["match", ""], matches.OfType<string>()); // by which the service withdraws a player whom it has let in all the same
        Assert.Equal(Worn!.GetGearFromLevel(1).Health, game.Run.StartingTeamHealth); // which the next lobby shows
    }

    [Fact]
    public void A_party_that_finds_no_match_can_try_again()
    {
        RunGame.Receive(Party(RunGame.PlayerId, "Tobi", "Halle"));
        Open();
        See("CODE: KRMTQF", "Tobi", "Halle", "READY", "Exit");
        game.Host.Step(frames: 4);
        game.Host.ExpectPicture("screens/lobby-party");

        // While the party is being matched its code is hidden, since nobody should join now. The
        // error further down ends the search, shows the server's own message and brings code and
        // button back.
        RunGame.Receive(new PartyMatchmakingStartedDetail());
        See("SEARCHING FOR MISSION...");
        Assert.DoesNotContain("CODE", game.Host.Texts());

        RunGame.Receive(
            new PartyMatchmakingUpdateDetail { Error = new() { Code = PlayFabErrorCode.MultiplayerServerUnavailable, Message = "No room on the road." } });
        See("No room on the road.", "CODE: KRMTQF", "READY");
    }

    /// <summary>
    /// The start of matchmaking is announced to the party, but its end never reaches a player who
    /// has left. If the lobby kept that state, the solo match would come without its Cancel button.
    /// </summary>
    [Fact]
    public void A_player_who_left_a_party_during_its_matchmaking_can_still_cancel_a_solo_match()
    {
        using var server = new FakeMatchServer(_ => new(null), new LobbyStatusDetail { LobbyTimer = TimeSpan.FromSeconds(75) });
        game.Backend.Answer("JoinMatch", server.Match);
        RunGame.Receive(Party(RunGame.PlayerId, "Tobi"));
        Open();
        See("READY");
        RunGame.Receive(new PartyMatchmakingStartedDetail());
        game.Host.Run(PartyController.Instance.LeaveParty());
        game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        Open();
        See("START");

        game.Host.Click("START");

        game.Host.StepUntil(() => game.Run.IsInLobby && game.Host.Texts().Contains("Cancel"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_ready_player_gets_into_the_partys_match_from_another_screen_or_offline(bool isOffline)
    {
        using var server = new FakeMatchServer(_ => new(null), new LobbyStatusDetail { LobbyTimer = TimeSpan.FromSeconds(75) });
        var party = Party(RunGame.PlayerId, "Tobi");
        // Party keeps the order of its ids, so index 0 is the local player. Member makes Tobi
        // ready by itself but not the player.
        party.Players[0].Ready = true;
        RunGame.Receive(party);
        Open();
        Push("JoinTeam");
        if (isOffline)
        {
            // Stands for a player who missed the two matchmaking messages: the next full party
            // state already carries the match. In the other case the messages arrive while
            // JoinTeam still covers the lobby, and nobody goes back to it.
            party.MatchInfo = server.Match;
            RunGame.Receive(party);
            game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        }
        else
        {
            RunGame.Receive(new PartyMatchmakingStartedDetail());
            RunGame.Receive(new PartyMatchmakingUpdateDetail { Result = server.Match });
        }

        game.Host.StepUntil(() => game.Run.IsInLobby && !PartyController.Instance.IsInParty);
    }

    [Fact]
    public void A_ready_player_who_has_looked_elsewhere_is_shown_as_ready_until_the_party_withdraws_it()
    {
        var party = Party(RunGame.PlayerId, "Tobi");
        party.Players[0].Ready = true;
        RunGame.Receive(party);
        Open();
        Push("JoinTeam");
        game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        See("TEAM GETTING READY...", "Cancel");
        // Whole lines are compared, so TEAM GETTING READY... doesn't count. The two are the player
        // and Tobi. Change is missing because gear is fixed while ready.
        Assert.Equal((2, false), (game.Host.Texts().Split('\n').Count(text => text == "READY"), game.Host.Texts().Contains("Change")));

        RunGame.Receive(new PartyPlayerLeaveDetail { Player = party.Players[1] });
        // IsReady is left out and so is false, which withdraws the ready state. With Tobi gone
        // too, the button reads START as for a solo player.
        RunGame.Receive(new PartyPlayerChangedReadyStatus { TitlePlayerId = RunGame.PlayerId });
        See("START", "Change", "Exit");
    }

    [Fact]
    public void A_tap_on_the_code_opens_the_party_screen()
    {
        RunGame.Receive(Party(RunGame.PlayerId, "Tobi", "Halle"));
        Open();
        See("CODE: KRMTQF");

        game.Host.Click("CODE: KRMTQF");

        game.Host.StepUntil(() => SceneObject.FindAny<PartyInviteInfoPVC>(includeInactive: true) is { IsVisible: true });
    }

    /// <summary>
    /// Bram is the third companion and takes the place that Tobi frees. When he goes as well the
    /// slot offers INVITE again. The last message names the local player, who stays on screen
    /// regardless.
    /// </summary>
    [Fact]
    public void A_freed_lobby_slot_shows_the_next_party_member()
    {
        RunGame.Receive(Party(RunGame.PlayerId, "Tobi", "Halle", "Bram"));
        Open();
        See("Tobi", "Halle");

        RunGame.Receive(new PartyPlayerLeaveDetail { Player = new() { TitleId = "Tobi" } });
        See("Bram", "Halle");
        RunGame.Receive(new PartyPlayerLeaveDetail { Player = new() { TitleId = "Bram" } });
        RunGame.Receive(new PartyPlayerLeaveDetail { Player = new() { TitleId = RunGame.PlayerId } });
        See("INVITE", "Halle", "Ada");
    }

    /// <summary>
    /// Leaves out the loading tip, which may differ between two looks at the same screen. The tip
    /// panel has to exist when this is called.
    /// </summary>
    private string[] TextsWithoutTip()
    {
        var tip = SceneObject.FindAny<LoadingScreenTipPanel>()!.tipTextReference!.Text;
        return [.. game.Host.Texts().Split('\n').Where(text => text != tip)];
    }

    private static PartyDetail Party(params string[] players) =>
        new() { PartyCode = "KRMTQF", MissionAreaId = OldWeirLoop, Players = [.. players.Select(Member)] };

    /// <summary>
    /// Tobi is the one member who is ready from the start, and the local player differs from the
    /// others in gear. Several tests count on both.
    /// </summary>
    private static PartyPlayerDetail Member(string id) => new()
    {
        TitleId = id,
        DisplayName = id,
        RoleId = Assets.Get<Role>("roles/Defender").Id,
        GearId = Assets.Get<Gear>(id == RunGame.PlayerId ? "gear/GaleCleats" : "gear/HushShell").Id,
        GearLevel = 1,
        Ready = id == "Tobi",
    };

    /// <summary>
    /// Takes an item instance id. In this inventory it equals the gear's asset name, as the check
    /// for CairnShell shows.
    /// </summary>
    private static void Wear(string gear) => PlayerController.Instance.EquippedGearItem = PlayerController.Instance.GetItemInstanceFromInstanceId(gear);

    /// <summary>
    /// The kind has to be stored before the panel is pushed, because the lobby reads it while
    /// opening. Calling this without a kind also overwrites one left from before.
    /// </summary>
    private void Open(LobbyKind kind = LobbyKind.None)
    {
        DataStore.Set(DataPaths.specializedLobbyPath, kind);
        Push("Lobby");
    }

    private void Push(string panel) => game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/" + panel)).AsFrameTask());

    /// <summary>
    /// The screen is read once per check, so the texts must be there at the same moment. They match
    /// as parts of the whole text: "Tobi" is also found inside a longer line.
    /// </summary>
    private void See(params string[] texts) => game.PlayUntil(() => texts.All(game.Host.Texts().Contains), 20);
}

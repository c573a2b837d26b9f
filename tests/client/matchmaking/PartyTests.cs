/*
 * Checks how the party controller starts a party, follows its server and reports back to it. A
 * start asks the backend for a code and an address, polls until the address is known, connects,
 * and is complete once the server has sent its PartyDetail. Some tests skip the network and hand
 * messages straight to the client through RunGame.Receive; others connect to the fake server and
 * inspect the commands it got. Party state lives in one static controller.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

public sealed class PartyTests : IDisposable
{
    private const string Code = "KRMTQF";

    private readonly RunGame game = new();
    /// <summary>
    /// Greets each client with a party of two. The local player comes first but isn't the leader,
    /// which the test of the mission area relies on.
    /// </summary>
    private readonly FakeMatchServer server = new(Answer, new PartyDetail { PartyCode = Code, Players = [Member(RunGame.PlayerId), Member("tobi")] });

    private static PartyController Party => PartyController.Instance;

    /// <summary>
    /// The connection is closed while both the server and the host that runs the task still exist.
    /// </summary>
    public void Dispose()
    {
        game.Host.Run(DownstreamController.Instance.Dispose());
        server.Dispose();
        game.Dispose();
    }

    [Fact]
    public void A_new_party_may_take_a_moment_until_it_has_a_server()
    {
        game.Backend.Answer("StartNewParty", new PartyDetailsResponse(Code, null, null));
        // The count includes the current call: polls 1 and 2 bring no address, poll 3 does.
        game.Backend.Answer<GetPartyDetailsRequest>(
            "GetPartyDetails",
            _ => new PartyDetailsResponse(Code, null, game.Backend.CountOf("GetPartyDetails") < 3 ? null : server.Address));

        game.Host.Run(Party.StartNewParty(null, default));

        Assert.Equal((3, true, Code, 2), (game.Backend.CountOf("GetPartyDetails"), Party.IsInParty, Party.PartyCode, Party.Players.Count));
    }

    [Fact]
    public void The_retry_of_an_abandoned_start_does_not_overtake_the_next_start()
    {
        // As the service does, each call replaces the unused party of the one before. The first two answers are lost.
        game.Backend.Answer<StartNewPartyRequest>("StartNewParty", _ => game.Backend.CountOf("StartNewParty") is > 2 and var call
            ? new PartyDetailsResponse($"CALL{call}", null, server.Address)
            : new PlayFabError { Error = PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError });
        using var abandoned = new CancellationTokenSource();
        // Begun and then cancelled without being awaited. Its request may already be on the way,
        // and that is the case under test.
        Party.StartNewParty(null, abandoned.Token).Forget();
        abandoned.Cancel();

        var party = game.Host.Run(Party.StartNewParty(null, default));

        // As each call replaces the party before it, only the code from the last call is still
        // good. With four calls that is CALL4. A late retry of the abandoned start would make a
        // fifth call and leave the player holding a dead code.
        Assert.Equal(("CALL4", 4), (party.PartyCode, game.Backend.CountOf("StartNewParty")));
    }

    /// <summary>
    /// The address never comes, so polling has to end by itself: after six tries the start fails
    /// and no party remains.
    /// </summary>
    [Fact]
    public void A_party_without_a_server_is_given_up()
    {
        game.Backend.Answer("StartNewParty", new PartyDetailsResponse(Code, null, null)).Answer("GetPartyDetails", new PartyDetailsResponse(Code, null, null));

        var refusal = Assert.Throws<RequestErrorException>(() => game.Host.Run(Party.StartNewParty(null, default)));

        Assert.Equal((PlayFabErrorCode.ServerFailedToStart, 6, false), (refusal.ErrorCode, game.Backend.CountOf("GetPartyDetails"), Party.IsInParty));
    }

    [Fact]
    public void Cancelling_the_start_of_a_party_closes_its_connection()
    {
        // Accepts the connection but sends no PartyDetail. The start thus hangs between being
        // connected and being in a party, and the cancellation hits exactly there.
        using var silent = new FakeMatchServer(Answer);
        game.Backend.Answer("StartNewParty", new PartyDetailsResponse(Code, null, silent.Address));
        using var leaving = new CancellationTokenSource();
        var start = Party.StartNewParty(null, leaving.Token);
        game.Host.StepUntil(() => DownstreamController.Instance.Health == ServerConnectionHealth.Healthy);

        leaving.Cancel();

        Assert.Throws<TaskCanceledException>(() => game.Host.Run(start));
        game.Host.Step();
        Assert.False(DownstreamController.Instance.IsConnectionMaintenanceActive);
    }

    [Fact]
    public void The_party_follows_the_messages_of_its_server()
    {
        // Comes before any PartyDetail, when there is no party to join, and is ignored.
        RunGame.Receive(new PartyPlayerJoinDetail { Player = Member("early") });
        RunGame.Receive(new PartyDetail { PartyCode = Code, Players = [Member(RunGame.PlayerId), Member("tobi")] });
        RunGame.Receive(new PartyPlayerJoinDetail { Player = Member("halle") });
        // Tobi is already a member, so this replaces his entry at index 1 and doesn't add a second
        // one. The message after it says that the local player left and is ignored too. Three
        // members remain, in their old order.
        RunGame.Receive(new PartyPlayerJoinDetail { Player = Member("tobi", isReady: true) });
        RunGame.Receive(new PartyPlayerLeaveDetail { Player = Member(RunGame.PlayerId) });
        Assert.Equal([RunGame.PlayerId, "tobi", "halle"], Party.Players.Select(player => player.TitleId));
        Assert.True(Party.Players[1].Ready);

        RunGame.Receive(new PartyPlayerChangedReadyStatus { TitlePlayerId = "halle", IsReady = true });
        // Halle moves from index 2 to index 1 here, which is why the checks below look there.
        RunGame.Receive(new PartyPlayerLeaveDetail { Player = Member("tobi") });
        RunGame.Receive(new PartyMissionAreaChanged { MissionAreaId = Assets.Get<MissionArea>("areas/NightPines").Id });
        RunGame.Receive(new BattlePlayerRoleAndLoadoutDetail { TitleId = "halle", GearId = Assets.Get<Gear>("gear/TideBell").Id, GearLevel = 4 });
        Assert.Equal((2, true, "TideBell", 4), (Party.Players.Count, Party.Players[1].Ready, Party.Players[1].Gear!.Name, Party.Players[1].GearLevel));
        Assert.Equal("NightPines", Party.MissionArea!.Name);
    }

    /// <summary>
    /// The upgrade itself goes to the backend, which the party server doesn't see. The client has
    /// to send its loadout to that server as well, though the instance id is unchanged. The command
    /// travels over a real connection, hence the wait before counting.
    /// </summary>
    [Fact]
    public void The_party_is_told_when_the_worn_gear_is_upgraded()
    {
        game.Host.Run(DownstreamController.Instance.ConnectToMatch(server.Address, Code, default));
        game.Host.StepUntil(() => Party.IsInParty);
        var worn = PlayerController.Instance.EquippedGearItem!;
        game.Backend.Answer("UpgradeGear", new UpgradeGearResponse { GearItemInstanceId = worn.InstanceId, NewLevel = 2 });

        game.Host.Run(PlayerController.Instance.UpgradeGear(worn));

        game.Host.StepUntil(() => server.Received<SetPlayerRoleAndLoadoutRequest>().Length > 0);
        Assert.Equal(worn.InstanceId, server.Received<SetPlayerRoleAndLoadoutRequest>().Single().GearItemInstanceId);
    }

    [Fact]
    public void The_player_is_ready_when_the_server_agrees()
    {
        game.Host.Run(DownstreamController.Instance.ConnectToMatch(server.Address, Code, default));
        game.Host.StepUntil(() => Party.IsInParty);

        // The result is the new state after the server's answer, so two calls give true and then
        // false.
        Assert.True(game.Host.Run(Party.ToggleReadyStatus()));
        Assert.False(game.Host.Run(Party.ToggleReadyStatus()));
        Assert.Equal([true, false], server.Received<SetReadyStatus>().Select(command => command.Ready));

        // The player is not the party leader.
        Assert.False(game.Host.Run(Party.SetPartyMissionArea(null)));
        Assert.Empty(server.Received<SetPartyMissionAreaIdRequest>());
    }

    /// <summary>
    /// The fake returns null for SetReadyStatus, so no answer comes. The party state already says
    /// ready, though, and this decides the result, not the missing answer.
    /// </summary>
    [Fact]
    public void A_player_whom_the_server_has_made_ready_stays_so_when_the_answer_is_lost()
    {
        var party = new PartyDetail { PartyCode = Code, Players = [Member(RunGame.PlayerId, isReady: true)] };
        using var forgetful = new FakeMatchServer(command => command is SetReadyStatus ? null : Answer(command), party);
        game.Host.Run(DownstreamController.Instance.ConnectToMatch(forgetful.Address, Code, default));
        game.Host.StepUntil(() => Party.IsInParty);

        Assert.True(game.Host.Run(Party.SetReadyStatus(true)));
    }

    /// <summary>
    /// A failed request must not be kept as an empty list: the next call asks the service even with
    /// refresh set to false. The call after that still yields one invitation, and the stored count
    /// is 1, not 2.
    /// </summary>
    [Fact]
    public void Invitations_are_asked_for_again_after_a_failure()
    {
        game.Backend.Refuse("ListMissionInvitesFromFriends", PlayFabErrorCode.ServiceUnavailable);
        Assert.Throws<RequestErrorException>(() => game.Host.Run(Party.ListMissionInvitesFromFriends(refresh: true)));

        game.Backend.Answer("ListMissionInvitesFromFriends", new ListMissionInvitesResponse([new("tobi", "Tobi", Code, (string?)null)]));
        Assert.Single(game.Host.Run(Party.ListMissionInvitesFromFriends(refresh: false)));
        Assert.Single(game.Host.Run(Party.ListMissionInvitesFromFriends(refresh: false)));
        Assert.Equal(1, DataStore.Get<int>(DataPaths.MissionInviteCount));

        Party.RemoveInvite(Code);
        Assert.Equal(0, DataStore.Get<int>(DataPaths.MissionInviteCount));
    }

    private static PartyPlayerDetail Member(string id, bool isReady = false) => new() { TitleId = id, DisplayName = id, Ready = isReady };

    /// <summary>
    /// Static, like Member, because the field initializer of the server uses it and can't refer to
    /// instance members.
    /// </summary>
    private static ServerCommandResult Answer(BaseServerCommand command) => new ServerCommandResult<SuccessVoid> { Result = SuccessVoid.Instance };
}

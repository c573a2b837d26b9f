/*
 * Plays parties through against a running service, with time moved by the Pass helpers or the
 * clock. NewParty starts a party with a player call and lets the members enter by code, leader
 * first; the tests then send commands on one connection and check the records that arrive on
 * others. Disposing a Member only drops its connection, and the service takes the player out
 * later, so tests wait for IsMember to turn false or for a leave record before they rely on it. A
 * refused entry still yields a Member, whose connection then closes with the reason.
 */
namespace Trailvex.Server.Tests;

public sealed class PartyTests(ServiceTest.Shared shared) : RoomTest(shared)
{
    [Fact]
    public async Task Three_who_are_ready_get_a_match_together()
    {
        var (code, members) = await NewParty(3);
        using (var fourth = await Enter(await Service.NewPlayer(), code))
            Assert.IsType<MatchAtMaxCapacityException>(AuthorizationException.FromCloseReason(await fourth.Connection.Closed()));

        // Two of three are ready, and the explicit false from members[1] must not count as the
        // missing answer; only the later true starts the match.
        foreach (var member in new[] { members[2], members[0] })
            await member.SetReady();
        await members[1].SetReady(false);
        Assert.DoesNotContain(members[0].Connection.Received, record => record is PartyMatchmakingStartedDetail);
        await members[1].SetReady();

        var match = (await members[0].Connection.Get<PartyMatchmakingUpdateDetail>()).Result!;
        foreach (var member in members)
        {
            Assert.Single(member.Connection.Received.OfType<PartyMatchmakingStartedDetail>());
            Assert.Equal(match.MatchId, (await member.Connection.Get<PartyMatchmakingUpdateDetail>()).Result!.MatchId);
            // Once the match is found, the ready status can no longer be changed.
            Assert.Equal(PlayFabErrorCode.PartyConflict, await member.Connection.CodeOf(new SetReadyStatus()));
        }
        // A stranger who joins the same area alone gets a different match, so the party's match is
        // not filled from outside.
        Assert.NotEqual(match.MatchId, (await Join(await Service.NewPlayer(), match.MissionAreaId)).MatchId);
        members[2].Dispose();
        await Pass(6, members[0].Connection);
        // One member is away by now, yet the newcomer hears that the match is closed, not that the
        // party is full, as the fourth player did.
        using (var late = await Enter(await Service.NewPlayer(), code))
            Assert.IsType<MatchClosedToNewPlayersException>(AuthorizationException.FromCloseReason(await late.Connection.Closed()));
        using (var returned = await Enter(members[2].Player, code))
            Assert.Equal(match.MatchId, (await returned.Connection.Get<PartyDetail>()).MatchInfo!.MatchId);

        // Open takes a match id here in place of the party code. This connection stays open until
        // the test ends, while the party itself empties.
        using var running = await TestConnection.Open(Service, members[1].Player, match.MatchId!);
        Assert.IsType<PlayerListDetail>(await running.Get<BaseJsonObject>());
        // members[2] was disposed earlier, so its connection must put up with a second Dispose.
        members.ForEach(member => member.Dispose());

        await PassUntil(() => !members.Exists(member => Service.World.Parties.IsMember(member.Player.Id)));
        using var last = await Enter(members[2].Player, code); // was offline while the others went on to the match
        Assert.Equal(match.MatchId, (await last.Connection.Get<PartyDetail>()).MatchInfo!.MatchId);
    }

    [Fact]
    public async Task The_next_member_leads_when_the_leader_is_gone_for_good()
    {
        var (code, members) = await NewParty(2);
        var (leader, next) = (members[0], members[1]);
        // NewParty has already waited for a PartyDetail on this connection, and the check below
        // wants none in Received, so what came before must not count.
        next.Connection.Forget();

        leader.Dispose();
        await Pass(4, next.Connection);
        // With 4 before the return and 6 after it, a leave still pending from the first disconnect
        // would have 10 in all to show itself.
        using var returned = await Enter(leader.Player, code);
        await Pass(6, next.Connection);
        Assert.DoesNotContain(next.Connection.Received, record => record is PartyPlayerLeaveDetail or PartyPlayerJoinDetail or PartyDetail);

        returned.Dispose();
        await Pass(TimeSpan.FromMinutes(10), () => next.Connection.Received.Exists(record => record is PartyPlayerLeaveDetail), next.Connection);
        Assert.Equal(leader.Player.Id, (await next.Connection.Get<PartyPlayerLeaveDetail>()).Player!.TitleId);
        var party = await next.Connection.Get<PartyDetail>();
        // Single also fails if the old leader is still listed beside the new one.
        Assert.Equal((next.Player.Id, true), (Assert.Single(party.Players).TitleId, party.Players[0].Leader));

        next.Dispose();
        await PassUntil(() => !Service.World.Parties.IsMember(next.Player.Id));
        // The empty party is hidden at once, from its last member's query and from a stranger's
        // entry alike, but that member can still enter and leads again.
        Assert.Equal(PlayFabErrorCode.PartyNotFound, await next.Player.CodeOf("GetPartyDetails", new GetPartyDetailsRequest { PartyCode = code }));
        using (var stranger = await Enter(await Service.NewPlayer(), code))
            Assert.IsType<InvalidMatchException>(AuthorizationException.FromCloseReason(await stranger.Connection.Closed()));
        using (var back = await Enter(next.Player, code)) // the connection was only lost
            Assert.True(Assert.Single((await back.Connection.Get<PartyDetail>()).Players).Leader);

        await PassUntil(() => !Service.World.Parties.IsMember(next.Player.Id));
        // The way back does not stay open: after this further wait even the last member is refused
        // like a stranger.
        await Pass(60);
        using var late = await Enter(next.Player, code);
        Assert.IsType<InvalidMatchException>(AuthorizationException.FromCloseReason(await late.Connection.Closed()));
    }

    [Fact]
    public async Task A_party_stays_open_for_as_long_as_somebody_is_in_it()
    {
        var (_, members) = await NewParty(1);
        using var ada = members[0];

        Clock.Advance(TimeSpan.FromHours(5));

        // Any command would show that the party still answers; false is used because a lone member
        // who is ready starts a match.
        await ada.SetReady(false);
    }

    [Fact]
    public async Task The_last_member_is_not_sent_off_alone_by_the_others_leaving()
    {
        var (_, members) = await NewParty(2);
        var ada = members[0];
        await ada.SetReady();

        members[1].Dispose();
        await Pass(TimeSpan.FromMinutes(10), () => ada.Connection.Received.Exists(record => record is PartyPlayerLeaveDetail), ada.Connection);

        // The filter skips the record of ada becoming ready. The service took her status back when
        // the other left, and only after that record does the missing start below prove anything.
        Assert.Equal(ada.Player.Id, (await ada.Connection.Get<PartyPlayerChangedReadyStatus>(status => !status.IsReady)).TitlePlayerId);
        Assert.DoesNotContain(ada.Connection.Received, record => record is PartyMatchmakingStartedDetail);
        // Being alone is no obstacle in itself: when she chooses to be ready again, matchmaking
        // goes ahead.
        await ada.SetReady();
        await ada.Connection.Get<PartyMatchmakingUpdateDetail>();
        ada.Dispose();
    }

    [Fact]
    public async Task Only_the_leader_chooses_an_area_that_is_open_to_them()
    {
        var (code, members) = await NewParty(2);
        // Splits the areas on show by whether level 1 is enough. Last() on open[true] throws if
        // the schedule offers none, so the test needs at least one such area.
        var open = Service.World.Missions.Current().CurrentMissionAreas!.Select(entry => entry.MissionArea!).ToLookup(area => area.RequiredPlayerLevel <= 1);
        var closed = Service.World.Content.All<MissionArea>().First(area => area.RequiredPlayerLevel > 1);
        // Ready before the choice, so that the change of area has a status to reset.
        await members[1].SetReady();

        // Three refusals with different codes: not the leader, an area above the leader's level,
        // and a party code that is not this party's. None may change the area.
        Assert.Equal(PlayFabErrorCode.PartyUnauthorized, await members[1].Connection.CodeOf(Choose(open[true].Last())));
        Assert.Equal(PlayFabErrorCode.EntityNotAllowed, await members[0].Connection.CodeOf(Choose(closed)));
        Assert.Equal(PlayFabErrorCode.InvalidParams, await members[0].Connection.CodeOf(Choose(open[true].Last(), "QQQQQQ")));
        await members[0].Connection.Command<SuccessVoid>(Choose(open[true].Last()));

        Assert.Equal(open[true].Last().Id, (await members[1].Connection.Get<PartyMissionAreaChanged>()).MissionAreaId);
        // A new area withdraws the consent given for the old one, and the leader is told so.
        Assert.Equal(members[1].Player.Id, (await members[0].Connection.Get<PartyPlayerChangedReadyStatus>(status => !status.IsReady)).TitlePlayerId);
        members.ForEach(member => member.Dispose());

        SetPartyMissionAreaIdRequest Choose(MissionArea area, string? otherCode = null) => new() { PartyCode = otherCode ?? code, MissionAreaId = area.Id };
    }

    [Fact]
    public async Task Friends_are_invited_until_the_party_ends_or_changes_its_mind()
    {
        var (code, members) = await NewParty(2);
        var (ada, ben) = (members[0], await Service.NewPlayer());
        // ben is not a friend yet; the same command succeeds once the request below is sent and
        // accepted.
        Assert.Equal(PlayFabErrorCode.PartyUnauthorized, await ada.Connection.CodeOf(new InviteFriendToMissionCommand(ben.Id)));
        await ada.Player.Call<PlayerRelationshipResponse>("SendFriendshipRequest", new PlayerRelationshipRequest { TargetTitlePlayerId = ben.Id });
        await ben.Call<PlayerRelationshipResponse>("AcceptFriendshipRequest", new PlayerRelationshipRequest { TargetTitlePlayerId = ada.Player.Id });

        await PushTests.Register(ben, "ben's phone");
        await ada.Connection.Command<SuccessVoid>(new InviteFriendToMissionCommand(ben.Id));
        var push = BaseJsonObject.FromJson<PushMessage>(await (await PushTests.Fetch(Service.Address, "ben's phone")).Content.ReadAsStringAsync())!;
        Assert.Equal((code, "TeamJoin"), (push.Data["partyCode"], Service.World.Content.Get<DeepLink>(push.Data["linkId"])?.Name));
        // Inviting twice leaves one invitation, and an uninvite from members[1] succeeds without
        // removing the one ada sent.
        await ada.Connection.Command<SuccessVoid>(new InviteFriendToMissionCommand(ben.Id));
        await members[1].Connection.Command<SuccessVoid>(new UninviteFriendToMissionCommand(ben.Id));
        Assert.Equal([code], await Invitations());
        await ada.Connection.Command<SuccessVoid>(new UninviteFriendToMissionCommand(ben.Id));
        Assert.Empty(await Invitations());

        await ada.Connection.Command<SuccessVoid>(new InviteFriendToMissionCommand(ben.Id));
        // Entering the party uses the invitation up.
        using (await Enter(ben, code))
            Assert.Empty(await Invitations());
        await ada.Connection.Command<SuccessVoid>(new InviteFriendToMissionCommand(ben.Id));
        members.ForEach(member => member.Dispose());
        // ben has been in the party too, so the wait includes him; the invitation goes when the
        // party has ended.
        await PassUntil(() => !members.Select(member => member.Player).Append(ben).Any(player => Service.World.Parties.IsMember(player.Id)));
        Assert.Empty(await Invitations());

        async Task<IEnumerable<string?>> Invitations() =>
            (await ben.Call<ListMissionInvitesResponse>("ListMissionInvitesFromFriends", new ListMissionInvitesRequest())).Invitations!.Select(invitation =>
                invitation.PartyCode);
    }

    [Fact]
    public async Task Guessing_party_codes_is_rate_limited()
    {
        var (code, members) = await NewParty(1);
        var eve = await Service.NewPlayer();
        // Shows that the code is valid, so the later refusals come from the limit and not from the
        // code.
        Assert.Equal(PlayFabErrorCode.Success, await Look(code));

        // Twenty wrong guesses, QQQQQA to QQQQQU without O. After them the right code gets the
        // same answer as a wrong one, in the query and on a connection, until ten minutes have
        // passed.
        foreach (var letter in "ABCDEFGHIJKLMNPQRSTU")
            Assert.Equal(PlayFabErrorCode.PartyNotFound, await Look("QQQQQ" + letter));

        Assert.Equal(PlayFabErrorCode.PartyNotFound, await Look(code));
        using (var connection = await TestConnection.Open(Service, eve, code))
            Assert.IsType<InvalidMatchException>(AuthorizationException.FromCloseReason(await connection.Closed()));
        Clock.Advance(TimeSpan.FromMinutes(10));
        Assert.Equal(PlayFabErrorCode.Success, await Look(code));
        members[0].Dispose();

        Task<PlayFabErrorCode> Look(string code) => eve.CodeOf("GetPartyDetails", new GetPartyDetailsRequest { PartyCode = code });
    }

    /// <summary>
    /// Players enter one after another, so members[0] is the leader and the list keeps the order of
    /// entry. The caller has to dispose the members.
    /// </summary>
    private async Task<(string Code, List<Member> Members)> NewParty(int size)
    {
        var leader = await Service.NewPlayer();
        var code = (await leader.Call<PartyDetailsResponse>("StartNewParty", new StartNewPartyRequest())).PartyCode!;
        var members = new List<Member> { await Enter(leader, code) };
        while (members.Count < size)
            members.Add(await Enter(await Service.NewPlayer(), code));
        // Waits until the service has let each member in, so that tests do not start with an entry
        // still under way.
        foreach (var member in members)
            await member.Connection.Get<PartyDetail>();
        return (code, members);
    }

    private async Task<Member> Enter(TestPlayer player, string code) => new(player, await TestConnection.Open(Service, player, code));

    private sealed record Member(TestPlayer Player, TestConnection Connection) : IDisposable
    {
        public Task SetReady(bool isReady = true) => Connection.Command<SuccessVoid>(new SetReadyStatus { Ready = isReady });

        public void Dispose() => Connection.Dispose();
    }
}

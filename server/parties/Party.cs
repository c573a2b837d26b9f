/*
 * Takes a small group of players from gathering to a shared match. Players come in through Admit
 * and Welcome, send commands that Run carries out, and are taken out by OnLeft. When all members
 * are ready, FindMatch has the matchmaker place them together and sends each a join response,
 * which is kept in found for those who reconnect. While isMatching is set, readiness and area
 * can't change. A party that empties waits for its former members until Step ends it.
 */
using System.Net;
using log4net;

namespace Trailvex.Server;

/// <summary>Friends who gather to run together. The longest-standing member leads.</summary>
internal sealed class Party : Room<PartyMember>
{
    private const int MostMembers = 3;
    private static readonly TimeSpan emptyFor = TimeSpan.FromSeconds(60);

    private static readonly ILog log = LogManager.GetLogger(nameof(Party));

    private readonly Action<Party> onOver;
    private readonly Dictionary<string, Invitation> invitations = [];
    /// <summary>
    /// Grows with each player who comes in and is not reduced when one leaves, so it can name
    /// everyone who may return to an emptied party.
    /// </summary>
    private readonly HashSet<string> entered = [];

    /// <summary>The join response of the found match, for each of its players.</summary>
    private readonly Dictionary<string, JoinMatchResponse> found = [];

    /// <summary>
    /// Stays set after a match is found; only a failed search clears it.
    /// </summary>
    private bool isMatching;

    /// <summary>Since when nobody has been in the party.</summary>
    private TimeSpan emptySince;

    /// <summary>The members who are present. Readable from any thread.</summary>
    private volatile string[] present = [];

    /// <summary>While nobody is in the party, its former members: they may only have lost the connection. Otherwise null.</summary>
    private volatile string[]? awaited;

    /// <summary>
    /// The founder is a member before connecting, so Leader has a value from the start and Admit
    /// finds the founder already known. Until somebody enters, emptySince is zero, so the waiting
    /// time counts from the start of the clock.
    /// </summary>
    public Party(ServerWorld world, string code, string leader, MissionArea area, Action<Party> onOver) : base(world)
    {
        (this.onOver, Code, Area, Founder) = (onOver, code, area, leader);
        Members.Add(new PartyMember(leader));
    }

    public string Code { get; }
    public string Founder { get; }
    public MissionArea Area { get; private set; }

    /// <summary>
    /// New members are added at the end, so when the leader leaves, the next in order takes over.
    /// Fails on an empty party.
    /// </summary>
    private PartyMember Leader => Members[0];

    public PartyDetailsResponse Describe(IPEndPoint reachedAt) => new(Code, Area.Id, Match.ServerAt(reachedAt, World.Options.PublicAddress));

    /// <summary>The latest invitation that the player has to this party.</summary>
    public Invitation? InvitationOf(string titlePlayerId) => awaited is null ? invitations.GetValueOrDefault(titlePlayerId) : null;

    /// <summary>
    /// The array is replaced as a whole and not changed in place, so a reader on another thread
    /// sees a complete list.
    /// </summary>
    public bool HasPresent(string titlePlayerId) => present.Contains(titlePlayerId);

    /// <summary>
    /// False for a new party that is still waiting for its founder, as awaited is set only when the
    /// last member leaves.
    /// </summary>
    public bool IsDeserted => awaited is not null;

    /// <summary>True for anybody, but in a deserted party only for those who may return.</summary>
    public bool IsOpenTo(string titlePlayerId) => awaited is not { } members || members.Contains(titlePlayerId);

    /// <summary>Ends the party if it is unused; true when it has ended.</summary>
    public bool EndIfUnused()
    {
        // A founder who never connected is still in Members, so counting members would keep an
        // unused party alive.
        if (Members.Exists(member => member.HasEntered))
            return false;
        onOver(this);
        return true;
    }

    public override void Dispose()
    {
        base.Dispose();
        CloseSockets();
    }

    /// <summary>Admits anyone who has the party code, until matchmaking starts. Later only somebody who has a place in the found match.</summary>
    protected override PartyMember Admit(Caller caller)
    {
        // Members who are already listed skip the checks below, so a full or matching party
        // doesn't shut them out.
        if (Members.Find(member => member.Id == caller.TitlePlayerId) is { } known)
            return known;
        // A player who left after the match was found still has an entry and may come back for the
        // join response.
        if (isMatching && !found.ContainsKey(caller.TitlePlayerId))
            throw new MatchClosedToNewPlayersException();
        if (Members.Count >= MostMembers)
            throw new MatchAtMaxCapacityException();
        var member = new PartyMember(caller.TitlePlayerId);
        Members.Add(member);
        return member;
    }

    protected override void Welcome(PartyMember member, bool returnsUnnoticed)
    {
        present = [.. Present.Select(other => other.Id)];
        awaited = null;
        entered.Add(member.Id);
        invitations.Remove(member.Id);
        // The newcomer gets the whole party, while the others are told only of the newcomer.
        member.Send(Detail(member));
        if (!returnsUnnoticed)
            SendToAll(new PartyPlayerJoinDetail { Player = Describe(member) }, except: member);
    }

    protected override void OnLeft(PartyMember member)
    {
        // This and the next line must come before the removal: both compare the member with
        // Leader, which is then somebody else, or fails if the list is empty.
        var left = new PartyPlayerLeaveDetail { Player = Describe(member) };
        var wasLeader = member == Leader;
        Members.Remove(member);
        present = [.. Present.Select(other => other.Id)];
        if (Members.Count == 0)
        {
            (awaited, emptySince) = ([.. entered], Clock.Elapsed);
            return;
        }
        SendToAll(left);
        if (wasLeader)
            // Resend the whole party: there is no message for only a change of leader.
            foreach (var other in Present)
                other.Send(Detail(other));

        // The search works on its own list of entrants, so readiness no longer matters.
        if (isMatching)
            return;
        // If two of three members are ready and the third leaves, the search starts at once.
        if (Members.Count == 1)
            LetAllGetReadyAgain(); // the last member was ready to run with the others, not alone
        else
            StartIfReady();
    }

    protected override void Step()
    {
        base.Step();
        // A return doesn't reset emptySince, so this can also hold for a party in use. If it
        // emptied at 100 s and a member came back at 130 s, the condition is true from 160 s on,
        // and EndIfUnused keeps the party because that member has entered.
        if (Clock.Elapsed - emptySince >= emptyFor)
            EndIfUnused();
    }

    protected override async FrameTask Run(PartyMember member, BaseServerCommand command, CommandAnswer answer)
    {
        switch (command)
        {
            case SetReadyStatus status:
                RequireTime();
                SetReady(member, status.Ready, answer);
                break;
            case SetPartyMissionAreaIdRequest request:
                await SetArea(member, request, answer);
                break;
            case SetPlayerRoleAndLoadoutRequest request:
                await Equip(member, request, answer);
                break;
            // An invitation without a player id doesn't match here and is refused by the default
            // case.
            case InviteFriendToMissionCommand { InvitedTitlePlayerId: { } friend }:
                Invite(member, friend);
                answer.Succeed();
                break;
            case UninviteFriendToMissionCommand { UninvitedTitlePlayerId: { } friend }:
                Uninvite(member, friend);
                answer.Succeed();
                break;
            default:
                throw new Refusal(PlayFabErrorCode.InvalidParams, "This can't be done in a party.");
        }
    }

    /// <summary>
    /// Guards the changes that a running search, or a match already found, would no longer take
    /// into account.
    /// </summary>
    private void RequireTime()
    {
        if (isMatching)
            throw new Refusal(PlayFabErrorCode.PartyConflict, "The party is looking for a match.");
    }

    private PartyPlayerDetail Describe(PartyMember member) => member.Describe(World, isLeader: member == Leader);

    private PartyDetail Detail(PartyMember member) => new()
    {
        PartyCode = Code,
        MissionAreaId = Area.Id,
        TimeElapsed = Clock.Elapsed,
        Players = [.. Present.Select(Describe)],
        MatchInfo = found.GetValueOrDefault(member.Id),
    };

    private void SetReady(PartyMember member, bool isReady, CommandAnswer answer)
    {
        member.IsReady = isReady;
        answer.Succeed();
        ShowReady(member);
        StartIfReady();
    }

    private void ShowReady(PartyMember member) => SendToAll(new PartyPlayerChangedReadyStatus { TitlePlayerId = member.Id, IsReady = member.IsReady });

    private async FrameTask SetArea(PartyMember member, SetPartyMissionAreaIdRequest request, CommandAnswer answer)
    {
        if (member != Leader)
            throw new Refusal(PlayFabErrorCode.PartyUnauthorized, "Only the party's leader chooses the area.");
        if (request.PartyCode != Code)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "This is another party's code.");
        RequireTime();
        // Only the leader's level decides whether the area is open; the other members' levels
        // aren't checked.
        var area = await World.Matches.FindArea(member.Id, request.MissionAreaId);
        // Checked again because a search may have started in the old area during the wait above.
        RequireTime();

        Area = area;
        answer.Succeed();
        SendToAll(new PartyMissionAreaChanged { MissionAreaId = Area.Id });
        // The members had agreed to run in the former area.
        LetAllGetReadyAgain();
    }

    private void LetAllGetReadyAgain()
    {
        foreach (var ready in Members.FindAll(other => other.IsReady))
        {
            ready.IsReady = false;
            ShowReady(ready);
        }
    }

    private void Invite(PartyMember member, string friend)
    {
        if (!World.Relationships.AreFriends(member.Id, friend))
            throw new Refusal(PlayFabErrorCode.PartyUnauthorized, "Only friends can be invited.");
        var name = World.Peek(member.Id).DisplayName;
        // A friend has one invitation per party. If a second member invites the same friend,
        // theirs replaces the first, and only the second can withdraw it.
        invitations[friend] = new(member.Id, name, World.Now);
        // Exactly one deep link must have this name, or Single throws.
        var data = new MissionInvitationPushNotificationData(World.Content.All<DeepLink>().Single(link => link.Name == "TeamJoin"), Code);
        World.Push.Send(friend, "Mission invitation", $"{name} wants to run with you in {Area.Title}.", data);
    }

    /// <summary>Withdraws the member's own invitation, not another member's.</summary>
    private void Uninvite(PartyMember member, string friend)
    {
        if (InvitationOf(friend)?.From == member.Id)
            invitations.Remove(friend);
    }

    private void StartIfReady()
    {
        // A member who was admitted but isn't ready holds the start back, while a lone member who
        // gets ready starts it at once.
        if (!isMatching && Members.TrueForAll(member => member.IsReady))
            FindMatch().Forget();
    }

    private async FrameTask FindMatch()
    {
        // Set before the first await, so that no second search can start while this one waits.
        isMatching = true;
        SendToAll(new PartyMatchmakingStartedDetail());
        try
        {
            // A copy, since members may leave during the waits below while the match keeps places
            // for exactly these entrants.
            var entrants = Members.ToList();
            var match = await World.Matches.Place(Area, null, entrants.ConvertAll(member => new Entrant(member.Id, null, entrants.Count, member == Leader)));
            foreach (var member in entrants)
            {
                // Stored before it is sent, so that a member who reconnects gets the same response
                // from Detail.
                found[member.Id] = await match.Ask(() => match.Describe(member.Caller!.ReachedAt));
                member.Send(new PartyMatchmakingUpdateDetail { Result = found[member.Id] });
            }
        }
        catch (Refusal refusal)
        {
            StopMatching(refusal.Code, refusal.Message);
        }
        catch (Exception error)
        {
            // The details go to the log, and the members get only a general message.
            log.Error("A party has found no match.", error);
            StopMatching(PlayFabErrorCode.UnknownError, "Something went wrong.");
        }
    }

    private void StopMatching(PlayFabErrorCode code, string message)
    {
        isMatching = false;
        // With readiness left as it was, the next departure could start another search without
        // anyone asking for it.
        LetAllGetReadyAgain();
        SendToAll(new PartyMatchmakingUpdateDetail { Error = new() { Code = code, Message = message } });
    }

    internal sealed record Invitation(string From, string? FromName, DateTimeOffset Time);
}

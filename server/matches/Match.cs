using System.Net;
using System.Net.Sockets;

namespace Trailvex.Server;

/// <summary>One match, from its lobby until its sockets close.</summary>
internal sealed partial class Match : Room<MatchPlayer>
{
    /// <summary>The lobby timer pauses at this value while players are still connecting, or have just disconnected and may have left.</summary>
    private static readonly TimeSpan lastSecond = TimeSpan.FromSeconds(1);

    private static readonly TimeSpan longestWait = TimeSpan.FromSeconds(10);
    private static readonly TimeSpan botsJoinBefore = TimeSpan.FromSeconds(3);
    private static readonly TimeSpan lastEntry = TimeSpan.FromSeconds(5);
    private static readonly TimeSpan emptyFor = TimeSpan.FromSeconds(60);

    /// <summary>Clients start their run clock this long after the lobby's end.</summary>
    private static readonly TimeSpan startDelay = TimeSpan.FromSeconds(2);

    private static readonly TimeSpan closeSocketsAfter = TimeSpan.FromSeconds(30);
    private static readonly TimeSpan openAfterEnd = TimeSpan.FromMinutes(2);

    private readonly GameMode mode;
    private readonly WeightedMissionAreaContentDefinitionEntry mission;
    private readonly Action<Match> onOver;
    private readonly List<MatchBot> bots = [];
    private readonly HashSet<string> movedOn = [];
    private TimeSpan left;
    private TimeSpan empty;
    private TimeSpan waited;

    /// <param name="world">The service.</param>
    /// <param name="area">Where the match is played.</param>
    /// <param name="mission">Its mission, one of the area's.</param>
    /// <param name="onOver">Called when nobody can enter the match any more.</param>
    public Match(ServerWorld world, MissionArea area, WeightedMissionAreaContentDefinitionEntry mission, Action<Match> onOver) : base(world)
    {
        (Area, this.mission, this.onOver) = (area, mission, onOver);
        mode = world.Content.All<GameMode>().First();
        left = TimeSpan.FromSeconds(mode.LobbyDurationSeconds);
    }

    public string Id { get; } = Guid.NewGuid().ToString();
    public MissionArea Area { get; }
    public ContentDefinition Mission => mission.Mission!;
    public MatchPhase Phase { get; private set; }

    private TimeSpan Length => TimeSpan.FromMinutes(Area.Minutes!.Value);

    /// <summary>
    /// Reserves places for players who enter together, if the lobby has room and time for all of them. Nobody gets a second place in a match: the client's
    /// late goodbye to the first would end it.
    /// </summary>
    public bool TryReserve(IReadOnlyList<MatchPlayer> newcomers)
    {
        if (Phase != MatchPhase.Lobby || left < lastEntry || Expected.Count() + newcomers.Count > mode.MaxPlayers
            || newcomers.Any(newcomer => movedOn.Contains(newcomer.Id)
                || Members.Exists(member => member.Id == newcomer.Id || World.Relationships.KeepApart(newcomer.Id, member.Id))))
            return false;
        Members.AddRange(newcomers);
        empty = TimeSpan.Zero; // a lobby that others have left must not close before the newcomers arrive
        return true;
    }

    /// <summary>The join response for one of the match's players.</summary>
    public JoinMatchResponse Describe(IPEndPoint reachedAt) => new()
    {
        MatchId = Id,
        RunType = ScheduledRunType.BATTLE,
        GameModeId = mode.Id,
        MissionAreaId = Area.Id,
        ContentDefinitionId = Mission.Id,
        Tickets = Members.ConvertAll(member => new JoinMatchResponse.Ticket { TitlePlayerId = member.Id, Nickname = member.Entrant.Nickname }),
        MultiplayerServer = ServerAt(reachedAt, World.Options.PublicAddress),
    };

    /// <summary>The address of the rooms: the public one, else the one at which the client reached the service.</summary>
    public static MultiplayerServerDetail ServerAt(IPEndPoint reachedAt, string? publicAddress)
    {
        var address = reachedAt.Address.IsIPv4MappedToIPv6 ? reachedAt.Address.MapToIPv4() : reachedAt.Address;
        return new()
        {
            Ipv4Address = publicAddress ?? (address.AddressFamily == AddressFamily.InterNetworkV6 ? $"[{address}]" : address.ToString()),
            Ports = [new() { Name = "realtime", Number = reachedAt.Port }],
        };
    }

    public MatchPlayer? FindPlayer(string titlePlayerId) => Members.Find(member => member.Id == titlePlayerId && !member.Account.IsWithdrawn);

    /// <summary>Withdraws a player who has a place in another match now. The client's goodbye to this one may still be on its way.</summary>
    public bool MoveOn(MatchPlayer player) => movedOn.Add(player.Id) && Withdraw(player);

    /// <summary>Removes the player permanently and settles what has been earned. False when the match is already ending.</summary>
    public bool Withdraw(MatchPlayer player)
    {
        if (Phase is MatchPhase.Settlement or MatchPhase.Over)
            return false;
        if (Phase == MatchPhase.Lobby)
        {
            RemoveFromLobby(player);
            return true;
        }
        if (player.IsEarning)
        {
            HandOver(player, completed: false);
            World.Players.Write(player.Id).Forget();
        }
        player.Account.IsWithdrawn = true;
        player.Socket?.Close();
        player.Lose(Clock.Elapsed);
        if (player.IsPresent)
        {
            player.Leave();
            OnLeft(player);
        }
        if (!Members.Exists(member => member.HasEntered && !member.Account.IsWithdrawn))
            onOver(this);
        return true;
    }

    public override void Dispose()
    {
        if (Phase is MatchPhase.Countdown or MatchPhase.Run)
            log.Info($"Match {Id} is closed before its end.");
        Phase = MatchPhase.Over;
        base.Dispose();
        CloseSockets();
        Members.ForEach(member => member.Dispose());
    }

    protected override MatchPlayer Admit(Caller caller)
    {
        if (FindPlayer(caller.TitlePlayerId) is not { } player)
            throw Members.Exists(member => member.Id == caller.TitlePlayerId) ? new MatchClosedException() : new InvalidMatchException();
        return Phase == MatchPhase.Lobby || player.HasEntered ? player : throw new MatchClosedToNewPlayersException();
    }

    protected override void Welcome(MatchPlayer player, bool returnsUnnoticed)
    {
        if (bots.Count > 0 && Present.Count() + bots.Count > mode.MaxPlayers)
            SendAway(bots[^1], player);
        player.Send(new PlayerListDetail
        {
            ContentDefinitionId = Mission.Id,
            Players = [.. Present.Select(member => member.Describe()), .. bots.Select(bot => bot.Describe())],
        });
        if (!returnsUnnoticed && Phase != MatchPhase.Over)
            SendToAll(new PlayerJoinDetail { Player = player.Describe() }, except: player);

        if (Phase == MatchPhase.Lobby)
            player.Send(new LobbyStatusDetail { LobbyTimer = left });
        else
            Return(player);
    }

    protected override void OnLeft(MatchPlayer player)
    {
        if (Phase == MatchPhase.Over)
            return;
        SendToAll(new PlayerLeaveDetail { Player = player.Describe() });
        if (Phase == MatchPhase.Run)
            Save(player);
    }

    protected override void Step()
    {
        base.Step();
        switch (Phase)
        {
            case MatchPhase.Lobby:
                StepLobby();
                break;
            case MatchPhase.Countdown:
                left -= StepTime;
                if (left <= TimeSpan.Zero)
                    Phase = MatchPhase.Run;
                break;
            case MatchPhase.Run:
                StepRun();
                break;
        }
    }

    private bool IsWaitOver => waited >= longestWait;

    /// <summary>The players who are present or still connecting.</summary>
    private IEnumerable<MatchPlayer> Expected => Members.Where(member => member.IsPresent || (!member.HasEntered && !IsWaitOver));

    private void RemoveFromLobby(MatchPlayer player)
    {
        Members.Remove(player);
        if (player.IsPresent)
            SendToAll(new PlayerLeaveDetail { Player = player.Describe() });
        player.Leave();
        player.Socket?.Close();
        player.Dispose();
    }

    private void StepLobby()
    {
        empty = Present.Any() ? TimeSpan.Zero : empty + StepTime;
        if (empty > TimeSpan.Zero)
        {
            if (empty >= emptyFor)
                onOver(this);
            return;
        }
        if (left <= lastSecond && !IsWaitOver && Expected.Any(member => member.Socket is null))
        {
            waited += StepTime;
            return;
        }

        left -= StepTime;
        if (left <= botsJoinBefore)
            FillPlaces();
        if (left <= TimeSpan.Zero)
            BeginRun();
        else if (left.Milliseconds == 0)
            SendToAll(new LobbyStatusDetail { LobbyTimer = left });
    }

    /// <summary>Ends the run of a bot that has taken a returning player's place.</summary>
    private void SendAway(MatchBot bot, MatchPlayer returning)
    {
        bots.Remove(bot);
        battle?.Stop(bot);
        SendToAll(new PlayerLeaveDetail { Player = bot.Describe() }, except: returning);
    }

    /// <summary>Gives the free places to bots, and later those of players who have not come.</summary>
    private void FillPlaces()
    {
        var free = mode.MaxPlayers - Expected.Count() - bots.Count;
        if (free <= 0)
            return;
        var people = Expected.Select(member => member.Describe()).ToList();
        var joining = MatchBot.Choose(free, people, bots, (int)Math.Round(people.Average(player => player.GearLevel)), World.Content);
        bots.AddRange(joining);
        foreach (var bot in joining)
            SendToAll(new PlayerJoinDetail { Player = bot.Describe() });
    }
}

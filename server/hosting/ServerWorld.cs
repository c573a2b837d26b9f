using System.Net;

namespace Trailvex.Server;

/// <summary>The running service's shared state, which its calls and rooms use.</summary>
public sealed class ServerWorld : IEternalContext
{
    internal ServerWorld(GameServiceOptions options, ServiceContent content, Database database)
    {
        Options = options;
        (PlayerRandoms, RoomRandoms) = (new(options.Seed), new(options.Seed));
        Content = content;
        Database = database;
        Time = new UtcTime(options.Time);
        Players = new PlayerStore(this);
        Sessions = new SessionStore(this);
        Mail = new Mailer(options);
        Telemetry = new Telemetry(options.TelemetryFile);
        Passwords = new Passwords(options.Limits);
        FailedLogins = new FailedLogins(options.Limits, Time);
        NewAccounts = new(options.Limits.NewAccounts, Time);
        RecoveryMails = new(options.Limits.RecoveryMails, Time);
        VerificationMails = new(options.Limits.VerificationMails, Time);
        UserDataWrites = new(options.Limits.UserDataWrites, Time);
        Missions = new MissionSchedule(this);
        Relationships = new Relationships(database);
        Push = new PushQueue(this);
        Matches = new Matchmaker(this);
        Parties = new PartyRegistry(this);
        Realtime = new RealtimeEndpoint(this);
    }

    public GameServiceOptions Options { get; }
    public ServiceContent Content { get; }
    public Database Database { get; }
    public TimeProvider Time { get; }
    public DateTimeOffset Now => Time.GetUtcNow();

    public PlayerStore Players { get; }
    public SessionStore Sessions { get; }
    public MissionSchedule Missions { get; }
    public Relationships Relationships { get; }
    public PushQueue Push { get; }
    internal Matchmaker Matches { get; }
    internal PartyRegistry Parties { get; }
    internal RealtimeEndpoint Realtime { get; }
    internal Mailer Mail { get; }
    internal Telemetry Telemetry { get; }
    internal Passwords Passwords { get; }
    internal FailedLogins FailedLogins { get; }
    internal RateLimit<IPAddress> NewAccounts { get; }
    internal RateLimit<string> RecoveryMails { get; }
    internal RateLimit<string> VerificationMails { get; }
    internal RateLimit<string> UserDataWrites { get; }

    /// <summary>Separate from <see cref="RoomRandoms"/>, so that a seeded match doesn't depend on how many players have logged in.</summary>
    internal RandomSource PlayerRandoms { get; }

    internal RandomSource RoomRandoms { get; }

    /// <summary>Cancelled when the service stops.</summary>
    internal CancellationTokenSource Stopping { get; } = new();

    public string TitleId => Options.TitleId;

    public PlayerOnlineStatus StatusOf(string titlePlayerId) =>
        Matches.IsRunning(titlePlayerId) ? PlayerOnlineStatus.InMission
        : Parties.IsMember(titlePlayerId) ? PlayerOnlineStatus.InParty
        : Sessions.IsActive(titlePlayerId) ? PlayerOnlineStatus.Online
        : PlayerOnlineStatus.NotOnline;

    /// <summary>Loads a player's last saved state. Changes to the copy are not saved.</summary>
    internal ServerPlayer Peek(string titlePlayerId) => Database.Read(sql => new ServerPlayer(this, sql, titlePlayerId));

    /// <summary>Resolves an account id given by <paramref name="forPlayer"/> to its player id.</summary>
    /// <exception cref="Refusal">There is no such player, or that player has blocked the caller.</exception>
    internal string FindPlayer(string accountId, string forPlayer) =>
        Database.Read(sql => sql.First("SELECT player FROM accounts WHERE account = $1", row => row.GetString(0), accountId)) is { } player
        && (player == forPlayer || !Relationships.Between(forPlayer, player).IsBlockedByOther)
            ? player
            : throw new Refusal(PlayFabErrorCode.AccountNotFound, "Player not found.");

    /// <summary>A link for a mail. Like the rooms, it has the public address, or else the one at which the player reached the service.</summary>
    internal string LinkTo(string page, string token, IPEndPoint reachedAt) =>
        new UriBuilder(Match.ServerAt(reachedAt, Options.PublicAddress).Url) { Scheme = "http", Path = page, Query = "token=" + token }.Uri.ToString();

    /// <summary>Creates the scope that a call or match enters before running shared code, to isolate the model's static holders.</summary>
    public SharedServices NewScope(Random random) => new(Content, random);

    public async FrameTask<IEternalPlayerContext?> GetPlayerForSessionTicket(string sessionTicket) =>
        await GetPlayerForTitlePlayerId(Sessions.Check(sessionTicket));

    /// <summary>A match's view of the player.</summary>
    public async FrameTask<IEternalPlayerContext?> GetPlayerForTitlePlayerId(string titlePlayerId) => await Players.Follow(titlePlayerId);

    public async FrameTask<IEternalPlayerContext?> GetPlayerForMasterAccountId(string masterAccountId) =>
        Database.Read(sql => sql.First("SELECT player FROM accounts WHERE account = $1", row => row.GetString(0), masterAccountId)) is { } player
            ? await GetPlayerForTitlePlayerId(player)
            : null;

    public async FrameTask<IEternalPlayerContext?> GetPlayerForMasterAndTitlePlayerIds(string masterAccountId, string titlePlayerId) =>
        await GetPlayerForMasterAccountId(masterAccountId) is { } player && player.TitlePlayerId == titlePlayerId ? player : null;

    public FrameTask<MissionAreaSchedule?> GetCurrentMissionAreaSchedule() => FrameTask<MissionAreaSchedule?>.FromResult(Missions.Current());
}

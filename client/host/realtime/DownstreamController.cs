/*
 * Ties the socket of DownstreamService to the rest of the game. Initialize must run first: it
 * subscribes to the socket's events and fills the map that picks an event by a record's type.
 * ConnectToMatch then opens the socket and starts the maintenance routine, and Update hands out
 * the queued messages, which reach subscribers through OnMessage. Answers to commands leave
 * OnMessage by another way, to the command that waits for them. Connecting, maintenance and
 * disconnecting share the health, which tells the game how the connection stands.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>
/// The realtime channel to a match or party server: one connection at a time, kept alive and restored. Every record
/// that the server sends becomes an event.
/// </summary>
public partial class DownstreamController : GameController<DownstreamController>, IInitializableController, IUpdatableController, IDisposableController
{
    private const float FirstConnectTimeout = 15;

    private static readonly ILog log = LogManager.GetLogger(nameof(DownstreamController));
    private static readonly TimeSpan sessionLossTimeout = TimeSpan.FromSeconds(5);

    /// <summary>
    /// Each event below has an entry in CreateActionsMap that raises it. Without such an entry, a
    /// record that isn't a command result only brings a warning in the log.
    /// </summary>
    [NotAuthored] public DistinctSubscriberActionEvent<PlayerJoinDetail> PlayerJoin;
    [NotAuthored] public DistinctSubscriberActionEvent<PlayerLeaveDetail> PlayerLeave;
    [NotAuthored] public DistinctSubscriberActionEvent<RunStatusDetail> RunStatus;
    [NotAuthored] public DistinctSubscriberActionEvent<PlayerListDetail> PlayerList;
    [NotAuthored] public DistinctSubscriberActionEvent<BattleRunStatusDetail> BattleRunStatus;
    [NotAuthored] public DistinctSubscriberActionEvent<LobbyStatusDetail> LobbyStatus;
    [NotAuthored] public DistinctSubscriberActionEvent<LobbyEndDetail> LobbyEnd;
    [NotAuthored] public DistinctSubscriberActionEvent<SkillEffectAppliedDetail> SkillEffectApplied;
    [NotAuthored] public DistinctSubscriberActionEvent<EnemyObjectiveDetail> EnemyObjectiveUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<SetBaselineObjectiveDetail> SetBaselineObjectiveUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<OutroObjectiveDetail> OutroObjectiveUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<IntroObjectiveDetail> IntroObjectiveUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<ExpositionObjectiveDetail> ExpositionObjectiveUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<CollectionObjectiveDetail> CollectionObjectiveUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<CollectionItemEarnedDetail> CollectionItemEarnedUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<ObjectiveCheckpointProgressDetail> ObjectiveProgressUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<GameEndDetail> GameEnd;
    [NotAuthored] public DistinctSubscriberActionEvent<PartyDetail> PartyStatus;
    [NotAuthored] public DistinctSubscriberActionEvent<PartyPlayerJoinDetail> PartyPlayerJoin;
    [NotAuthored] public DistinctSubscriberActionEvent<PartyPlayerLeaveDetail> PartyPlayerLeave;
    [NotAuthored] public DistinctSubscriberActionEvent<PartyPlayerChangedReadyStatus> PartyPlayerChangeReadyStatus;
    [NotAuthored] public DistinctSubscriberActionEvent<PartyMissionAreaChanged> PartyMissionAreaChange;
    [NotAuthored] public DistinctSubscriberActionEvent<PartyMatchmakingStartedDetail> PartyMatchmakingStarted;
    [NotAuthored] public DistinctSubscriberActionEvent<PartyMatchmakingUpdateDetail> PartyMatchmakingUpdate;
    [NotAuthored] public DistinctSubscriberActionEvent<BattlePlayerRoleAndLoadoutDetail> RoleAndLoadout;
    /// <summary>
    /// This one carries a command result. Its type is in the map, which OnMessage asks first, so
    /// the result is raised here and not passed to MatchResult.
    /// </summary>
    [NotAuthored] public DistinctSubscriberActionEvent<ServerCommandResult<PartyPlayerChangedReadyStatus>> PartyPlayerChangeReadyStatusResult;

    private Dictionary<Type, Action<BaseJsonObject>> actionsMap = [];
    private int connectCalls;

    /// <summary>The server of the current or last connection.</summary>
    public MultiplayerServerDetail? CurrentServerDetails { get; private set; }

    /// <summary>The match id or party code of the current or last connection.</summary>
    public string? CurrentMatch { get; private set; }

    /// <summary>
    /// Set by a message, by an opened socket and at the start of a connect. The maintenance routine
    /// pings the server once this is older than noMessagesReconnectTime.
    /// </summary>
    public DateTimeOffset LastMessageTimestamp { get; private set; }

    public void Initialize()
    {
        var service = DownstreamService.Instance;
        // Removing a handler that isn't there does nothing, so one subscription is left however
        // often Initialize runs. With two, a message would raise its event twice.
        service.OnOpen -= OnOpen;
        service.OnClose -= OnClose;
        service.OnMessage -= OnMessage;
        service.OnError -= OnSocketException;
        service.OnOpen += OnOpen;
        service.OnClose += OnClose;
        service.OnMessage += OnMessage;
        service.OnError += OnSocketException;

        // Ends commands left from an earlier run: their callers get a RequestErrorException now
        // instead of after the timeout.
        CancelPendingCommands();
        Health = ServerConnectionHealth.None;
        actionsMap = CreateActionsMap();
    }

    public void Update()
    {
        // A simulated phone keeps its sockets open without a signal: their messages stay queued until it is back.
        if (netStatus.InternetReachability != Reachability.None)
            DownstreamService.Instance.DispatchMessageQueue();
    }

    public FrameTask Dispose()
    {
        DisconnectFromCurrentMatch();
        return default;
    }

    /// <summary>Connects to a match or party server and keeps the connection alive from then on.</summary>
    /// <exception cref="AuthorizationException">The server rejects the player.</exception>
    /// <exception cref="TimeoutException">The server's first message doesn't arrive in time.</exception>
    /// <exception cref="RequestErrorException">The server can't be reached.</exception>
    public async FrameTask ConnectToMatch(MultiplayerServerDetail serverDetail, string matchId, CancellationToken cancellationToken)
    {
        // If call 1 is still connecting when call 2 starts, connectCalls becomes 2. When call 1
        // then fails, its number no longer matches, and the health that call 2 has set stays
        // untouched.
        var call = ++connectCalls;
        // Stops the old routine before the server and match change: its reconnects read those two,
        // and would otherwise go to the new server beside this connect.
        TerminateConnectionMaintenanceRoutine();
        (CurrentServerDetails, CurrentMatch) = (serverDetail, matchId);
        log.Info("Starting to connect to match");
        LastMessageTimestamp = Time.Now;
        Health = ServerConnectionHealth.EstablishingConnection;
        LastAuthorizationException = null;
        try
        {
            // Inside the try, so that a token cancelled beforehand also takes the health back from
            // EstablishingConnection to None.
            cancellationToken.ThrowIfCancellationRequested();
            await DownstreamService.Instance.ConnectAsync(
                serverDetail.Url, PlayerController.Instance.SessionTicket!, matchId, FirstConnectTimeout, cancellationToken);
        }
        catch (Exception error)
        {
            // An abandoned call that fails late says nothing about the connection that has replaced it.
            if (call == connectCalls)
                RecordFailedConnect(error);
            // These reach the caller unchanged, so that it can tell a cancel, a refusal and a
            // timeout apart. Other errors are wrapped, with the cause as the inner exception.
            if (error is OperationCanceledException or AuthorizationException or TimeoutException)
                throw;
            throw new RequestErrorException(nameof(ConnectToMatch), PlayFabErrorCode.ServerFailedToStart, error.Message, error);
        }

        log.Info("Successfully connected to match.");
        // Set before the routine starts, which looks after the health from then on. The caller's
        // token has no further effect, since the routine has its own.
        Health = ServerConnectionHealth.Healthy;
        StartConnectionMaintenanceRoutine();
        log.Info("Connection maintenance routine started.");
    }

    public void DisconnectFromCurrentMatch()
    {
        // Read first, since the new health is derived from it at the end. Leaving a Healthy
        // connection gives None; leaving in another state, such as EstablishingConnection or
        // Unhealthy, gives UnhealthyCancelled.
        var before = Health;
        // Cancelled before the socket closes; otherwise the routine could take the close for a
        // lost connection and reconnect.
        TerminateConnectionMaintenanceRoutine();
        DownstreamService.Instance.Close();
        CancelPendingCommands();
        Health = before == ServerConnectionHealth.Healthy ? ServerConnectionHealth.None : ServerConnectionHealth.UnhealthyCancelled;
    }

    /// <summary>Sends a record while the socket is connected; otherwise it is lost.</summary>
    public void Send(BaseJsonObject? data)
    {
        // Neither problem throws, so the caller isn't told that the record was lost. A command
        // lost here ends with its timeout.
        if (data is null)
            log.Error("Cannot send data on socket if its null!");
        else if (DownstreamService.Instance.IsConnected)
            DownstreamService.Instance.QueueOutboundMessage(data);
        else
            log.Warn($"Socket is not connected! Not sending {data.GetType()}!");
    }

    /// <summary>Handles a record of a simulated server like a received one, before it returns.</summary>
    public void SimulateReceivedMessage(BaseJsonObject baseJsonObject) => OnMessage(Guid.NewGuid().ToString(), baseJsonObject);

    /// <summary>Sets the health after a failed connect. Most failures are left to the caller, so they set the field and raise no event.</summary>
    private void RecordFailedConnect(Exception error)
    {
        if (error is AuthorizationException refusal)
            LastAuthorizationException = refusal;
        // A cancel, a ban and an invalid ticket go through the property and raise
        // ConnectionHealthChanged. A timeout writes Failed to the field, so subscribers hear
        // nothing and the exception alone reports it. Setting Health to Failed later raises
        // nothing either, because the value is already there.
        if (error is OperationCanceledException)
            Health = ServerConnectionHealth.None;
        else if (error is PlayerBannedException or InvalidSessionTicketException)
            Health = ServerConnectionHealth.Unauthorized;
        else
            health = error is AuthorizationException ? ServerConnectionHealth.Unauthorized : ServerConnectionHealth.Failed;
    }

    private void OnOpen(string connectionId)
    {
        log.Info("OnOpen: Connection established!");
        LastMessageTimestamp = Time.Now;
    }

    /// <summary>
    /// Handles a record from the socket or from SimulateReceivedMessage. The connection id isn't
    /// used, so a simulated record can come with a random one. WaitForMessage listens to
    /// DownstreamService itself and doesn't see simulated records.
    /// </summary>
    private void OnMessage(string connectionId, BaseJsonObject baseJsonObject)
    {
        LastMessageTimestamp = Time.Now;
        var type = baseJsonObject.GetType();
        if (actionsMap.TryGetValue(type, out var emit))
        {
            log.Debug($"Emitting message for type {type.Name}");
            emit(baseJsonObject);
        }
        else if (baseJsonObject is ServerCommandResult result)
        {
            MatchResult(result);
        }
        else
        {
            log.Warn($"Failed to find mapping to message of type: {type.Name}");
        }
    }

    private static void Raise<T>(DistinctSubscriberActionEvent<T> message, BaseJsonObject record) where T : BaseJsonObject =>
        message.InvokeEach((T)record, error => log.Error($"A subscriber has failed to handle {typeof(T).Name}.", error));

    private async FrameTask HandleSessionLoss()
    {
        log.Error("Multiplayer server has reported that our logon session is no longer valid.");
        TerminateConnectionMaintenanceRoutine();
        // The cancel takes effect when the routine next looks at its token. Waiting for that keeps
        // the routine from running on into the logout, and a routine that doesn't end holds the
        // logout up for 5 seconds at most.
        await FrameTask.WhenAny(FrameTask.Delay(sessionLossTimeout), FrameTask.WaitUntil(() => !IsConnectionMaintenanceActive));
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: true).Forget();
    }

    /// <summary>
    /// The lambdas read their event field when a record arrives, not when the map is built, so
    /// later subscribers are found. Keys are exact types: a record of a derived class needs its own
    /// entry. The last entry raises no event; it starts the forced logout, and OnMessage returns
    /// without waiting for it.
    /// </summary>
    private Dictionary<Type, Action<BaseJsonObject>> CreateActionsMap() => new()
    {
        [typeof(PlayerJoinDetail)] = record => Raise(PlayerJoin, record),
        [typeof(PlayerLeaveDetail)] = record => Raise(PlayerLeave, record),
        [typeof(RunStatusDetail)] = record => Raise(RunStatus, record),
        [typeof(PlayerListDetail)] = record => Raise(PlayerList, record),
        [typeof(BattleRunStatusDetail)] = record => Raise(BattleRunStatus, record),
        [typeof(LobbyStatusDetail)] = record => Raise(LobbyStatus, record),
        [typeof(LobbyEndDetail)] = record => Raise(LobbyEnd, record),
        [typeof(SkillEffectAppliedDetail)] = record => Raise(SkillEffectApplied, record),
        [typeof(EnemyObjectiveDetail)] = record => Raise(EnemyObjectiveUpdate, record),
        [typeof(SetBaselineObjectiveDetail)] = record => Raise(SetBaselineObjectiveUpdate, record),
        [typeof(OutroObjectiveDetail)] = record => Raise(OutroObjectiveUpdate, record),
        [typeof(IntroObjectiveDetail)] = record => Raise(IntroObjectiveUpdate, record),
        [typeof(ExpositionObjectiveDetail)] = record => Raise(ExpositionObjectiveUpdate, record),
        [typeof(CollectionObjectiveDetail)] = record => Raise(CollectionObjectiveUpdate, record),
        [typeof(CollectionItemEarnedDetail)] = record => Raise(CollectionItemEarnedUpdate, record),
        [typeof(ObjectiveCheckpointProgressDetail)] = record => Raise(ObjectiveProgressUpdate, record),
        [typeof(GameEndDetail)] = record => Raise(GameEnd, record),
        [typeof(PartyDetail)] = record => Raise(PartyStatus, record),
        [typeof(PartyPlayerJoinDetail)] = record => Raise(PartyPlayerJoin, record),
        [typeof(PartyPlayerLeaveDetail)] = record => Raise(PartyPlayerLeave, record),
        [typeof(PartyPlayerChangedReadyStatus)] = record => Raise(PartyPlayerChangeReadyStatus, record),
        [typeof(PartyMissionAreaChanged)] = record => Raise(PartyMissionAreaChange, record),
        [typeof(PartyMatchmakingStartedDetail)] = record => Raise(PartyMatchmakingStarted, record),
        [typeof(PartyMatchmakingUpdateDetail)] = record => Raise(PartyMatchmakingUpdate, record),
        [typeof(BattlePlayerRoleAndLoadoutDetail)] = record => Raise(RoleAndLoadout, record),
        [typeof(ServerCommandResult<PartyPlayerChangedReadyStatus>)] = record => Raise(PartyPlayerChangeReadyStatusResult, record),
        [typeof(PlayerSessionTicketNoLongerValid)] = _ => HandleSessionLoss().Forget(),
    };
}

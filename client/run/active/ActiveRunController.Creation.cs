using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

// Creating a run and entering its lobby.
public partial class ActiveRunController
{
    /// <summary>Enters the match. Every failure is thrown.</summary>
    public FrameTask<bool> CreateMatchedRun(JoinMatchResponse? match)
    {
        if (match != null)
            return CreateRun(match.RunType, match);

        var failure = new UnhandledGameStateException("Cannot create run with a null match!");
        log.Fatal(failure.Message, failure);
        throw failure;
    }

    /// <summary>Enters a lobby that a <see cref="LocalBattleRun"/> will play.</summary>
    public FrameTask<bool> CreateLocalSimRun(ScheduledRunType runType) => CreateRun(runType, null);

    /// <param name="runType">What kind of run it is.</param>
    /// <param name="match">Null for a run that is simulated here.</param>
    public async FrameTask<bool> CreateRun(ScheduledRunType runType, JoinMatchResponse? match)
    {
        var isLocal = match == null;
        log.Debug($"CreateRun started. RunType: {runType}, IsLocallySimulated: {isLocal}");
        var userData = PlayerCustomDataController.Instance;
        var isIndoor = userData.EnableIndoorMode;
        userData.SuspiciousActivityDetected = false;

        var tracker = await LoadTracker(isLocal, isIndoor);
        log.Debug($"MotionTracker loaded. IsIndoorMode: {isIndoor}, IsLocallySimulated: {isLocal}");
        var run = MakeRun(runType, match?.MissionAreaId ?? "", isLocal, tracker);
        CurrentRun = run;
        log.Info($"Run created. Type: {runType}, MissionAreaId: {run.MissionAreaId}, IsLocallySimulated: {isLocal}");
        IsInLobby = true;
        SetListeningToActiveRunMessage(true);

        if (isLocal)
        {
            log.Info($"[LOCAL] Created a locally simulated {runType} run!");
        }
        else
        {
            userData.LastMatchID = match!.MatchId!; // stored first: a goodbye to a match that has not answered in time must name it
            await Connect(run, match);
        }
        tracker.Initialize();
        if (!isIndoor)
            await LocationController.Instance.StartLocationSources();
        RequireCurrent(run);
        if (isLocal)
            return true;

        userData.LastMatchEstimatedEndTimestamp = Time.UtcNow.UtcDateTime.AddMinutes(DefaultRunMinutes);
        log.Info($"Created {runType} run!\nMatch: {match!.MatchId} with {match.Tickets.Count} total players\n"
            + $"Estimated Run End: {userData.LastMatchEstimatedEndTimestamp}");
        return true;
    }

    private async FrameTask<IMotionTracker> LoadTracker(bool isLocal, bool isIndoor) => isLocal
        ? await (isIndoor ? LocalIndoorMotionTrackerReference : LocalMotionTrackerReference).LoadCached()
        : await (isIndoor ? NetworkedIndoorMotionTrackerReference : NetworkedMotionTrackerReference).LoadCached();

    private static ActiveRun MakeRun(ScheduledRunType runType, string missionAreaId, bool isLocal, IMotionTracker tracker)
    {
        switch (runType)
        {
            case ScheduledRunType.CLASSIC:
                return new ClassicActiveRun(missionAreaId, new Nickname(), isLocal, tracker);
            case ScheduledRunType.BATTLE:
                return new BattleActiveRun(missionAreaId, new Nickname(), isLocal, tracker);
            default:
                log.Fatal("Unknown run type!");
                throw new UnhandledGameStateException();
        }
    }

    private async FrameTask Connect(ActiveRun run, JoinMatchResponse match)
    {
        try
        {
            await DownstreamController.Instance.ConnectToMatch(match.MultiplayerServer!, match.MatchId!, CancellationToken.None);
        }
        catch (Exception e) when (CurrentRun == run)
        {
            OnConnectionFailed(e);
            throw;
        }
        RequireCurrent(run);
    }

    /// <summary>Leaves the lobby. After a lost session, the restart that follows removes the listeners.</summary>
    private void OnConnectionFailed(Exception error)
    {
        var isSessionLost = false;
        switch (error)
        {
            case OperationCanceledException:
                log.Warn("OperationCanceledException Unexpected cancellation of server connection routine.");
                break;
            case PlayerBannedException:
                log.Warn("PlayerBannedException Player account appears to be banned. The player should be getting taken back to the login screen now.");
                isSessionLost = true;
                break;
            case InvalidSessionTicketException:
                log.Warn(
                    "InvalidSessionTicketException Player session ticket has become invalid. The player should be getting taken back to the login screen now.");
                isSessionLost = true;
                break;
            case AuthorizationException:
                log.Warn($"Could not connect to run server due to error: ({error.GetType().Name}) - {error.Message}");
                break;
            case RequestErrorException refused:
                log.Error($"Failed to connect to the run server due to error: {refused.ErrorCode} - {error.Message}");
                break;
            case TimeoutException:
                log.Error($"Connection to the run server timed out: {error.Message}");
                break;
            default:
                log.Error($"Exception in CreateRun: {error.Message}");
                return;
        }

        IsInLobby = false;
        if (!isSessionLost)
            SetListeningToActiveRunMessage(false);
    }

    /// <summary>The player may have left the lobby while it was being set up.</summary>
    private void RequireCurrent(ActiveRun run)
    {
        if (CurrentRun != run)
            throw new OperationCanceledException("The run has ended before it was ready.");
    }
}

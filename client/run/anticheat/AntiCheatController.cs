using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>Ends runs that are too fast to be on foot and, after a warning, runs that are too slow. Enforced in production only.</summary>
public class AntiCheatController : GameController<AntiCheatController>, IInitializableController, IUpdatableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AntiCheatController));

    // In km/h and seconds.
    [Authored] private float minRunSpeed;
    [Authored] private int minRunWarningTime;
    [Authored] private int minRunKickoutTime;
    [Authored] private int minRunResumeTime;
    [Authored] private float maxRunSpeed;
    [Authored] private int maxRunSpeedTimerDuration;

    private ActiveRunController? activeRunController;
    private Timer? maxRunSpeedThresholdTimer;
    private Timer? minRunWarningTimer;
    private Timer? minRunResumeTimer;

    /// <summary>The run that the player is being removed from, while the match server answers.</summary>
    private ActiveRun? endingRun;

    /// <summary>Raised when the player is warned for moving too slowly.</summary>
    public event Action? OnMovingTooSlow;

    /// <summary>Raised when the warning is withdrawn.</summary>
    public event Action? OnBeganMovingAgain;

    public bool Enabled => BootstrapperController.Instance.IsUsingProd;
    public PaceValue MinRunSpeed => new(minRunSpeed);
    public PaceValue MaxRunSpeed => new(maxRunSpeed);

    /// <summary>Seconds of moving after which a warning is withdrawn.</summary>
    public int MinRunResumeTime => minRunResumeTime;

    /// <summary>Seconds from a warning to the end of the run.</summary>
    public int MinRunKickoutTime => minRunKickoutTime;

    /// <summary>Seconds until the run of a player who stands still is ended.</summary>
    public float RemainingTime => Math.Max(0, minRunWarningTime + minRunKickoutTime - (minRunWarningTimer?.Time ?? 0));

    /// <summary>The player has been warned. It is kept with the player's data on the backend.</summary>
    private static bool IsWarned
    {
        get
        {
            try
            {
                return PlayerCustomDataController.Instance.SuspiciousActivityDetected;
            }
            catch (FormatException)
            {
                return false;
            }
        }
        set => PlayerCustomDataController.Instance.SuspiciousActivityDetected = value;
    }

    public void Initialize()
    {
        activeRunController = ActiveRunController.Instance;
        activeRunController.RunStarted += OnRunStarted;
        activeRunController.RunEnded += OnRunEnded;
        log.Info($"AntiCheat is {(Enabled ? "enabled" : "disabled")}");
    }

    public FrameTask Dispose()
    {
        if (activeRunController.Exists())
        {
            activeRunController.RunStarted -= OnRunStarted;
            activeRunController.RunEnded -= OnRunEnded;
        }
        return FrameTask.CompletedTask;
    }

    public void Update()
    {
        if (activeRunController is not { IsRunning: true, CurrentRun: { } run } || run == endingRun)
            return;

        if (run.OutroObjectiveReceived || !Enabled)
        {
            if (!IsWarned)
                return;
            BeganMovingAgain();
        }
        Judge(run);
    }

    private void Judge(ActiveRun run)
    {
        if (!IsMeasured(run))
        {
            if (IsWarned)
                BeganMovingAgain();
            return;
        }

        var tracker = run.Speedometer;
        if (tracker.ShortAverageSpeed < MaxRunSpeed)
            maxRunSpeedThresholdTimer!.Reset();
        else
            maxRunSpeedThresholdTimer!.Tick();
        if (maxRunSpeedThresholdTimer.Time > maxRunSpeedTimerDuration)
        {
            TriggerTooFastState(run);
            return;
        }

        if (tracker.ShortAverageSpeed > MinRunSpeed)
        {
            if (IsWarned)
                BeganMovingAgain();
            else
                minRunWarningTimer!.Reset();
            return;
        }

        var stillFor = minRunWarningTimer!.Tick().Time;
        if (stillFor > minRunWarningTime)
            TriggerTooSlowState();
        if (stillFor > minRunWarningTime + minRunKickoutTime)
            End(run, RunEndReason.Cheating_UnnaturalSpeedSlow).Forget();
    }

    /// <summary>
    /// Whether the speed says anything about the player. It doesn't without new fixes, as in a tunnel, without the match server, which computes it, and for
    /// the time in which the program was stopped.
    /// </summary>
    private static bool IsMeasured(ActiveRun run)
    {
        var longestGap = run.Speedometer.GpsConfig.MaxTimeBetweenSamples;
        return Time.Delta < longestGap.TotalSeconds
            && (run.Speedometer.GeneralConfig.IndoorMode || Time.SteadyUtcNow - run.LatestFix < longestGap)
            && (run.IsLocallySimulated || DownstreamController.Instance.Health == ServerConnectionHealth.Healthy);
    }

    private void TriggerTooFastState(ActiveRun run)
    {
        if (IsWarned)
            return;
        IsWarned = true;
        End(run, RunEndReason.Cheating_UnnaturalSpeed).Forget();
    }

    private void TriggerTooSlowState()
    {
        if (IsWarned)
            return;
        IsWarned = true;
        OnMovingTooSlow?.Invoke();
    }

    /// <summary>Leaves the match first: to the server, a closed connection alone is a lost signal, and the player would go on earning.</summary>
    private async FrameTask End(ActiveRun run, RunEndReason reason)
    {
        endingRun = run;
        GameEndDetail? results = null;
        try
        {
            if (!run.IsLocallySimulated)
                results = (await DownstreamController.Instance.SendAndWaitForResponse<BattlePlayerProfileDetails>(new LeaveBattleRequest()))?.ToGameEndDetail();
        }
        catch (RequestErrorException e)
        {
            log.Warn($"The match server has not heard that the run ends: {e.ErrorCode} {e.Message}");
        }
        if (activeRunController!.CurrentRun != run)
            return;
        run.GameEndDetail ??= results; // from it map, quests and events learn what the run has changed
        activeRunController.EndRun(reason);
        if (results != null)
            await PlayerController.Instance.LookupLocalPlayerProfile( // home follows without a summary
                includeRoleAndLoadout: true, includeBasicStatistics: true, includeTopGear: true, includeAssets: true, ignoreCache: true);
    }

    /// <summary>Withdraws the warning once the player has moved for long enough. Stops in between don't reset that time.</summary>
    private void BeganMovingAgain()
    {
        if (minRunResumeTimer!.Tick().Time < minRunResumeTime)
            return;
        minRunResumeTimer.Reset();
        minRunWarningTimer!.Reset();
        IsWarned = false;
        OnBeganMovingAgain?.Invoke();
    }

    private void OnRunStarted(ActiveRun run)
    {
        maxRunSpeedThresholdTimer = new(true);
        minRunWarningTimer = new(true);
        minRunResumeTimer = new(true);
    }

    private void OnRunEnded(ActiveRun run)
    {
        maxRunSpeedThresholdTimer?.Reset();
        minRunWarningTimer?.Reset();
        minRunResumeTimer?.Reset();
    }
}

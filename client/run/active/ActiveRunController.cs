using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Owns the current run: creates it, updates it every frame, ends it and raises its events.</summary>
public partial class ActiveRunController : GameController<ActiveRunController>, IInitializableController, IUpdatableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ActiveRunController));

    public PanelStackSystem MainStack = null!;
    public PanelViewControllerProvider MainProvider = null!;

    /// <summary>The screen of a running battle.</summary>
    public PanelType ActiveBattleRunPanel = null!;

    public MotionTrackerAssetReference LocalMotionTrackerReference = null!;
    public MotionTrackerAssetReference LocalIndoorMotionTrackerReference = null!;
    public ClientNetworkedMotionTrackerAssetReference NetworkedMotionTrackerReference = null!;
    public ClientNetworkedMotionTrackerAssetReference NetworkedIndoorMotionTrackerReference = null!;

    /// <summary>The longest duration of a match, lobby included. Until then the player can rejoin it.</summary>
    public int DefaultRunMinutes;

    [NotAuthored] public DistinctSubscriberActionEvent<ActiveRun> RunStarted;
    [NotAuthored] public DistinctSubscriberActionEvent<ActiveRun> RunPaused;
    [NotAuthored] public DistinctSubscriberActionEvent<ActiveRun> RunResumed;

    /// <summary>Raised before <see cref="CurrentRun"/> is cleared, with <see cref="LastRunDetails"/> set.</summary>
    [NotAuthored] public DistinctSubscriberActionEvent<ActiveRun> RunEnded;

    [NotAuthored] public DistinctSubscriberActionEvent<RunPace> RunPaceChanged;
    [NotAuthored] public DistinctSubscriberActionEvent RunResumedAfterReconnect;

    /// <summary>Seconds past the run's length after which the run ends without an end message from the server.</summary>
    [Authored] internal double missedEndRunTimeDelay;

    public ActiveRun? CurrentRun { get; private set; }

    /// <summary>Null from the start of a run until its end.</summary>
    public PostRunDetails? LastRunDetails { get; private set; }

    public bool IsInLobby { get; private set; }
    public bool IsRunning { get; private set; }

    /// <summary>Pauses the screen only: the run goes on.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>The match has been rejoined, but the server has not sent its state yet.</summary>
    public bool IsReconnecting { get; private set; }

    public IMotionTracker? LocalMotionTracker { get; private set; }
    public IMotionTracker? NetworkedMotionTracker { get; private set; }
    public IMotionTracker? LocalIndoorMotionTracker { get; private set; }
    public IMotionTracker? NetworkedIndoorMotionTracker { get; private set; }

    public bool IsInRun => IsInLobby || IsRunning;
    public bool IsRunLocallySimulated => CurrentRun is { IsLocallySimulated: true };

    /// <summary>The run's players; outside a run, the party's members.</summary>
    public IEnumerable<BasePlayerDetail> Team => IsInRun && CurrentRun != null ? CurrentRun.Players.Values : PartyController.Instance.Players;

    /// <summary>The summed health of the party, else of the run's players, else of the local player.</summary>
    public int StartingTeamHealth => PartyController.Instance.IsInParty ? PartyController.Instance.Players.Sum(HealthOf)
        : IsInRun ? CurrentRun!.Players.Values.Sum(HealthOf) // a match that couldn't be entered stays the current run, without players
        : HealthOf(PlayerController.Instance.EquippedGear, PlayerController.Instance.EquippedGearLevel);

    public void Initialize() => LoadTrackers().Forget();

    /// <summary>Stops listening; it does not end a run.</summary>
    public FrameTask Dispose()
    {
        SetListeningToActiveRunMessage(false);
        return FrameTask.CompletedTask;
    }

    public void PauseRun()
    {
        if (!IsRunning)
        {
            log.Error("Trying to pause but we are not running!");
            return;
        }

        IsPaused = true;
        RunPaused.Invoke(CurrentRun!);
    }

    public void ResumeRun()
    {
        if (!IsRunning)
        {
            log.Error("Trying to resume but we are not running!");
            return;
        }

        IsPaused = false;
        RunResumed.Invoke(CurrentRun!);
    }

    /// <summary>The cadence that goes with a speed at the tracker's stride.</summary>
    public int GetStepsPerMinute(PaceValue speed)
    {
        var stride = (CurrentRun?.Speedometer ?? LocalIndoorMotionTracker)?.AccelerometerConfig.AverageStrideLength.Feet ?? 0;
        var distance = new DistanceValue(speed.KilometersPerHour / 60).Feet;
        return stride > 0 ? (int)MathF.Round(distance / stride) : 0;
    }

    /// <summary>The average cadence of a finished run.</summary>
    public int GetStepsPerMinute(DistanceGauge gauge) => GetStepsPerMinute(gauge.AverageSpeed);

    protected override void OnDisable()
    {
        CurrentRun = null;
        IsInLobby = IsRunning = IsPaused = IsReconnecting = false;
        RunStarted = new();
        RunPaused = new();
        RunEnded = new();
    }

    private async FrameTask LoadTrackers()
    {
        LocalMotionTracker = await LocalMotionTrackerReference.LoadCached();
        NetworkedMotionTracker = await NetworkedMotionTrackerReference.LoadCached();
        LocalIndoorMotionTracker = await LocalIndoorMotionTrackerReference.LoadCached();
        NetworkedIndoorMotionTracker = await NetworkedIndoorMotionTrackerReference.LoadCached();
    }

    private static int HealthOf(BasePlayerDetail player) => HealthOf(player.Gear, player.GearLevel);

    private static int HealthOf(Gear? gear, int level) => gear.Exists() ? gear.GetGearFromLevel(level).Health : 0;
}

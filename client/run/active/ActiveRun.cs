using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>The client's state of one run, from the lobby to its end.</summary>
public class ActiveRun
{
    protected readonly ActiveRunController activeRunController = ActiveRunController.Instance;
    protected readonly DownstreamController downstreamController = DownstreamController.Instance;
    protected readonly PlayerController playerController = PlayerController.Instance;

    public ActiveRun(string missionAreaId, bool isLocallySimulated, IMotionTracker speedometer)
    {
        MissionAreaId = missionAreaId;
        IsLocallySimulated = isLocallySimulated;
        Speedometer = speedometer;

        activeRunController.RunResumed += OnRunResumed;
        activeRunController.RunPaused += OnRunPaused;
        activeRunController.RunEnded += OnRunEnded;
        downstreamController.GameEnd += OnGameEnd;
        downstreamController.OutroObjectiveUpdate += OnOutroObjective;
    }

    /// <summary>Empty for a run that is simulated here.</summary>
    public string MissionAreaId { get; }

    /// <summary>The mission; null until the players are known.</summary>
    public ContentDefinition? Definition { get; set; }

    public IMotionTracker Speedometer { get; }
    public TimeSpan TimeElapsed { get; set; }

    /// <summary>The time of the phone's latest location fix.</summary>
    public DateTimeOffset LatestFix { get; set; }

    /// <summary><see cref="TimeSpan.MaxValue"/> until the first status message.</summary>
    public TimeSpan RunLength { get; set; } = TimeSpan.MaxValue;

    /// <summary>Set when the run is over; the controller ends it in the next frame.</summary>
    public bool RunEnded { get; set; }

    /// <summary>Played on this phone, without a match server.</summary>
    public bool IsLocallySimulated { get; }

    public bool HasInitialPlayerList { get; set; }
    public bool OutroObjectiveReceived { get; private set; }

    /// <summary>Everybody by id, this player included.</summary>
    public Dictionary<string, PlayerDetail> Players { get; } = [];

    /// <summary>The other players by id.</summary>
    public Dictionary<string, PlayerDetail> RemotePlayers { get; } = [];

    public GameEndDetail? GameEndDetail { get; set; }

    /// <summary>Moves the run's clock on by one frame.</summary>
    public virtual void Tick() => TimeElapsed += TimeSpan.FromSeconds(Time.Delta);

    public virtual void OnRunEnded(ActiveRun run)
    {
        activeRunController.RunResumed -= OnRunResumed;
        activeRunController.RunPaused -= OnRunPaused;
        activeRunController.RunEnded -= OnRunEnded;
        downstreamController.GameEnd -= OnGameEnd;
        downstreamController.OutroObjectiveUpdate -= OnOutroObjective;
    }

    public virtual void OnRunPaused(ActiveRun run) { }

    public virtual void OnRunResumed(ActiveRun run) { }

    public virtual void OnGameEnd(GameEndDetail detail)
    {
        GameEndDetail = detail;
        RunEnded = true;
    }

    public virtual void OnOutroObjective(OutroObjectiveDetail detail) => OutroObjectiveReceived = true;
}

using Trailvex.Client.Host;

namespace Trailvex.Client.Run;

/// <summary>Owns the locally simulated battle and updates it every frame.</summary>
public class LocalSimController : GameController<LocalSimController>, IUpdatableController, IBotRunReporter
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LocalSimController));

    /// <summary>Null while no simulated run exists.</summary>
    public LocalBattleRun? Current { get; private set; }

    public void InitializeSim(LocalBattleRun game)
    {
        Current = game;
        ActiveRunController.Instance.RunEnded += OnRunEnded;
    }

    /// <summary>Starts the battle's clock.</summary>
    public void StartSim() => Current?.Start();

    public void AddRemotePlayers() => Current!.AddRemotePlayers();

    public void Update()
    {
        if (Current is { Started: true } battle)
            battle.Update(Durations.FromSeconds(Time.Delta));
    }

    public void FastForward(FastForwardRequest message) => Current?.FastForward(message.TimeAmount);

    public void Dispose() => Current?.Dispose();

    /// <summary>Reports a runner's pace and distance to the battle. Throws when there is no battle.</summary>
    /// <param name="pace">The pace from now on.</param>
    /// <param name="titleID">The player or bot.</param>
    /// <param name="runDistance">The total distance, or the distance to add.</param>
    /// <param name="overwriteTotalDistance">True when <paramref name="runDistance"/> is the total.</param>
    public void UpdatePlayerPace(RunPace pace, string titleID, DistanceValue runDistance, bool overwriteTotalDistance)
    {
        if (Battle.FindPlayer(titleID) is not { } player)
        {
            log.Error($"Tried to update pace for player, but the id is not in the sim as player! ID: {titleID}");
            return;
        }

        player.CurrentRunPace = pace;
        if (overwriteTotalDistance)
            player.ThreadSafeRunDistance.Value = runDistance.Kilometers;
        else
            player.ThreadSafeRunDistance.Add(runDistance.Kilometers);
    }

    public void SetPlayerBaselinePace(PaceValue speed, string titleID)
    {
        if (Battle.FindPlayer(titleID) is { } player)
            player.BaselinePace = speed.KilometersPerHour;
        else
            log.Error($"Tried to set Baseline Speed for player, but the id is not in the sim as player! ID: {titleID}");
    }

    void IBotRunReporter.UpdatePlayerPace(RunPace runPace, string titleEntityId, float distance, bool overwriteTotalDistance) =>
        UpdatePlayerPace(runPace, titleEntityId, new DistanceValue(distance), overwriteTotalDistance);

    private LocalBattleRun Battle => Current ?? throw new NotSupportedException("This run type is not supported!");

    private void OnRunEnded(ActiveRun run)
    {
        ActiveRunController.Instance.RunEnded -= OnRunEnded;
        Current?.Dispose();
        Current = null;
    }
}

using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Client.Matchmaking;

// Locally simulated lobbies. The screens and the run receive the messages that a match server would send.
public partial class MatchmakingController
{
    /// <summary>Starts the lobby of a first run in the background.</summary>
    public void SimulateLobby(FTUEConfiguration ftueConfig) => SimulateLobby(ftueConfig, "FTUE").Forget();

    /// <summary>Starts the lobby of a pace calibration or pace test in the background.</summary>
    public void SimulateLobby(BaselineConfiguration baselineConfiguration) => SimulateLobby(baselineConfiguration, "CALIBRATION").Forget();

    /// <summary>Starts a lobby for any mission in the background. A null config means the default one.</summary>
    public void SimulateLobby(ContentDefinition contentDefinition, LocalSimConfig? localSimConfig) =>
        SimulateForcedLobby(contentDefinition, localSimConfig).Forget();

    private async FrameTask SimulateLobby(LobbyConfiguration lobby, string kind)
    {
        log.Info($"[LOCAL] Simulating a local lobby ({kind})\nConfiguration{lobby.Name}");
        var run = await CreateRun(lobby.LocalSimConfig.Type);
        await lobby.LoadCachedAssetReferencesAsync();
        await PlayLobby(run, lobby.ContentDef!, lobby.LocalSimConfig, lobby);
    }

    private async FrameTask SimulateForcedLobby(ContentDefinition mission, LocalSimConfig? config)
    {
        if (!config.Exists())
        {
            log.Info("[LOCAL] Local Sim Config is null. Loading default cached configuration.");
            config = await defaultLocalSimConfig.LoadCached();
            await config.LoadCachedAssetReferencesAsync();
        }
        log.Info($"[LOCAL] Simulating a local lobby (Forced Local)\nContent: {mission.Name}\nLocal sim config: {config.Name}");
        await PlayLobby(await CreateRun(ScheduledRunType.BATTLE), mission, config);
    }

    private static async FrameTask<ActiveRun> CreateRun(ScheduledRunType type)
    {
        await ActiveRunController.Instance.CreateLocalSimRun(type);
        return ActiveRunController.Instance.CurrentRun!;
    }

    /// <summary>Adds the simulated players, counts down and starts the run. Returns early when the player leaves the lobby.</summary>
    /// <param name="lobby">Null for a forced lobby.</param>
    private async FrameTask PlayLobby(ActiveRun run, ContentDefinition mission, LocalSimConfig config, LobbyConfiguration? lobby = null)
    {
        var ftue = lobby as FTUEConfiguration;
        if (HasLeft(run))
            return;
        localSimController.InitializeSim(new LocalBattleRun(ClientEternalContext.Instance, mission, config, prepareOnInit: true));

        if (ftue != null)
        {
            log.Info("[LOCAL] Processing FTUE configuration for adding players.");
            await WaitForTutorial(run, ftue.AddPlayers, ftue.AddPlayersTutorialStateReached);
            if (HasLeft(run))
                return;
        }
        localSimController.AddRemotePlayers();
        log.Info("[LOCAL] Remote players added to the simulation.");

        if (ftue != null)
        {
            log.Info("[LOCAL] Processing FTUE configuration for starting countdown.");
            await WaitForTutorial(run, ftue.StartCountdown, ftue.StartCountdownTutorialStateReached);
        }
        await CountDown(run, config.LobbyTime, logsEverySecond: ftue != null);
        if (HasLeft(run))
            return;

        run.Definition = mission;
        log.Info("[LOCAL] Content definition updated for the current run." + (lobby == null ? $" def: {mission.Name}" : ""));
        var prefix = ftue == null ? "[LOCAL] " : "";
        localSimController.StartSim();
        log.Info(prefix + "Simulation started.");
        downstreamController.SimulateReceivedMessage(new LobbyEndDetail());
        log.Info(prefix + "Lobby ended and run started.");
    }

    private async FrameTask CountDown(ActiveRun run, int seconds, bool logsEverySecond)
    {
        if (seconds < 1)
            return;

        for (var left = seconds; left >= 0; left--)
        {
            if (logsEverySecond || left == seconds)
                log.Info($"[LOCAL] Simulating lobby status updates for {seconds} seconds.");
            await FrameTask.Delay(TimeSpan.FromSeconds(1));
            if (HasLeft(run))
                return;
            downstreamController.SimulateReceivedMessage(new LobbyStatusDetail { LobbyTimer = TimeSpan.FromSeconds(left) });
        }
    }

    /// <summary>The end of the tutorial also ends a wait for one of its states: that state will not come, and this lobby has no exit.</summary>
    private FrameTask WaitForTutorial(ActiveRun run, FTUEConfiguration.AdvanceState until, int state)
    {
        return until switch
        {
            FTUEConfiguration.AdvanceState.TutorialCompletion => FrameTask.WaitUntil(IsOver),
            FTUEConfiguration.AdvanceState.TutorialStateReached => FrameTask.WaitUntil(() => tutorialController.CurrentActiveState == state || IsOver()),
            _ => FrameTask.CompletedTask,
        };

        bool IsOver() => !tutorialController.CurrentActive.Exists() || HasLeft(run);
    }

    private static bool HasLeft(ActiveRun run) => ActiveRunController.Instance.CurrentRun != run;
}

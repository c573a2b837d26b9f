/*
 * Runs a battle from a mission and a LocalSimConfig, and hands its player lists, status and result
 * to DownstreamController as simulated received messages. AddPlayers creates the characters and
 * collects their details in firstPlayers, which OnPrepared then sends, so the players have to be
 * added before that. Remote players come either with this first list or later through
 * AddRemotePlayers, depending on the config. Summarize builds the result that OnEnded sends, and
 * FindPlayer lets LocalSimController match pace reports to characters.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>A battle simulated on the client. Its messages arrive through the realtime channel, like a match server's.</summary>
public class LocalBattleRun : BattleDriver
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LocalBattleRun));

    /// <summary>
    /// Collects the details from AddPlayers until OnPrepared adds the mission's id and sends the
    /// list.
    /// </summary>
    private readonly PlayerListDetail firstPlayers = new();

    /// <param name="eternalContext">The backend as this client sees it.</param>
    /// <param name="definition">The mission.</param>
    /// <param name="config">Who plays, and for how long.</param>
    /// <param name="prepareOnInit">Sets the battle up at once; its time begins with <see cref="GameThread.Start"/>.</param>
    public LocalBattleRun(IEternalContext? eternalContext, ContentDefinition? definition, LocalSimConfig config, bool prepareOnInit)
        : base(eternalContext, Require(definition), TimeSpan.FromMinutes(config.RunLength))
    {
        // The trace log and Config have to be set before the Update below, because setting the
        // battle up leads to overrides such as AddPlayers that read Config. The base constructor
        // has already run by now, so code reached from there can't use Config.
        Tracelog.Current = new EngineTracelog();
        Config = config;
        log.Info("Initialized");
        if (prepareOnInit)
            Update(Durations.FromSeconds(Time.Delta));
    }

    public LocalSimConfig Config { get; }

    /// <summary>
    /// The override replaces the base value outright; a configured TeamHealth of 100 gives 100,
    /// however many players there are.
    /// </summary>
    protected override float TeamMaxHealth => Config.OverrideTeamHealth ? Config.TeamHealth : base.TeamMaxHealth;

    /// <summary>Adds the configured remote players, one after the other.</summary>
    public override void AddRemotePlayers()
    {
        foreach (var entry in Config.RemotePlayers)
        {
            // The character enters the battle before its join message goes out, so whoever handles
            // the message can already find the player.
            var player = AddPlayerFromConfig(entry!, isLocal: false);
            // Has to follow AddPlayerFromConfig: a RemoteBotPlayer works out its level only while
            // its character is created and reports 1 until then.
            player.GearLevel = entry!.GearLevel;
            DownstreamController.Instance.SimulateReceivedMessage(new PlayerJoinDetail { Player = player });
        }
    }

    /// <summary>The player's results so far.</summary>
    public GameEndDetail Summarize()
    {
        // Only the local player's objectives count here: two of them worth 10 and 25 points give
        // 35.
        var objectives = GameContext.ObjectiveLog!.GetPlayerObjectiveLogs(PlayerController.Instance.Id!);
        // Distance and speed come from the active run's speedometer and the time from the battle,
        // so the current run must still exist when the battle ends.
        var run = ActiveRunController.Instance.CurrentRun!;
        return new()
        {
            ContentDefinitionId = run.Definition?.Id,
            EnemiesDefeated = EnemiesDefeated,
            Points = objectives.Sum(objective => objective.Points),
            PercentSuccess = PlayerObjectiveLog.PercentSuccess(objectives),
            MissionObjectives = objectives,
            PlayTime = TotalTimeElapsed,
            TotalDistanceKm = run.Speedometer.TotalDistance.Kilometers,
            AvgSpeedKmPerHr = (run.Speedometer.TotalDistance / TotalTimeElapsed).KilometersPerHour,
        };
    }

    /// <summary>The character of the player with that id; null for somebody who doesn't play.</summary>
    internal IPlayerContext? FindPlayer(string titleId)
    {
        // Bots are found too, since they join as IPlayerContext. If an id occurs twice, the first
        // member wins.
        foreach (var member in PlayerTeam.Members)
            if (member is IPlayerContext player && player.TitleEntityId == titleId)
                return player;
        return null;
    }

    /// <summary>
    /// The local player comes first in the list. With AddRemotePlayersOnStart the others follow
    /// here, and AddRemotePlayers must then not be called, as it would add them a second time.
    /// </summary>
    protected override void AddPlayers()
    {
        firstPlayers.Players.Add(AddPlayerFromConfig(Config.LocalPlayer!, isLocal: true));
        if (!Config.AddRemotePlayersOnStart)
            return;
        foreach (var entry in Config.RemotePlayers)
            firstPlayers.Players.Add(AddPlayerFromConfig(entry!, isLocal: false));
    }

    protected override void OnPrepared()
    {
        log.Info("Sending out first player list detail");
        firstPlayers.ContentDefinitionId = ContentDef.Id;
        DownstreamController.Instance.SimulateReceivedMessage(firstPlayers);
    }

    protected override void SendStatus(BattleRunStatusDetail status) => DownstreamController.Instance.SimulateReceivedMessage(status);

    protected override void OnEnded()
    {
        var result = Summarize();
        DownstreamController.Instance.SimulateReceivedMessage(result);
        log.Info($"Sending Game End Detail -- Points: {result.Points}, EnemiesDefeated: {result.EnemiesDefeated}, Success %: {result.PercentSuccess}");
    }

    /// <summary>
    /// Puts the character into the battle and returns the details that describe the same player to
    /// the client. Both take their id from the entry's TitleID, which keeps them matched.
    /// </summary>
    private PlayerDetail AddPlayerFromConfig(LocalSimConfig.Player entry, bool isLocal)
    {
        AddPlayer(entry.CreateNewContext(isLocal, GameContext));
        return entry.CreatePlayerDetail();
    }

    /// <summary>
    /// Runs while the arguments of the base constructor are evaluated, so a missing mission is
    /// logged and thrown before any part of the battle is built.
    /// </summary>
    private static ContentDefinition Require(ContentDefinition? definition)
    {
        if (definition.Exists())
            return definition;
        log.Error("Cannot create local sim with a null definition");
        throw new ArgumentNullException(nameof(definition));
    }
}

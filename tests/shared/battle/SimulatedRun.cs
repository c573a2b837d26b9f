using System.Runtime.ExceptionServices;

namespace OskelShared.Tests;

/// <summary>
/// A whole run with the game's own content: one player with the first gear and two bots, in an area whose threat is
/// that of their gear.
/// </summary>
public sealed class SimulatedRun(string mission, double minutes, int gearLevel = 1)
    : BattleDriver(null, GameContent.Store.Get<ContentDefinition>("missions/" + mission), TimeSpan.FromMinutes(minutes)), IBotRunReporter
{
    /// <summary>In km/h.</summary>
    private static readonly Dictionary<RunPace, float> speeds = new() { [RunPace.Stopped] = 0, [RunPace.Slow] = 7, [RunPace.Normal] = 10, [RunPace.Fast] = 13 };

    private readonly RewardedPlayer rewarded = new();
    private ExceptionDispatchInfo? failure;

    public readonly List<BattleRunStatusDetail> Statuses = [];
    public readonly List<(SkillContext.State From, SkillContext.State To)> PlayersSkillPhases = [];

    public TestPlayer Player { get; private set; } = null!;
    public IReadOnlyDictionary<string, int> Rewards => rewarded.Rewards;
    public new ITeamContext PlayerTeam => base.PlayerTeam;

    /// <summary>Runs to the end, at one pace for the first 20 seconds of each minute and at another for the rest.</summary>
    public SimulatedRun Play(RunPace first, RunPace rest)
    {
        for (var tick = 0; State != GameThreadState.Finished; tick++)
            Step(tick % 120 < 40 ? first : rest);
        return this;
    }

    public void Step(RunPace pace)
    {
        if (Player is not null)
        {
            Player.CurrentRunPace = pace;
            Player.ThreadSafeRunDistance.Value += speeds[pace] / 7200;
        }
        Update(TickTime);
        failure?.Throw();
    }

    void IBotRunReporter.UpdatePlayerPace(RunPace runPace, string titleEntityId, float distance, bool overwriteTotalDistance)
    {
        foreach (var member in PlayerTeam.Members)
        {
            if (member is not IPlayerContext bot || bot.TitleEntityId != titleEntityId)
                continue;
            bot.CurrentRunPace = runPace;
            bot.ThreadSafeRunDistance.Value += distance;
        }
    }

    protected override void AddPlayers()
    {
        GameContext.SetValue(GameContent.Store.Get<GlobalVariableDefinition>("variables/ThreatLevel"), new IntValue(gearLevel));
        Player = new("ada") { EternalPlayerContext = rewarded.Context };
        Join(Player, GameContent.Store.Get<Gear>("gear/GaleCleats"));
        foreach (var skill in Player.Equipment[0].Skills)
            skill.OnStateChanged += (_, from, to) => PlayersSkillPhases.Add((from, to));

        foreach (var name in new[] { "Tobi", "Mirela" })
        {
            var personality = GameContent.Store.Get<BotPersonality>("bots/" + name);
            Join(new RunBotSession(new LocalBattleBotAIContext(personality, this)) { TitleEntityId = personality.Id }, personality.GearWithLevel.Gear!);
        }
    }

    /// <summary>A battle swallows the exception of a failed tick; keep it, so that the test fails.</summary>
    protected override void Tick(TimeSpan elapsedTime)
    {
        try
        {
            base.Tick(elapsedTime);
        }
        catch (Exception error)
        {
            failure ??= ExceptionDispatchInfo.Capture(error);
        }
    }

    protected override void SendStatus(BattleRunStatusDetail status) => Statuses.Add(status);

    protected override void OnEnded() { }

    private void Join<T>(T player, Gear gear) where T : CharacterContext, IPlayerContext
    {
        player.Equipment.Add(gear.CreateNewContext(player, gearLevel));
        AddPlayer(player);
    }
}

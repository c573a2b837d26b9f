using log4net;

namespace OskelShared.Package.Simulation;

/// <summary>
/// Runs a mission: the intro, its objectives in a cycle for as long as the time lasts, then the outro.
/// A subclass says who plays, where the messages go and what happens at the end.
/// </summary>
public abstract class BattleDriver : GameThread
{
    public const int BattleTps = 2;

    private static readonly ILog log = LogManager.GetLogger(nameof(BattleDriver));

    /// <param name="eternalContext">The players' persistent backend, or null.</param>
    /// <param name="definition">The mission.</param>
    /// <param name="runTime">The length of the run; the live objective and the outro may go beyond it.</param>
    /// <param name="matchId">The id under which rewards are granted; null generates one.</param>
    protected BattleDriver(IEternalContext? eternalContext, ContentDefinition definition, TimeSpan runTime, string? matchId = null) : base(runTime, BattleTps)
    {
        ContentDef = definition;
        GameContext = new BattleGameContext(eternalContext, new MissionObjectiveLogService()) { MatchId = matchId ?? Guid.NewGuid().ToString() };
        InitializeGameContextGlobalVariablesWithDefaults();
    }

    public BattleGameContext GameContext { get; }
    public ContentDefinition ContentDef { get; }

    /// <summary>The index of the next entry. It keeps growing when the list starts over, and triggers may change it.</summary>
    public int ObjectiveIndex { get; set; }
    public bool OutroPlayed { get; private set; }

    /// <summary>Whether an objective is live or about to start.</summary>
    public bool IsAnyObjectivePlayingRightNow => GameContext.CurrentObjective is not null || GameContext.ContainsEffect<AdvanceObjectiveEffect>();

    /// <summary>The enemies that the team has beaten, including one whose objective has not left the team yet.</summary>
    public int EnemiesDefeated => (GameContext.PlayerTeam?.CompletedEnemyObjectives ?? 0)
        + (GameContext.CurrentObjective is ObjectiveContext { ObjectiveState: ObjectiveState.Completed, TheObjective: EnemyObjective } ? 1 : 0);

    protected ITeamContext PlayerTeam => GameContext.PlayerTeam!;

    /// <summary>The team's maximum health, as sent in the status.</summary>
    protected virtual float TeamMaxHealth => PlayerTeam.StartingHealth;

    public int GetObjectiveIndex() => ObjectiveIndex;

    public void SetObjectiveIndex(int index) => ObjectiveIndex = index;

    /// <summary>Negative once the time is over.</summary>
    public TimeSpan GetTotalGameTimeRemaining() => EndTime - TotalTimeElapsed;

    /// <summary>Sets the mission's initial variables on the battle.</summary>
    public void InitializeGameContextGlobalVariablesWithDefaults() => GameContext.SetValues(ContentDef.InitialVariables?.InitialGlobalVariables?.ConvertAll(
        pair => new VariableValuePair(pair.Variable, pair.InitialValue.ProvideIn<IGameContext>(GameContext))));

    /// <summary>Adds nobody by default: real players join by themselves. A battle that simulates other players overrides it.</summary>
    public override void AddRemotePlayers() { }

    /// <summary>Lets the live objective finish and the outro play, then ends the battle.</summary>
    public void EndGameNow() => EndTime = TotalTimeElapsed;

    /// <summary>Puts the first players into the team with <see cref="AddPlayer"/>.</summary>
    protected abstract void AddPlayers();

    /// <summary>Called when the team is complete and the first objective is scheduled.</summary>
    protected virtual void OnPrepared() { }

    protected abstract void SendStatus(BattleRunStatusDetail status);

    /// <summary>Called after the outro.</summary>
    protected abstract void OnEnded();

    /// <summary>Puts a player into the team, at any time, with full health.</summary>
    protected void AddPlayer(IPlayerContext player)
    {
        player.Health = player.StartingHealth;
        PlayerTeam.AddTeamMember(player);
        PlayerTeam.Health += player.Health;
    }

    protected override void Prepare()
    {
        log.Info("Preparing game.");
        ChangeObjectiveIndexTrigger.GetObjectiveIndex = GetObjectiveIndex;
        ChangeObjectiveIndexTrigger.SetObjectiveIndex = SetObjectiveIndex;
        ChangeObjectiveIndexTrigger.EndTheGame = EndGameNow;
        CurrentTimeRemaining.GetTimeRemaining = GetTotalGameTimeRemaining;

        GameContext.AddCharacter(new TeamContext());
        AddPlayers();
        PlayerTeam.Health = PlayerTeam.StartingHealth;

        log.Info("Preparing first objective of the game.");
        if (ContentDef.IntroObjectiveEntry?.ResolveDynamicObjectiveValue(GameContext) is not { } intro)
        {
            log.Error($"No intro objective found in ContentDefinition {ContentDef.Name}");
            return;
        }
        if (intro is ExpositionObjective)
            log.Info($"Intro objective {intro.Name} with ID={intro.Id} found configured in ContentDefinition {ContentDef.Name} - Preparing intro objective.");
        else
            log.Warn($"No intro objective configured in ContentDefinition {ContentDef.Name} - Preparing first objective of the game.");
        log.Info($"First objective entry found for Objective ID={intro.Id} - Preparing first objective of the game.");
        GameContext.AddEffect(new AdvanceObjectiveEffect { ObjectiveEntry = intro is ExpositionObjective ? ContentDef.IntroObjectiveEntry : TakeNextEntry() });
        OnPrepared();
        log.Info($"Prepared first objective to begin after {ContentDef.StartTimeSpan:hh':'mm':'ss}");
    }

    /// <summary>The status sent here reflects the previous tick.</summary>
    protected override void Tick(TimeSpan elapsedTime)
    {
        BroadcastUpdates();
        GameContext.Update(elapsedTime);
    }

    protected override bool ReadyToEnd()
    {
        if (IsAnyObjectivePlayingRightNow)
            return false;

        if (TotalTimeElapsed <= EndTime)
        {
            log.Info("Previously live objective ended.");
            var entry = ChooseNextEntry();
            log.Info(Describe(entry) is var (_, name, id) ? $"Preparing next objective: {name} (Id={id})" : "Preparing milestone.");
            PrepareObjective(entry);
            return false;
        }

        if (OutroPlayed || ContentDef.OutroObjectiveEntry?.ResolveDynamicObjectiveValue(GameContext) is not { } outro)
            return true;
        log.Info($"The run is over. Playing outro objective: {outro.Name} (Id={outro.Id})");
        PrepareObjective(ContentDef.OutroObjectiveEntry);
        OutroPlayed = true;
        return false;
    }

    protected override void End()
    {
        try
        {
            OnEnded();
        }
        finally
        {
            ChangeObjectiveIndexTrigger.GetObjectiveIndex = null;
            ChangeObjectiveIndexTrigger.SetObjectiveIndex = null;
            ChangeObjectiveIndexTrigger.EndTheGame = null;
            CurrentTimeRemaining.GetTimeRemaining = null;
        }
    }

    private void BroadcastUpdates()
    {
        var enemy = GameContext.FindFirst<INpcContext>();
        SendStatus(new BattleRunStatusDetail
        {
            Players = [.. PlayerTeam.Members.Where(member => member.Dirty).Cast<IPlayerContext>().Select(player => new BattleTeamDetailPlayer
            {
                TitleId = player.TitleEntityId,
                Pace = player.CurrentRunPace,
                Equipment = player.Equipment,
            })],
            RunLength = RunTime,
            TimeElapsed = TotalTimeElapsed,
            TeamHealth = PlayerTeam.Health,
            TeamMaxHealth = TeamMaxHealth,
            EnemyHealth = enemy?.Health ?? 0,
            EnemyStartingHealth = enemy?.StartingHealth ?? 0,
            CompletedObjectives = PlayerTeam.CompletedEnemyObjectives,
            HasSetBaseline = PlayerTeam.HasSetBaseline,
            EnemyObjective = (GameContext.CurrentObjective as ObjectiveContext)?.TheObjective as EnemyObjective,
        });
        GameContext.ResetDirty();
    }

    private IContentDefinitionObjectiveEntry TakeNextEntry()
    {
        var entries = ContentDef.ObjectiveEntries;
        var position = ObjectiveIndex++ % entries.Count;
        return entries[position < 0 ? position + entries.Count : position];
    }

    /// <summary>The next entry. Baseline-pace objectives are played on the first pass only.</summary>
    private IContentDefinitionObjectiveEntry ChooseNextEntry()
    {
        var entry = TakeNextEntry();
        return ObjectiveIndex >= ContentDef.ObjectiveEntries.Count && Resolve(entry) is SetBaselineObjective ? TakeNextEntry() : entry;
    }

    private BaseObjective? Resolve(IContentDefinitionObjectiveEntry entry) =>
        (entry as ContentDefinitionObjectiveEntry)?.ResolveDynamicObjectiveValue(GameContext);

    /// <summary>Describes an entry for the log; null for a milestone. A computed objective is not chosen until it starts, so its value is described.</summary>
    private static (string Kind, string Name, string Id)? Describe(IContentDefinitionObjectiveEntry entry) =>
        (entry as ContentDefinitionObjectiveEntry)?.ObjectiveValue switch
        {
            null => null,
            ObjectiveValue { TheValue: { } objective } => (objective.GetType().Name, objective.Name, objective.Id),
            var computed => (computed.GetType().Name, computed.DescribeValue, "not chosen yet"),
        };

    private void PrepareObjective(IContentDefinitionObjectiveEntry nextObjectiveEntry)
    {
        GameContext.AddEffect(new AdvanceObjectiveEffect { ObjectiveEntry = nextObjectiveEntry });
        log.Info(Describe(nextObjectiveEntry) is var (kind, name, _)
            ? $"Prepared {kind} Objective: {name} to begin in {nextObjectiveEntry.WaitTimeBeforeStart:hh':'mm':'ss}"
            : "Prepared milestone triggers. They will fire on the next game frame.");
    }
}

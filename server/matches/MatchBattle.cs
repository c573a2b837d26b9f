namespace Trailvex.Server;

/// <summary>The battle of a match.</summary>
internal sealed class MatchBattle : BattleDriver, IBotRunReporter
{
    private readonly Action<BattleRunStatusDetail> sendStatus;
    private readonly Action end;
    private readonly List<IPlayerContext> team;
    private readonly HashSet<string> stoppedBots = [];

    /// <param name="world">The backend behind the players.</param>
    /// <param name="matchId">What the players are rewarded for.</param>
    /// <param name="mission">The mission, with what its area changes in it.</param>
    /// <param name="length">The length of the run.</param>
    /// <param name="runners">The human players who are present at the start.</param>
    /// <param name="bots">The bots that fill the free places.</param>
    /// <param name="sendStatus">Sends the battle's status to all players.</param>
    /// <param name="end">Called after the outro.</param>
    public MatchBattle(
        ServerWorld world, string matchId, WeightedMissionAreaContentDefinitionEntry mission, TimeSpan length,
        IEnumerable<RunnerCharacter> runners, IEnumerable<MatchBot> bots, Action<BattleRunStatusDetail> sendStatus, Action end)
        : base(world, mission.Mission!, length, matchId)
    {
        (this.sendStatus, this.end) = (sendStatus, end);
        team = [.. runners, .. bots.Select(bot => bot.CreateCharacter(this))];
        foreach (var change in mission.OverrideMissionVariables.GlobalVariables)
            GameContext.SetValue(change.CurrentVariable!, change.Value.ProvideIn<IGameContext>(GameContext));
    }

    /// <summary>Adds a player to the running battle.</summary>
    public void Join(RunnerCharacter runner)
    {
        team.Add(runner);
        if (State != GameThreadState.Preparing)
            AddPlayer(runner);
    }

    /// <summary>Lets a bot stand still, like a player who has left. The team keeps the distance that it has run.</summary>
    public void Stop(MatchBot bot)
    {
        stoppedBots.Add(bot.Personality.Id);
        team.Find(player => player.TitleEntityId == bot.Personality.Id)!.CurrentRunPace = RunPace.Stopped;
    }

    /// <summary>Gives a player who leaves during the outro the rewards of its end. Does nothing before the outro or after its end.</summary>
    public void PayOutro(RunnerCharacter runner)
    {
        if (!OutroPlayed || !IsAnyObjectivePlayingRightNow || GameContext.CurrentObjective is ExpositionObjectiveContext { HasEnded: true })
            return;
        var outro = ContentDef.OutroObjectiveEntry?.ResolveDynamicObjectiveValue(GameContext) as ExpositionObjective;
        foreach (var trigger in outro?.OnObjectiveCompletionTriggers.OfType<RewardPlayersTrigger>() ?? [])
            trigger.Reward!.ApplyReward(runner);
    }

    /// <summary>Makes the next status include every player.</summary>
    public void ShowAll()
    {
        foreach (var player in team)
            player.Dirty = true;
    }

    void IBotRunReporter.UpdatePlayerPace(RunPace runPace, string titleEntityId, float distance, bool overwriteTotalDistance)
    {
        if (stoppedBots.Contains(titleEntityId))
            return;
        var bot = team.Find(player => player.TitleEntityId == titleEntityId)!;
        bot.CurrentRunPace = runPace;
        bot.ThreadSafeRunDistance.Value = overwriteTotalDistance ? distance : bot.ThreadSafeRunDistance.Value + distance;
        bot.Dirty = true;
    }

    protected override void AddPlayers() => team.ForEach(AddPlayer);

    protected override void SendStatus(BattleRunStatusDetail status)
    {
        status.GroupDistance = team.Sum(player => player.ThreadSafeRunDistance.Value);
        foreach (var detail in status.Players)
            detail.Distance = team.Find(player => player.TitleEntityId == detail.TitleId)!.ThreadSafeRunDistance.Value;
        sendStatus(status);
    }

    protected override void OnEnded() => end();
}

/*
 * Steers a battle bot through five steps per update: it spends sprint time, decides on a skill,
 * adapts to the objective, runs and reports. The steps share the skill in use, two countdowns, the
 * unreported distance and the bot's current pace. Later steps build on earlier ones, so the
 * objective can override the pace chosen for a skill, and the distance is computed from the final
 * pace. Derived classes only deliver the resulting message. Each decision is also explained in the
 * trace log.
 */
namespace OskelShared.Package.Simulation;

/// <summary>
/// Every few seconds a bot picks a skill, then runs at the pace that the skill needs. It reports its pace and distance as a player's phone would.
/// </summary>
public abstract class BaseBattleBotAIContext<Tbotsession> : IBotAIContext where Tbotsession : RunBotSession
{
    /// <summary>
    /// In kilometres, so one metre. A bot at 9 km/h covers 0.0025 km per second and reaches it
    /// after 0.4 seconds.
    /// </summary>
    private const double ReportedDistance = 0.001;

    /// <summary>In kilometres per second.</summary>
    public float JogPace { get; set; }
    public float SprintPace { get; set; }

    /// <summary>Shares from 0 to 1.</summary>
    public float Endurance { get; set; }
    public float Proficiency { get; set; }
    public TimeSpan AttemptInterval { get; set; }
    public TimeSpan MinSkillUsageTime { get; set; }
    public RunPace DefaultRunPace { get; set; }
    public RunPace CollectionRunPace { get; set; }

    /// <summary>Sorted by ascending weight.</summary>
    public List<BotSkillWeight> BotSkillWeights { get; set; }
    public BotPersonality BotPersonality { get; set; }

    /// <summary>Kilometres since the last report.</summary>
    public double IntermmediateDistance { get; set; }
    public TimeSpan SkillDecisionTime { get; set; }

    /// <summary>How long the bot still sprints for its skill.</summary>
    public TimeSpan SkillUsageTime { get; set; }
    public SkillContext? SkillInUse { get; set; }

    protected BaseBattleBotAIContext(BotPersonality personality)
    {
        BotPersonality = personality;
        // The personality gives kilometres per hour, and dividing by 3600 turns 9 km/h into 0.0025
        // km per second. The pace is drawn once, so bots with the same personality can still
        // differ.
        JogPace = RandomUtils.NextFloat(personality.MinJogPace, personality.MaxJogPace) / 3600;
        SprintPace = RandomUtils.NextFloat(personality.MinSprintPace, personality.MaxSprintPace) / 3600;
        Endurance = personality.Endurance / 100f;
        Proficiency = personality.Proficiency / 100f;
        AttemptInterval = TimeSpan.FromSeconds(personality.AttemptInterval);
        MinSkillUsageTime = TimeSpan.FromSeconds(personality.MinSkillTimeSeconds);
        DefaultRunPace = personality.DefaultPace;
        CollectionRunPace = personality.CollectionPace;
        // The first decision comes after one full interval, not at the first update.
        SkillDecisionTime = AttemptInterval;
        // Entries without a positive weight are dropped, so their skills are not picked.
        BotSkillWeights = [.. personality.SkillWeights.Where(entry => entry.Weight > 0).OrderBy(entry => entry.Weight)];
    }

    public virtual BaseBotPersonalityConfiguration? Personality => BotPersonality;

    public virtual void Update(TimeSpan elapsedTime, RunBotSession runBotSession)
    {
        // Throws an InvalidCastException when the session is not of the type this context was
        // built for.
        var bot = (Tbotsession)runBotSession;
        SpendSprintTime(bot, elapsedTime);
        DecideOnSkill(bot, elapsedTime);
        FollowObjective(bot);
        Run(bot, elapsedTime);
        Report(bot);
    }

    /// <summary>Reports the bot's progress since the last message.</summary>
    protected abstract void SendPlayerRunUpdateMessage(Tbotsession botSession, PlayerRunUpdate runMessage);

    private void SpendSprintTime(Tbotsession bot, TimeSpan elapsed)
    {
        if (SkillInUse is null)
            return;

        // Time runs down while a skill is set, whether or not the skill itself is still active.
        SkillUsageTime -= elapsed;
        Tracelog.Current.Log("Updated remaining sprinting time. {0}s left.", SkillUsageTime.TotalSeconds);
        if (SkillUsageTime > TimeSpan.Zero)
            return;

        bot.CurrentRunPace = DefaultRunPace;
        SkillInUse = null;
        Tracelog.Current.Log("Bot stopped using skill. Endurance empty.");
    }

    private void DecideOnSkill(Tbotsession bot, TimeSpan elapsed)
    {
        // At most one decision is made per update. The countdown restarts from the full interval,
        // so time beyond zero isn't carried over: with 0.1 s left and a step of 0.3 s, the next
        // decision is again a whole interval away.
        SkillDecisionTime -= elapsed;
        if (SkillDecisionTime > TimeSpan.Zero)
            return;
        SkillDecisionTime = AttemptInterval;

        var skill = ChooseSkill(bot);
        if (skill is null)
        {
            bot.CurrentRunPace = DefaultRunPace;
            // A skill that is still set is cleared by SpendSprintTime in the next update, because
            // the time left is then no longer above zero.
            SkillUsageTime = TimeSpan.Zero;
            Tracelog.Current.Log("No skill will be used until next decision interval.");
        }
        else if (skill != SkillInUse)
        {
            // Reached only for a different skill. Continuing the same one leaves its remaining
            // sprint time as it is instead of extending it.
            StartUsing(skill, bot);
        }
    }

    private SkillContext? ChooseSkill(Tbotsession bot)
    {
        var decision = Tracelog.Current.StartDecision("Decide which skill to use.");
        try
        {
            var skill = FindUsableSkill(bot, decision);
            if (skill is null)
                return null;
            // Continuing a skill needs no roll; only starting one depends on proficiency.
            if (skill == SkillInUse)
            {
                Tracelog.Current.AddDecisionExplanation(decision, "Bot will continue to use its active skill with SkillId:" + SkillInUse.SkillId);
                return skill;
            }

            var roll = RandomUtils.NextFloat();
            Tracelog.Current.AddDecisionExplanation(decision, "Bot proficiency is {0}. Roll-the-dice yielded {1}.", Proficiency, roll);
            // With a proficiency of 0.7, a roll of 0.5 uses the skill and a roll of 0.8 skips it
            // until the next decision.
            return roll > Proficiency ? null : skill;
        }
        finally
        {
            // Closes the decision in the trace on each way out, including the early returns.
            Tracelog.Current.EndDecision(decision);
        }
    }

    private SkillContext? FindUsableSkill(Tbotsession bot, int decision)
    {
        // A skill that is warming up or active is kept while its condition still holds. If the
        // condition fails, another skill may be picked, but SkillInUse stays set until that one
        // starts or the sprint time ends.
        if (SkillInUse is { CurrentState: SkillContext.State.WarmUp or SkillContext.State.Active } current)
        {
            var prefix = "SkillId:" + current.SkillId;
            Tracelog.Current.AddDecisionExplanation(decision, prefix + " Active skill already in use by this bot.");
            if (CanUse(current, decision))
            {
                Tracelog.Current.AddDecisionExplanation(decision, prefix + " Skill in-use by bot is eligible for continued use.");
                return current;
            }
            Tracelog.Current.AddDecisionExplanation(decision, prefix + " Skill in-use by bot is not eligible for continued use.");
        }
        else
        {
            Tracelog.Current.AddDecisionExplanation(decision, "Bot has no skill in-use already.");
            // Forgetting the skill lets it be picked afresh: DecideOnSkill starts a skill only
            // when it differs from the one in use.
            SkillInUse = null;
        }
        return PickWeightedSkill(bot, decision);
    }

    private SkillContext? PickWeightedSkill(Tbotsession bot, int decision)
    {
        // Collects the stopped skills whose condition passes, keyed by id. When two pieces of gear
        // carry the same skill id, the later one wins.
        var eligible = new Dictionary<string, SkillContext>();
        foreach (var skill in bot.Equipment.SelectMany(gear => gear.Skills))
            if (skill.CurrentState == SkillContext.State.Stopped && CanUse(skill, decision))
                eligible[skill.SkillId ?? ""] = skill;

        var weights = BotSkillWeights.Where(entry => eligible.ContainsKey(entry.SkillId)).ToList();
        var sum = weights.Sum(entry => entry.Weight);
        // An eligible skill without a weight entry doesn't count, so the sum can be zero even when
        // some skills are usable.
        if (sum < 1)
        {
            Tracelog.Current.AddDecisionExplanation(decision, "Bot has no skills eligible for use at the moment.");
            return null;
        }

        // Draws in proportion to weight. With weights 2 and 3 the sum is 5: a draw of 1 falls
        // below zero at the first entry, while a draw of 2 leaves 0 there and picks the second.
        // The lambda changes the rest as it goes, so the entries must be visited once and in
        // order.
        var rest = RandomUtils.NextInt(0, sum);
        var picked = weights.First(entry => (rest -= entry.Weight) < 0);
        Tracelog.Current.AddDecisionExplanation(decision, "Bot has eligible skill with SkillId:" + picked.SkillId);
        return eligible[picked.SkillId];
    }

    /// <summary>
    /// A skill without an active condition can't be used by a bot.
    /// </summary>
    private static bool CanUse(SkillContext skill, int decision) =>
        skill.TheSkill?.ActiveCondition is { } condition && condition.BotTest(skill, decision);

    private void StartUsing(SkillContext skill, Tbotsession bot)
    {
        var definition = skill.TheSkill!;
        // Endurance shortens only the active time, not the warm-up. With 20 s active, 3 s warm-up
        // and an endurance of 0.5 the bot sprints for 13 s, or longer if the minimum usage time is
        // higher.
        var sprint = definition.GetMaxTime(skill).TotalSeconds * Endurance + definition.GetWarmUpTime(skill).TotalSeconds;
        var usage = Durations.FromSeconds(sprint);
        SkillUsageTime = usage > MinSkillUsageTime ? usage : MinSkillUsageTime;
        SkillInUse = skill;
        Tracelog.Current.Log("Decided to use skill for {0}s with SkillId:{1}", SkillUsageTime.TotalSeconds, skill.SkillId);
        bot.CurrentRunPace = PaceForSkill(skill, bot);
    }

    /// <summary>Fast when that pace activates the skill.</summary>
    private static RunPace PaceForSkill(SkillContext skill, Tbotsession bot)
    {
        var decision = Tracelog.Current.StartDecision("Decide bot run pace.");
        var previous = bot.CurrentRunPace;
        // The condition is tested against the bot itself, so the bot takes the fast pace for the
        // test and gets its previous one back afterwards. The caller assigns the result.
        bot.CurrentRunPace = RunPace.Fast;
        var pace = skill.TheSkill!.ActiveCondition.TestIn(skill, decision) ? RunPace.Fast : RunPace.Normal;
        bot.CurrentRunPace = previous;
        Tracelog.Current.AddDecisionExplanation(decision, "Bot will use RunPace:{0}", pace);
        Tracelog.Current.EndDecision(decision);
        return pace;
    }

    private void FollowObjective(Tbotsession bot)
    {
        var decision = Tracelog.Current.StartDecision("Decide if the bot should change pace phase for a specific Objective type.");
        // Compares the exact type, so a class derived from CollectionObjective doesn't count. No
        // objective at all takes the other branch.
        if (CurrentObjectiveOf(bot)?.GetType() == typeof(CollectionObjective))
        {
            if (bot.CurrentRunPace != CollectionRunPace)
            {
                bot.CurrentRunPace = CollectionRunPace;
                Tracelog.Current.AddDecisionExplanation(
                    decision,
                    "Decided to change pace to non-Default & non-Skill pace with new pace {0}",
                    CollectionRunPace);
            }
        }
        else
        {
            Tracelog.Current.AddDecisionExplanation(
                decision,
                "The current Objective type is not a Collection Objective -- do not modify the Bot's pace phase.");
        }
        Tracelog.Current.EndDecision(decision);
    }

    /// <summary>
    /// Null when the bot has no owner, the owner is not in a battle, or the current objective is of
    /// another kind.
    /// </summary>
    private static BaseObjective? CurrentObjectiveOf(Tbotsession bot) =>
        ((bot.Owner?.GameContext as BattleGameContext)?.CurrentObjective as ObjectiveContext)?.TheObjective;

    private void Run(Tbotsession bot, TimeSpan elapsed)
    {
        // The slow pace is half the jog pace. A pace not listed here, such as Stopped, covers no
        // distance.
        var kilometersPerSecond = bot.CurrentRunPace switch
        {
            RunPace.Normal => JogPace,
            RunPace.Slow => JogPace / 2,
            RunPace.Fast => SprintPace,
            _ => 0,
        };
        IntermmediateDistance += elapsed.TotalSeconds * kilometersPerSecond;
        Tracelog.Current.Log("Bot updated run distance.");
    }

    private void Report(Tbotsession bot)
    {
        // Shorter distances stay in the sum until it reaches the threshold. A change of pace alone
        // sends nothing; it travels with the next distance.
        if (IntermmediateDistance < ReportedDistance)
            return;

        var message = new PlayerRunUpdate { Distance = (float)IntermmediateDistance, Pace = bot.CurrentRunPace };
        // The message holds the whole sum, including what exceeds the threshold, so counting
        // restarts at zero without losing distance.
        IntermmediateDistance = 0;
        SendPlayerRunUpdateMessage(bot, message);
        Tracelog.Current.Log("Sent pace and distance message to command handler.");
    }
}

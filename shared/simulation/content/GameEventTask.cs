/*
 * Holds the authored content of one live event task: its texts, points and rewards, its starting
 * variables, and a list of triggers for each thing it can react to. Each trigger list is paired
 * with a read-only property that passes it through Reaction, which has GenericMultiTrigger make
 * one trigger of it, typed for the task context. Content is edited in the lists and read through
 * the properties. Check reports negative points and reward ids that several entries share.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>Something to do in a live event, with its reactions to what the player does.</summary>
[EternalGameEventTaskContext]
public class GameEventTask : GameData, IAuthoredCheck
{
    [TextValue] public IValue? NameValue = new StringValue("New Game Event");

    /// <summary>Shown with the points.</summary>
    [TextValue] public IValue? ScoreLabelValue = new StringValue("- PTS");

    /// <summary>Points are separate from the event's score.</summary>
    public bool EnableTaskPointsAndRewards;
    public int StartingTaskPoints;
    /// <summary>
    /// Check looks at MaximumTaskPoints whether or not this is set, so a negative maximum is
    /// reported even then.
    /// </summary>
    public bool NoMaximumTaskPoints;
    public int MaximumTaskPoints;
    public List<GameEventTaskPointsBasedRewardEntry> TaskRewards = [];
    /// <summary>
    /// GameEventTaskEntryWithVariableOverrides passes this list to an event's overrides as the
    /// originals they are based on.
    /// </summary>
    public List<GameEventTaskVariableValuePair> InitialVariables = [];
    /// <summary>
    /// Json.NET skips this member, like the other JsonIgnore members below, both when writing and
    /// when reading.
    /// </summary>
    [JsonIgnore] public Sprite? Icon;
    [JsonIgnore] public Color IconColor = Color.White;
    [JsonIgnore] public string ActionPrompt = "";

    /// <summary>
    /// The Param attributes differ from list to list with the event: dealt damage marks a damage
    /// amount, heals mark a heal amount, and lists such as this one mark none.
    /// </summary>
    [JsonIgnore] public List<ITrigger> AfterEventTaskAddedTriggers = [];
    [JsonIgnore] public List<ITrigger> BeforeEventTaskRemovedTriggers = [];
    [JsonIgnore, CurrentMissionParam, PlayerIsLeaderOfPartyParam, PlayerPartySizeParam, TotalHumanPlayerCountParam]
    public List<ITrigger> StartedMissionTriggers = [];
    [JsonIgnore, CurrentGearParam, CurrentMissionParam, PlayerIsInPartyParam, PlayerIsLeaderOfPartyParam, PlayerPartySizeParam, TotalHumanPlayerCountParam]
    public List<ITrigger> CompletedMissionTriggers = [];
    [JsonIgnore, CurrentMissionParam, DefeatedEnemyTypeParam] public List<ITrigger> DefeatedEnemyTriggers = [];
    [JsonIgnore, CurrentGearParam, CurrentMissionParam, CurrentSkillParam, DamageAmountParam] public List<ITrigger> SkillDealtDamageTriggers = [];
    [JsonIgnore, CurrentGearParam, CurrentMissionParam, CurrentSkillParam, HealAmountParam] public List<ITrigger> SkillHealTriggers = [];
    [JsonIgnore, BlockAmountParam, CurrentGearParam, CurrentMissionParam, CurrentSkillParam] public List<ITrigger> SkillBlockDamageTriggers = [];
    [JsonIgnore, CurrentGearParam, CurrentSkillParam] public List<ITrigger> SkillActivatedTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerLevelUpgradedTriggers = [];
    [JsonIgnore, PlayerExpGainedParam] public List<ITrigger> PlayerExpEarnedTriggers = [];
    /// <summary>
    /// An upgrade marks the level of the gear, while earned experience, in the next list, marks the
    /// amount gained.
    /// </summary>
    [JsonIgnore, CurrentGearParam, CurrentGearExpParam, CurrentGearLevelParam] public List<ITrigger> GearUpgradedTriggers = [];
    [JsonIgnore, CurrentGearParam, CurrentGearExpParam, GearExpGainedParam] public List<ITrigger> GearExpEarnedTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerLoginTriggers = [];
    [JsonIgnore, NumberOfAddedStepsParam] public List<ITrigger> PlayerStepsCountedTriggers = [];
    [JsonIgnore, DistanceTraveledKilometersParam] public List<ITrigger> PlayerDistanceTraveledTriggers = [];

    /// <summary>
    /// Every property has to name the list of its own event. A mix-up would still compile, since
    /// the lists all have the same type.
    /// </summary>
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? AfterEventTaskAddedTrigger => Reaction(AfterEventTaskAddedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? BeforeEventTaskRemovedTrigger => Reaction(BeforeEventTaskRemovedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? StartedMissionTrigger => Reaction(StartedMissionTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? CompletedMissionTrigger => Reaction(CompletedMissionTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? DefeatedEnemyTrigger => Reaction(DefeatedEnemyTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? SkillDealtDamageTrigger => Reaction(SkillDealtDamageTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? SkillHealTrigger => Reaction(SkillHealTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? SkillBlockDamageTrigger => Reaction(SkillBlockDamageTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? SkillActivatedTrigger => Reaction(SkillActivatedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? PlayerLevelUpgradedTrigger => Reaction(PlayerLevelUpgradedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? PlayerExpEarnedTrigger => Reaction(PlayerExpEarnedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? GearUpgradedTrigger => Reaction(GearUpgradedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? GearExpEarnedTrigger => Reaction(GearExpEarnedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? PlayerLoginTrigger => Reaction(PlayerLoginTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? PlayerStepsCountedTrigger => Reaction(PlayerStepsCountedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventTaskContext>? PlayerDistanceTraveledTrigger => Reaction(PlayerDistanceTraveledTriggers);

    /// <summary>
    /// Runs as the result is enumerated and reports all problems rather than the first: starting
    /// points of -1 and a maximum of -5 give two messages, followed by those about shared ids.
    /// </summary>
    public IEnumerable<string> Check()
    {
        if (StartingTaskPoints < 0)
            yield return $"{nameof(StartingTaskPoints)} must be at least 0.";
        if (MaximumTaskPoints < 0)
            yield return $"{nameof(MaximumTaskPoints)} must be at least 0.";
        foreach (var problem in GameEventRewardEntry.FindSharedIds(TaskRewards))
            yield return problem;
    }

    /// <summary>
    /// Turns a list of untyped triggers into one that takes a task context. The result can be null,
    /// so whoever runs it has to allow for an event without a reaction.
    /// </summary>
    private static ITrigger<IEternalGameEventTaskContext>? Reaction(List<ITrigger> triggers) =>
        GenericMultiTrigger.GetSingleTrigger<IEternalGameEventTaskContext>(triggers);
}

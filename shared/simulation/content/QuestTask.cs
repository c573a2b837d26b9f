/*
 * Holds the authored content of one quest task: a description, a completion progress and a list of
 * triggers for each thing it can react to. Content is edited in the lists; the property that
 * matches each list runs it through Reaction, which asks GenericMultiTrigger for one trigger typed
 * for the quest task context. A static display flag sits beside them and belongs to no single
 * task.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>Something to do for a quest, with its reactions to what the player does.</summary>
[EternalQuestTaskContext]
public class QuestTask : GameData
{
    /// <summary>
    /// One switch for all quest tasks at once, false until something sets it.
    /// </summary>
    private static bool HideEmptyQuestTaskEvents;

    public string Description = "";
    /// <summary>
    /// Unsigned, so it needs no check for negative values, unlike the points of a GameEventTask.
    /// </summary>
    public uint CompletionProgress;

    /// <summary>
    /// The party parameters are marked for started and completed missions alike, but the current
    /// gear only for completed ones.
    /// </summary>
    [JsonIgnore, CurrentMissionParam, PlayerIsInPartyParam, PlayerIsLeaderOfPartyParam, PlayerPartySizeParam, TotalHumanPlayerCountParam]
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
    /// <summary>
    /// GameEventTask also has a list for counted steps; a quest task has only the distance.
    /// </summary>
    [JsonIgnore, DistanceTraveledKilometersParam] public List<ITrigger> PlayerDistanceTraveledTriggers = [];

    /// <summary>For the display of all tasks in an editor.</summary>
    public static bool HideEmptyEvents
    {
        get => HideEmptyQuestTaskEvents;
        set => HideEmptyQuestTaskEvents = value;
    }

    /// <summary>
    /// A new event needs both a list above and a property here, since the typed trigger is reached
    /// only through the property.
    /// </summary>
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? StartedMissionTrigger => Reaction(StartedMissionTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? CompletedMissionTrigger => Reaction(CompletedMissionTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? DefeatedEnemyTrigger => Reaction(DefeatedEnemyTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? SkillDealtDamageTrigger => Reaction(SkillDealtDamageTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? SkillHealTrigger => Reaction(SkillHealTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? SkillBlockDamageTrigger => Reaction(SkillBlockDamageTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? SkillActivatedTrigger => Reaction(SkillActivatedTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? PlayerLevelUpgradedTrigger => Reaction(PlayerLevelUpgradedTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? PlayerExpEarnedTrigger => Reaction(PlayerExpEarnedTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? GearUpgradedTrigger => Reaction(GearUpgradedTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? GearExpEarnedTrigger => Reaction(GearExpEarnedTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? PlayerLoginTrigger => Reaction(PlayerLoginTriggers);
    [JsonIgnore] public ITrigger<IEternalQuestTaskContext>? PlayerDistanceTraveledTrigger => Reaction(PlayerDistanceTraveledTriggers);

    /// <summary>
    /// Fixes the context type in one place for all the properties. A null result means that there
    /// is no trigger to run, and callers have to allow for it.
    /// </summary>
    private static ITrigger<IEternalQuestTaskContext>? Reaction(List<ITrigger> triggers) =>
        GenericMultiTrigger.GetSingleTrigger<IEternalQuestTaskContext>(triggers);
}

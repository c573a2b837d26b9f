using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>Something to do in a live event, with its reactions to what the player does.</summary>
[EternalGameEventTaskContext]
public class GameEventTask : GameData
{
    [TextValue] public IValue? NameValue = new StringValue("New Game Event");

    /// <summary>Shown with the points.</summary>
    [TextValue] public IValue? ScoreLabelValue = new StringValue("- PTS");

    /// <summary>Points are separate from the event's score.</summary>
    public bool EnableTaskPointsAndRewards;
    public int StartingTaskPoints;
    public bool NoMaximumTaskPoints;
    public int MaximumTaskPoints;
    public List<GameEventTaskPointsBasedRewardEntry> TaskRewards = [];
    public List<GameEventTaskVariableValuePair> InitialVariables = [];
    [JsonIgnore] public Sprite? Icon;
    [JsonIgnore] public Color IconColor = Color.White;
    [JsonIgnore] public string ActionPrompt = "";

    [JsonIgnore] public List<ITrigger> AfterEventTaskAddedTriggers = [];
    [JsonIgnore] public List<ITrigger> BeforeEventTaskRemovedTriggers = [];
    [JsonIgnore] public List<ITrigger> StartedMissionTriggers = [];
    [JsonIgnore] public List<ITrigger> CompletedMissionTriggers = [];
    [JsonIgnore] public List<ITrigger> DefeatedEnemyTriggers = [];
    [JsonIgnore] public List<ITrigger> SkillDealtDamageTriggers = [];
    [JsonIgnore] public List<ITrigger> SkillHealTriggers = [];
    [JsonIgnore] public List<ITrigger> SkillBlockDamageTriggers = [];
    [JsonIgnore] public List<ITrigger> SkillActivatedTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerLevelUpgradedTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerExpEarnedTriggers = [];
    [JsonIgnore] public List<ITrigger> GearUpgradedTriggers = [];
    [JsonIgnore] public List<ITrigger> GearExpEarnedTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerLoginTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerStepsCountedTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerDistanceTraveledTriggers = [];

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

    private static ITrigger<IEternalGameEventTaskContext>? Reaction(List<ITrigger> triggers) =>
        GenericMultiTrigger.GetSingleTrigger<IEternalGameEventTaskContext>(triggers);
}

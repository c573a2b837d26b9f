/*
 * Holds the authored data of a live event: its texts and images, a schedule per environment,
 * starting variables and tasks, rewards, and lists of triggers for what a player does. Each
 * trigger list is paired with a property that combines it into one trigger typed for the event's
 * context, and callers fire that property, not the list. The Param attributes on a list name the
 * event parameters that go with it. The object holds no player's progress; triggers and values
 * receive that through the context they are given.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A live event: what it shows, when it is open, and its reactions to what the player does.</summary>
[EternalGameEventContext]
public class GameEvent : GameData, IGameDataAssetReferenceCached, IAuthoredCheck
{
    /// <summary>
    /// A value instead of a plain string, so the name can be worked out per event context; read it
    /// through Name.
    /// </summary>
    [JsonIgnore, TextValue] public IValue? NameValue = new StringValue("New Game Event");

    /// <summary>Ranks the players by score and allows rank-based rewards.</summary>
    public bool EnableTournamentModeWithLeaderboard;
    public bool ParticipationRequiresEmailVerification;
    [JsonIgnore] public SpriteAssetReference? IconReference;
    [JsonIgnore] public SpriteAssetReference? AltIconReference;
    [JsonIgnore] public SpriteAssetReference? BannerImageReference;
    [JsonIgnore] public string Description = "";
    [JsonIgnore] public string AdditionalInfo = "";
    /// <summary>
    /// Decides only whether the event is listed in an environment; when it is open comes from the
    /// schedules.
    /// </summary>
    [JsonIgnore] public ApplicationEnvironmentFlags VisibleOnMainEventsList;
    [JsonIgnore] public bool UseAlternateBannerDisplay;

    /// <summary>Players below this level see the event as locked.</summary>
    [JsonIgnore] public int HackUnlockLevel;
    /// <summary>
    /// Kept apart from the production schedule so that an event can be tried out at other times;
    /// GetSchedule picks between them.
    /// </summary>
    public GameEventSchedule NonprodSchedule = new();
    public GameEventSchedule ProductionSchedule = new();
    public List<GameEventVariableValuePair> InitialVariables = [];
    public List<GameEventTaskEntryWithVariableOverrides> DefaultTasks = [];
    public List<GameEventScoreBasedRewardEntry> ScoreBasedRewards = [];

    /// <summary>Claimable once the event has ended.</summary>
    public List<GameEventRankedRewardEntry> RankBasedRewards = [];

    /// <summary>
    /// To add a reaction, add both a list here and its combined property below. The list alone has
    /// no typed trigger to fire.
    /// </summary>
    [JsonIgnore] public List<ITrigger> EventStartedForPlayerTriggers = [];
    [JsonIgnore, CurrentMissionParam, PlayerIsLeaderOfPartyParam, PlayerPartySizeParam, TotalHumanPlayerCountParam]
    public List<ITrigger> StartedMissionTriggers = [];
    /// <summary>
    /// Unlike the list for started missions, this one also offers the current gear and whether the
    /// player is in a party.
    /// </summary>
    [JsonIgnore, CurrentGearParam, CurrentMissionParam, PlayerIsInPartyParam, PlayerIsLeaderOfPartyParam, PlayerPartySizeParam, TotalHumanPlayerCountParam]
    public List<ITrigger> CompletedMissionTriggers = [];
    [JsonIgnore, CurrentMissionParam, DefeatedEnemyTypeParam] public List<ITrigger> DefeatedEnemyTriggers = [];
    /// <summary>
    /// PlayerNotifications sets the skill, the gear and the amount before it notifies the player.
    /// The damage is positive: a health change of -12 gives a DamageAmount of 12.
    /// </summary>
    [JsonIgnore, CurrentGearParam, CurrentMissionParam, CurrentSkillParam, DamageAmountParam] public List<ITrigger> SkillDealtDamageTriggers = [];
    /// <summary>
    /// HealAmount is the health change itself, so a change of 8 gives 8; a change of 0 notifies
    /// nobody.
    /// </summary>
    [JsonIgnore, CurrentGearParam, CurrentMissionParam, CurrentSkillParam, HealAmountParam] public List<ITrigger> SkillHealTriggers = [];
    [JsonIgnore, BlockAmountParam, CurrentGearParam, CurrentMissionParam, CurrentSkillParam] public List<ITrigger> SkillBlockDamageTriggers = [];
    /// <summary>
    /// An activation has no amount, so only the skill and its gear are offered.
    /// </summary>
    [JsonIgnore, CurrentGearParam, CurrentSkillParam] public List<ITrigger> SkillActivatedTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerLevelUpgradedTriggers = [];
    [JsonIgnore, PlayerExpGainedParam] public List<ITrigger> PlayerExpEarnedTriggers = [];
    /// <summary>
    /// Offers the gear's level, while the list for earned experience offers the amount gained in
    /// its place.
    /// </summary>
    [JsonIgnore, CurrentGearParam, CurrentGearExpParam, CurrentGearLevelParam] public List<ITrigger> GearUpgradedTriggers = [];
    [JsonIgnore, CurrentGearParam, CurrentGearExpParam, GearExpGainedParam] public List<ITrigger> GearExpEarnedTriggers = [];
    [JsonIgnore] public List<ITrigger> PlayerLoginTriggers = [];
    [JsonIgnore, NumberOfAddedStepsParam] public List<ITrigger> PlayerStepsCountedTriggers = [];
    [JsonIgnore, DistanceTraveledKilometersParam] public List<ITrigger> PlayerDistanceTraveledTriggers = [];
    public List<GameEventCustomAction> CustomActions = [];

    /// <summary>
    /// Hides the inherited Name with one typed for the event context. A null NameValue stays null,
    /// but a value that does not implement the typed interface makes the cast throw.
    /// </summary>
    [JsonIgnore] public new IValue<IEternalGameEventContext>? Name => (IValue<IEternalGameEventContext>?)NameValue;

    /// <summary>
    /// This and the properties after it combine their list anew on each read, so a change to the
    /// list shows on the next read.
    /// </summary>
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? EventStartedForPlayerTrigger => Reaction(EventStartedForPlayerTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? StartedMissionTrigger => Reaction(StartedMissionTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? CompletedMissionTrigger => Reaction(CompletedMissionTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? DefeatedEnemyTrigger => Reaction(DefeatedEnemyTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? SkillDealtDamageTrigger => Reaction(SkillDealtDamageTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? SkillHealTrigger => Reaction(SkillHealTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? SkillBlockDamageTrigger => Reaction(SkillBlockDamageTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? SkillActivatedTrigger => Reaction(SkillActivatedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? PlayerLevelUpgradedTrigger => Reaction(PlayerLevelUpgradedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? PlayerExpEarnedTrigger => Reaction(PlayerExpEarnedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? GearUpgradedTrigger => Reaction(GearUpgradedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? GearExpEarnedTrigger => Reaction(GearExpEarnedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? PlayerLoginTrigger => Reaction(PlayerLoginTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? PlayerStepsCountedTrigger => Reaction(PlayerStepsCountedTriggers);
    [JsonIgnore] public ITrigger<IEternalGameEventContext>? PlayerDistanceTraveledTrigger => Reaction(PlayerDistanceTraveledTriggers);

    public bool ShouldDisplayOnEventsList(ApplicationEnvironment environment) =>
        VisibleOnMainEventsList.IsFlaggedForEnvironment(environment);

    /// <summary>
    /// Testing shares the schedule of Nonprod. Any other environment throws, so a new one needs its
    /// own case here before events can be scheduled in it.
    /// </summary>
    public GameEventSchedule GetSchedule(ApplicationEnvironment environment) => environment switch
    {
        ApplicationEnvironment.Nonprod or ApplicationEnvironment.Testing => NonprodSchedule,
        ApplicationEnvironment.Production => ProductionSchedule,
        _ => throw new ArgumentException("Invalid environment."),
    };

    /// <summary>
    /// OfType drops the references that are null, so an event with only an icon releases just that
    /// one. The returned task completes when all the releases have.
    /// </summary>
    public virtual FrameTask ReleaseCached() => FrameTask.WhenAll(
        new[] { IconReference, AltIconReference, BannerImageReference }
            .OfType<SpriteAssetReference>()
            .Select(reference => reference.ReleaseCached()));

    /// <summary>
    /// Passes both lists in one call, so that an id used by a score reward and again by a ranked
    /// reward is compared too, not only ids within one list.
    /// </summary>
    public IEnumerable<string> Check() => GameEventRewardEntry.FindSharedIds([.. ScoreBasedRewards, .. RankBasedRewards]);

    /// <summary>
    /// Gives every reaction the same context type, which lets callers fire any of them with the
    /// event's context.
    /// </summary>
    private static ITrigger<IEternalGameEventContext>? Reaction(List<ITrigger> triggers) =>
        GenericMultiTrigger.GetSingleTrigger<IEternalGameEventContext>(triggers);
}

/*
 * Keeps one AsyncLocal slot per event parameter and exposes each through a static property, so
 * code deep in the event's processing can read a parameter without having it passed along. The
 * slots are independent: setting one neither clears nor updates another, and a value from an
 * earlier event in the same flow stays until it is replaced. Unlike CustomActionParameters there
 * is no stack, so a second event set up in the same flow overwrites the first one's values.
 */
namespace OskelShared.Package.Rules;

/// <summary>
/// The async-local parameters of the event being processed. Set them in the flow that fires the event's triggers: that flow and those it starts see
/// them, its caller never does.
/// </summary>
public static class EventParameters
{
    /// <summary>
    /// A slot that was not set reads as null, which differs from a BooleanValue holding false.
    /// Readers must handle both.
    /// </summary>
    private static readonly AsyncLocal<BooleanValue?> playerIsInParty = new();
    private static readonly AsyncLocal<BooleanValue?> playerIsLeaderOfParty = new();
    /// <summary>
    /// Counts are IntValues, so a test with one of them on the left turns the other number into an
    /// int first.
    /// </summary>
    private static readonly AsyncLocal<IntValue?> playerPartySize = new();
    private static readonly AsyncLocal<IntValue?> totalHumanPlayerCount = new();
    private static readonly AsyncLocal<IntValue?> currentGearLevel = new();
    private static readonly AsyncLocal<IntValue?> currentGearExp = new();
    private static readonly AsyncLocal<IntValue?> gearExpGained = new();
    private static readonly AsyncLocal<IntValue?> playerExpGained = new();
    private static readonly AsyncLocal<IntValue?> numberOfAddedSteps = new();
    /// <summary>
    /// With one of these amounts on the left, the other number is narrowed to float before the
    /// test.
    /// </summary>
    private static readonly AsyncLocal<FloatValue?> damageAmount = new();
    private static readonly AsyncLocal<FloatValue?> healAmount = new();
    private static readonly AsyncLocal<FloatValue?> blockAmount = new();
    private static readonly AsyncLocal<FloatValue?> distanceTraveledKilometers = new();
    /// <summary>
    /// Current and previous are separate slots. Setting the current speed does not move the old one
    /// to previousSpeed, so the code that raises the event must set both.
    /// </summary>
    private static readonly AsyncLocal<DoubleValue?> currentSpeed = new();
    private static readonly AsyncLocal<DoubleValue?> previousSpeed = new();
    /// <summary>
    /// Held as a plain number of seconds, so it can be compared with any numeric value.
    /// </summary>
    private static readonly AsyncLocal<DoubleValue?> elapsedTimeSeconds = new();
    /// <summary>
    /// Held as a span, so it is ordered only against another TimeSpanValue: 30 seconds remaining
    /// tested against an IntValue of 30 gives false in each comparison.
    /// </summary>
    private static readonly AsyncLocal<TimeSpanValue?> objectiveTimeRemaining = new();
    private static readonly AsyncLocal<EnemyNpcValue?> defeatedEnemyType = new();
    private static readonly AsyncLocal<ContentDefinitionValue?> currentMission = new();
    private static readonly AsyncLocal<SkillValue?> currentSkill = new();
    private static readonly AsyncLocal<GearValue?> currentGear = new();
    /// <summary>
    /// Both states must be set for a rule on a change of state, since neither is derived from the
    /// other.
    /// </summary>
    private static readonly AsyncLocal<SkillStateValue?> currentSkillState = new();
    private static readonly AsyncLocal<SkillStateValue?> previousSkillState = new();
    /// <summary>
    /// Since slow ranks above normal, a current pace greater than the previous one means that the
    /// runner has slowed down.
    /// </summary>
    private static readonly AsyncLocal<RunPaceValue?> currentRunPace = new();
    private static readonly AsyncLocal<RunPaceValue?> previousRunPace = new();
    /// <summary>
    /// Tests on this value go by the item's InstanceId, so two wrappers of the same item are equal.
    /// </summary>
    private static readonly AsyncLocal<InventoryItemInstanceValue?> inventoryItemInstance = new();

    /// <summary>
    /// A flow receives the values as they stand when it starts. If DamageAmount is 12 when a task
    /// starts and is then set to 20, the task still reads 12. Setting null empties the slot for the
    /// current flow and for those it starts afterwards.
    /// </summary>
    public static BooleanValue? PlayerIsInParty { get => playerIsInParty.Value; set => playerIsInParty.Value = value; }
    public static BooleanValue? PlayerIsLeaderOfParty { get => playerIsLeaderOfParty.Value; set => playerIsLeaderOfParty.Value = value; }
    public static IntValue? PlayerPartySize { get => playerPartySize.Value; set => playerPartySize.Value = value; }
    public static IntValue? TotalHumanPlayerCount { get => totalHumanPlayerCount.Value; set => totalHumanPlayerCount.Value = value; }
    public static IntValue? CurrentGearLevel { get => currentGearLevel.Value; set => currentGearLevel.Value = value; }
    public static IntValue? CurrentGearExp { get => currentGearExp.Value; set => currentGearExp.Value = value; }
    public static IntValue? GearExpGained { get => gearExpGained.Value; set => gearExpGained.Value = value; }
    public static IntValue? PlayerExpGained { get => playerExpGained.Value; set => playerExpGained.Value = value; }
    public static IntValue? NumberOfAddedSteps { get => numberOfAddedSteps.Value; set => numberOfAddedSteps.Value = value; }
    /// <summary>
    /// Only the reference flows, not a copy of the object. Assign a new FloatValue to change the
    /// amount, because writing to the Value of the present one would show in the other flows that
    /// hold it.
    /// </summary>
    public static FloatValue? DamageAmount { get => damageAmount.Value; set => damageAmount.Value = value; }
    public static FloatValue? HealAmount { get => healAmount.Value; set => healAmount.Value = value; }
    public static FloatValue? BlockAmount { get => blockAmount.Value; set => blockAmount.Value = value; }
    public static FloatValue? DistanceTraveledKilometers { get => distanceTraveledKilometers.Value; set => distanceTraveledKilometers.Value = value; }
    public static DoubleValue? CurrentSpeed { get => currentSpeed.Value; set => currentSpeed.Value = value; }
    public static DoubleValue? PreviousSpeed { get => previousSpeed.Value; set => previousSpeed.Value = value; }
    public static DoubleValue? ElapsedTimeSeconds { get => elapsedTimeSeconds.Value; set => elapsedTimeSeconds.Value = value; }
    public static TimeSpanValue? ObjectiveTimeRemaining { get => objectiveTimeRemaining.Value; set => objectiveTimeRemaining.Value = value; }
    public static EnemyNpcValue? DefeatedEnemyType { get => defeatedEnemyType.Value; set => defeatedEnemyType.Value = value; }
    public static ContentDefinitionValue? CurrentMission { get => currentMission.Value; set => currentMission.Value = value; }
    public static SkillValue? CurrentSkill { get => currentSkill.Value; set => currentSkill.Value = value; }
    public static GearValue? CurrentGear { get => currentGear.Value; set => currentGear.Value = value; }
    public static SkillStateValue? CurrentSkillState { get => currentSkillState.Value; set => currentSkillState.Value = value; }
    public static SkillStateValue? PreviousSkillState { get => previousSkillState.Value; set => previousSkillState.Value = value; }
    public static RunPaceValue? CurrentRunPace { get => currentRunPace.Value; set => currentRunPace.Value = value; }
    public static RunPaceValue? PreviousRunPace { get => previousRunPace.Value; set => previousRunPace.Value = value; }
    /// <summary>
    /// The item itself is shared in the same way, so changes made to it are seen by each flow that
    /// holds the wrapper.
    /// </summary>
    public static InventoryItemInstanceValue? InventoryItemInstance { get => inventoryItemInstance.Value; set => inventoryItemInstance.Value = value; }
}

/*
 * Makes the event parameters selectable as values in authored rules, with one small class for each
 * parameter. A class supplies a name and a getter that reads a static member of EventParameters.
 * The inherited Provide calls the getter and replaces null with NullValue.Instance, so a parameter
 * has to be set before the rule is evaluated. The context is not handed to the getter, so the
 * result depends on the shared EventParameters state alone. The class itself is the identity of
 * the parameter, since the inherited IsEqualTo compares runtime types and not held values.
 */
namespace OskelShared.Package.Rules;

// One value for each of the event parameters.

[VantleDropdownPath("Parameters", "Player Is Currently In A Party")]
public sealed class PlayerIsInParty : ParameterValue<BooleanValue>
{
    /// <summary>
    /// Used by the inherited DescribeValue, which gives Parameter("PlayerIsInParty"). The text
    /// plays no part in finding the value, so a change here alters the description and not what is
    /// read.
    /// </summary>
    public override string ParameterName => "PlayerIsInParty";
    /// <summary>
    /// Null means that the parameter is not set, which is different from a BooleanValue holding
    /// false; the base class turns null into NullValue.
    /// </summary>
    protected override BooleanValue? ProvideParameterValue() => EventParameters.PlayerIsInParty;
}

/// <summary>
/// Read independently of PlayerIsInParty. Neither is derived from the other, so both must be set
/// for a rule to use both.
/// </summary>
[VantleDropdownPath("Parameters", "Player Is Leader Of Their Party")]
public sealed class PlayerIsLeaderOfParty : ParameterValue<BooleanValue>
{
    public override string ParameterName => "PlayerIsLeaderOfParty";
    protected override BooleanValue? ProvideParameterValue() => EventParameters.PlayerIsLeaderOfParty;
}

[VantleDropdownPath("Parameters", "Size Of Player's Party")]
public sealed class PlayerPartySize : ParameterValue<IntValue>
{
    public override string ParameterName => "PlayerPartySize";
    /// <summary>
    /// A party size that is not set comes out as NullValue and not as an IntValue of 0.
    /// </summary>
    protected override IntValue? ProvideParameterValue() => EventParameters.PlayerPartySize;
}

[VantleDropdownPath("Parameters", "Number Of Human Players")]
public sealed class TotalHumanPlayerCount : ParameterValue<IntValue>
{
    public override string ParameterName => "TotalHumanPlayerCount";
    /// <summary>
    /// Takes the count held in EventParameters and does not walk the characters of a battle, as
    /// AverageHumanPlayerLevel does.
    /// </summary>
    protected override IntValue? ProvideParameterValue() => EventParameters.TotalHumanPlayerCount;
}

[VantleDropdownPath("Parameters", "Current Gear Level")]
public sealed class CurrentGearLevel : ParameterValue<IntValue>
{
    public override string ParameterName => "CurrentGearLevel";
    protected override IntValue? ProvideParameterValue() => EventParameters.CurrentGearLevel;
}

[VantleDropdownPath("Parameters", "Current Gear Experience Points")]
public sealed class CurrentGearExp : ParameterValue<IntValue>
{
    public override string ParameterName => "CurrentGearExp";
    /// <summary>
    /// The points come from their own parameter and are not worked out from CurrentGearLevel or
    /// GearExpGained.
    /// </summary>
    protected override IntValue? ProvideParameterValue() => EventParameters.CurrentGearExp;
}

[VantleDropdownPath("Parameters", "Amount Of Gear Exp Gained/Earned")]
public sealed class GearExpGained : ParameterValue<IntValue>
{
    public override string ParameterName => "GearExpGained";
    /// <summary>
    /// Returns the gain as it was set. No difference between two experience totals is computed
    /// here.
    /// </summary>
    protected override IntValue? ProvideParameterValue() => EventParameters.GearExpGained;
}

[VantleDropdownPath("Parameters", "Amount of Player Exp Gained/Earned")]
public sealed class PlayerExpGained : ParameterValue<IntValue>
{
    public override string ParameterName => "PlayerExpGained";
    /// <summary>
    /// Player experience and gear experience are separate parameters, so setting GearExpGained
    /// leaves this one as it was.
    /// </summary>
    protected override IntValue? ProvideParameterValue() => EventParameters.PlayerExpGained;
}

[VantleDropdownPath("Parameters", "Number Of Additional Steps")]
public sealed class NumberOfAddedSteps : ParameterValue<IntValue>
{
    public override string ParameterName => "NumberOfAddedSteps";
    protected override IntValue? ProvideParameterValue() => EventParameters.NumberOfAddedSteps;
}

[VantleDropdownPath("Parameters", "Amount Of Damage Dealt")]
public sealed class DamageAmount : ParameterValue<FloatValue>
{
    public override string ParameterName => "DamageAmount";
    /// <summary>
    /// The type argument FloatValue fixes the return type, so the matching EventParameters member
    /// has to be convertible to FloatValue.
    /// </summary>
    protected override FloatValue? ProvideParameterValue() => EventParameters.DamageAmount;
}

[VantleDropdownPath("Parameters", "Amount Of Health Healed")]
public sealed class HealAmount : ParameterValue<FloatValue>
{
    public override string ParameterName => "HealAmount";
    protected override FloatValue? ProvideParameterValue() => EventParameters.HealAmount;
}

[VantleDropdownPath("Parameters", "Amount Of Damage Blocked")]
public sealed class BlockAmount : ParameterValue<FloatValue>
{
    public override string ParameterName => "BlockAmount";
    protected override FloatValue? ProvideParameterValue() => EventParameters.BlockAmount;
}

[VantleDropdownPath("Parameters", "Distance Traveled (KM per H)")]
public sealed class DistanceTraveledKilometers : ParameterValue<FloatValue>
{
    public override string ParameterName => "DistanceTraveledKilometers";
    protected override FloatValue? ProvideParameterValue() => EventParameters.DistanceTraveledKilometers;
}

/// <summary>
/// CurrentSpeed and PreviousSpeed are never equal under IsEqualTo, even when both hold 10, because
/// that method asks whether two values stand for the same parameter.
/// </summary>
[VantleDropdownPath("Parameters", "Current Speed (KM Per H)")]
public sealed class CurrentSpeed : ParameterValue<DoubleValue>
{
    public override string ParameterName => "CurrentSpeed";
    protected override DoubleValue? ProvideParameterValue() => EventParameters.CurrentSpeed;
}

[VantleDropdownPath("Parameters", "Previous Speed (KM Per H)")]
public sealed class PreviousSpeed : ParameterValue<DoubleValue>
{
    public override string ParameterName => "PreviousSpeed";
    protected override DoubleValue? ProvideParameterValue() => EventParameters.PreviousSpeed;
}

[VantleDropdownPath("Parameters", "Elapsed Time (Seconds)")]
public sealed class ElapsedTimeSeconds : ParameterValue<DoubleValue>
{
    public override string ParameterName => "ElapsedTimeSeconds";
    /// <summary>
    /// Gives plain seconds as a DoubleValue, whereas ObjectiveTimeRemaining below gives a
    /// TimeSpanValue; the two cannot be swapped without a conversion.
    /// </summary>
    protected override DoubleValue? ProvideParameterValue() => EventParameters.ElapsedTimeSeconds;
}

[VantleDropdownPath("Parameters", "Current Time Remaining For Objective")]
public sealed class ObjectiveTimeRemaining : ParameterValue<TimeSpanValue>
{
    public override string ParameterName => "ObjectiveTimeRemaining";
    protected override TimeSpanValue? ProvideParameterValue() => EventParameters.ObjectiveTimeRemaining;
}

[VantleDropdownPath("Parameters", "Type Of Enemy Defeated")]
public sealed class DefeatedEnemyType : ParameterValue<EnemyNpcValue>
{
    public override string ParameterName => "DefeatedEnemyType";
    /// <summary>
    /// Yields an EnemyNpcValue, so a rule compares it with another enemy value and not with a
    /// number or a text.
    /// </summary>
    protected override EnemyNpcValue? ProvideParameterValue() => EventParameters.DefeatedEnemyType;
}

[VantleDropdownPath("Parameters", "Current Mission's Content Definition")]
public sealed class CurrentMission : ParameterValue<ContentDefinitionValue>
{
    public override string ParameterName => "CurrentMission";
    /// <summary>
    /// Yields the mission as a ContentDefinitionValue and not through a mission type of its own.
    /// </summary>
    protected override ContentDefinitionValue? ProvideParameterValue() => EventParameters.CurrentMission;
}

[VantleDropdownPath("Parameters", "Current Skill")]
public sealed class CurrentSkill : ParameterValue<SkillValue>
{
    public override string ParameterName => "CurrentSkill";
    /// <summary>
    /// Reads the skill from the event parameters, while ThisSkillValue takes it from the context.
    /// This one can therefore give a skill in a context that has none, as long as the parameter is
    /// set.
    /// </summary>
    protected override SkillValue? ProvideParameterValue() => EventParameters.CurrentSkill;
}

[VantleDropdownPath("Parameters", "Current Gear")]
public sealed class CurrentGear : ParameterValue<GearValue>
{
    public override string ParameterName => "CurrentGear";
    protected override GearValue? ProvideParameterValue() => EventParameters.CurrentGear;
}

[VantleDropdownPath("Parameters", "Current State Of Current Skill")]
public sealed class CurrentSkillState : ParameterValue<SkillStateValue>
{
    public override string ParameterName => "CurrentSkillState";
    /// <summary>
    /// The state is the one stored for the event. It is not looked up from the skill at the time of
    /// reading, so it does not follow later changes by itself.
    /// </summary>
    protected override SkillStateValue? ProvideParameterValue() => EventParameters.CurrentSkillState;
}

[VantleDropdownPath("Parameters", "Previous State Of Current Skill")]
public sealed class PreviousSkillState : ParameterValue<SkillStateValue>
{
    public override string ParameterName => "PreviousSkillState";
    /// <summary>
    /// Independent of CurrentSkillState; a rule about a transition has to read both.
    /// </summary>
    protected override SkillStateValue? ProvideParameterValue() => EventParameters.PreviousSkillState;
}

[VantleDropdownPath("Parameters", "Current Run Pace (Fast/Slow/etc)")]
public sealed class CurrentRunPace : ParameterValue<RunPaceValue>
{
    public override string ParameterName => "CurrentRunPace";
    protected override RunPaceValue? ProvideParameterValue() => EventParameters.CurrentRunPace;
}

[VantleDropdownPath("Parameters", "Previous Run Pace (Fast/Slow/etc)")]
public sealed class PreviousRunPace : ParameterValue<RunPaceValue>
{
    public override string ParameterName => "PreviousRunPace";
    /// <summary>
    /// Same value type as CurrentRunPace but a separate parameter, so a change of pace is seen by
    /// comparing what the two provide.
    /// </summary>
    protected override RunPaceValue? ProvideParameterValue() => EventParameters.PreviousRunPace;
}

/// <summary>
/// The class name ends in Parameter, unlike its neighbours, which keeps it apart from
/// InventoryItemInstanceValue, the type it yields.
/// </summary>
[VantleDropdownPath("Parameters", "InventoryItemInstance")]
public sealed class InventoryItemInstanceParameter : ParameterValue<InventoryItemInstanceValue>
{
    /// <summary>
    /// Leaves out the Parameter ending of the class, so the description reads
    /// Parameter("InventoryItemInstance").
    /// </summary>
    public override string ParameterName => "InventoryItemInstance";
    protected override InventoryItemInstanceValue? ProvideParameterValue() => EventParameters.InventoryItemInstance;
}

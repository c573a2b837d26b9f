/*
 * Ties a field or property to an event parameter by handing one type to the ValueTypeAttribute
 * base. In all but the last attribute that type is the ParameterValue class which reads the
 * parameter, so PlayerPartySizeParam leads to PlayerPartySize. The attributes hold no logic or
 * state of their own; they only carry the type to whatever code inspects the marked member.
 * Because the link is a typeof, a renamed or removed reading class shows up when compiling.
 * AllowMultiple keeps its default, so a member can carry a given attribute only once.
 */
namespace OskelShared.Package.Rules;

// Attributes that name the event parameters which are set while an authored list of triggers fires.

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PlayerIsInPartyParamAttribute() : ValueTypeAttribute(typeof(PlayerIsInParty));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PlayerIsLeaderOfPartyParamAttribute() : ValueTypeAttribute(typeof(PlayerIsLeaderOfParty));

/// <summary>
/// The type behind this attribute yields an IntValue, as do those for the counts, levels and
/// experience points down to NumberOfAddedSteps.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PlayerPartySizeParamAttribute() : ValueTypeAttribute(typeof(PlayerPartySize));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TotalHumanPlayerCountParamAttribute() : ValueTypeAttribute(typeof(TotalHumanPlayerCount));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CurrentGearLevelParamAttribute() : ValueTypeAttribute(typeof(CurrentGearLevel));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CurrentGearExpParamAttribute() : ValueTypeAttribute(typeof(CurrentGearExp));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class GearExpGainedParamAttribute() : ValueTypeAttribute(typeof(GearExpGained));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PlayerExpGainedParamAttribute() : ValueTypeAttribute(typeof(PlayerExpGained));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NumberOfAddedStepsParamAttribute() : ValueTypeAttribute(typeof(NumberOfAddedSteps));

/// <summary>
/// DamageAmount yields a FloatValue, and so do HealAmount, BlockAmount and
/// DistanceTraveledKilometers below.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DamageAmountParamAttribute() : ValueTypeAttribute(typeof(DamageAmount));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class HealAmountParamAttribute() : ValueTypeAttribute(typeof(HealAmount));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class BlockAmountParamAttribute() : ValueTypeAttribute(typeof(BlockAmount));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DistanceTraveledKilometersParamAttribute() : ValueTypeAttribute(typeof(DistanceTraveledKilometers));

/// <summary>
/// The two speeds and the elapsed seconds yield a DoubleValue, unlike the distance above, so code
/// that casts the result must not treat them alike.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CurrentSpeedParamAttribute() : ValueTypeAttribute(typeof(CurrentSpeed));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PreviousSpeedParamAttribute() : ValueTypeAttribute(typeof(PreviousSpeed));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ElapsedTimeSecondsParamAttribute() : ValueTypeAttribute(typeof(ElapsedTimeSeconds));

/// <summary>
/// Used as [ObjectiveTimeRemaining], without the Param ending its neighbours have. The short name
/// is also that of the value class, which C# accepts because the value class is not an attribute.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ObjectiveTimeRemainingAttribute() : ValueTypeAttribute(typeof(ObjectiveTimeRemaining));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DefeatedEnemyTypeParamAttribute() : ValueTypeAttribute(typeof(DefeatedEnemyType));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CurrentMissionParamAttribute() : ValueTypeAttribute(typeof(CurrentMission));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CurrentSkillParamAttribute() : ValueTypeAttribute(typeof(CurrentSkill));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CurrentGearParamAttribute() : ValueTypeAttribute(typeof(CurrentGear));

/// <summary>
/// Current and previous state are distinct types although both yield a SkillStateValue, so the type
/// passed here is what tells them apart.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CurrentSkillStateParamAttribute() : ValueTypeAttribute(typeof(CurrentSkillState));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PreviousSkillStateParamAttribute() : ValueTypeAttribute(typeof(PreviousSkillState));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CurrentRunPaceParamAttribute() : ValueTypeAttribute(typeof(CurrentRunPace));

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PreviousRunPaceParamAttribute() : ValueTypeAttribute(typeof(PreviousRunPace));

/// <summary>
/// Passes InventoryItemInstanceValue, the type of the held value, and not
/// InventoryItemInstanceParameter, the class that reads the parameter.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InventoryItemInstanceValueAttribute() : ValueTypeAttribute(typeof(InventoryItemInstanceValue));

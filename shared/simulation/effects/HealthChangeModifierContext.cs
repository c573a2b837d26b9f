/*
 * Scales a change of health before it is stored. Apply skips a direction that the definition
 * leaves out; otherwise it multiplies the difference and hands the result back through newValue.
 * It then credits the skill, fires OnModified and, for a player owner, reports the change.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class HealthChangeModifierContext : ModifierContext<HealthChangeModifier, float>
{
    /// <summary>For deserialisation.</summary>
    [JsonConstructor]
    private HealthChangeModifierContext() { }

    public HealthChangeModifierContext(HealthChangeModifier modifier, SkillContext skillCtx) : base(modifier, skillCtx) =>
        Multiplier = ((INumericValue)modifier.MultiplierValue.ProvideIn(skillCtx)!).AsFloat();

    /// <summary>Fixed when the modifier is attached.</summary>
    public float Multiplier { get; set; }

    public override void Apply(float oldValue, ref float newValue)
    {
        // An unchanged value goes by the increase flag.
        if (!(newValue < oldValue ? Effect!.MultiplyHealthDecrease : Effect!.MultiplyHealthIncrease))
            return;

        using var trace = Tracelog.Current.StartNewContext("HealthChangeModifierContext");
        var originalDiff = newValue - oldValue;
        var modifiedDiff = originalDiff * Multiplier;
        newValue = oldValue + modifiedDiff;
        Tracelog.Current.Log("Modifying change of health from {OldDifference} to {NewDifference}.", originalDiff, modifiedDiff);

        // From 100 to 80 with a multiplier of 0.5, the difference of -20 becomes -10 and newValue
        // 90; prevented is then -10, and the player is notified of 10.
        var prevented = originalDiff - modifiedDiff;
        SkillCtx.CountImpact(prevented);
        Effect.OnModified.FireWithTrace("[OnModified]", this);
        if (SkillCtx.Owner is not IPlayerContext player)
            return;
        if (prevented < 0)
            player.GameContext.Register(
                PlayerNotifications.DamageBlocked(player, SkillCtx, -prevented), $"{player.TitleEntityId} {Effect.Name} Fire OnSkillBlockDamage Event");
        Tracelog.Telemetry.TrackPlayerHealthModifierEvent(player, originalDiff, modifiedDiff);
    }
}

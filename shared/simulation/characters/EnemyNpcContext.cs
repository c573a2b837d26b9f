/*
 * Runs an enemy in a battle. On spawn it turns the gear listed in its EnemyNpc definition into
 * equipment, and on each update it scans the skills of that equipment to refresh two flags. Both
 * answers go through Decide, which also writes the reason to the trace log.
 */
namespace OskelShared.Package.Simulation;

/// <summary>An enemy, armed with the gear that its definition lists.</summary>
public class EnemyNpcContext : CharacterContext, INpcContext, IAttacker
{
    public bool Attacking { get; private set; }
    public bool AnySkillsActive { get; set; }

    public override void Update(TimeSpan elapsedTime)
    {
        using (Tracelog.Current.StartNewContext("EnemyNpcContext", TraceDetails))
        {
            base.Update(elapsedTime);
            // A skill that is neither Active nor Stopped sets AnySkillsActive but not Attacking,
            // so the two flags can differ. Both are read after the base update and hold until the
            // next one.
            Attacking = Decide("Am I attacking?", FindSkill(state => state == SkillContext.State.Active), "No skills are active.");
            AnySkillsActive = Decide("Are any of my skills active?", FindSkill(state => state != SkillContext.State.Stopped), "No skills are being used.");
        }
    }

    protected override void OnSpawnedIntoGame()
    {
        base.OnSpawnedIntoGame();
        // Leaves the equipment as it is when the definition is not an EnemyNpc or its gear list is
        // null.
        if (Character is not EnemyNpc { EquipmentAndLevels: { } gears })
            return;
        foreach (var entry in gears)
        {
            // The level is evaluated against this enemy, so it can depend on its state; a missing
            // or non-numeric level counts as 1.
            var level = ((IValue<ICharacterContext>?)entry.Level)?.ProvideValue(this) is INumericValue number ? number.AsInt() : 1;
            Equipment.Add(entry.Gear!.CreateNewContext(this, level));
        }
    }

    /// <summary>
    /// Returns the first match in equipment order, or null, which Decide takes as "No".
    /// </summary>
    private SkillContext? FindSkill(Predicate<SkillContext.State> matches)
    {
        foreach (var gear in Equipment)
            foreach (var skill in gear.Skills)
                if (matches(skill.CurrentState))
                    return skill;
        return null;
    }

    private static bool Decide(string question, SkillContext? because, string otherwise)
    {
        var decision = Tracelog.Current.StartDecision(question);
        if (because is null)
            Tracelog.Current.AddDecisionExplanation(decision, otherwise);
        else
            Tracelog.Current.AddDecisionExplanation(decision, "Skill {SkillId} is in the {SkillState} state.", because.SkillId, because.CurrentState);
        Tracelog.Current.AddDecisionExplanation(decision, because is null ? "No" : "Yes");
        Tracelog.Current.EndDecision(decision);
        return because is not null;
    }
}

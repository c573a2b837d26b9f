/*
 * Finds the battle's first team and compares its health with a threshold that is computed at test
 * time rather than stored as a number. Without a battle or a team the test fails whatever the
 * comparison.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Compares the health of the battle's first team with a value read for that team.</summary>
public sealed class TeamHealthCondition : Condition,
    ITestedIn<SkillContext>,
    ITestedIn<ObjectiveContext>,
    ITestedIn<ExpositionObjectiveContext>,
    ITestedIn<ICharacterContext>,
    ITestedIn<IGameContext>
{
    public ConditionComparison HealthComparison;

    [CharacterContext, NumericValue, JsonIgnore] public IValue? HealthValue;

    /// <summary>
    /// A typed view of HealthValue; the cast requires a value that can be evaluated for a
    /// character.
    /// </summary>
    [JsonIgnore] public IValue<ICharacterContext>? Health => (IValue<ICharacterContext>?)HealthValue;

    protected internal override bool Test<C>(C context, int decisionId)
    {
        if (ContextOwners.GameOf(context) is not { } game)
            return false;

        if (game.Characters.Find(character => character is ITeamContext) is not { } team)
        {
            Tracelog.Current.AddDecisionExplanation(decisionId, "There are no teams present!. Cannot test team health.");
            return false;
        }

        // The value is evaluated for the team found above, not for the tested context, so a
        // skill's or objective's own character doesn't affect the threshold. HealthValue must be
        // set and yield a number.
        var threshold = ((INumericValue)Health!.ProvideValue(team)!).AsFloat();
        Tracelog.Current.AddDecisionExplanation(decisionId, $"Team health {team.Health} {HealthComparison} {threshold}");
        return HealthComparison.Holds(team.Health, threshold);
    }
}

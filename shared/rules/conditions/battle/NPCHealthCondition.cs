/*
 * Finds the battle through the context's owner, takes the first NPC in its character list and
 * compares that NPC's health with a fixed number. A missing battle or NPC fails the test whatever
 * the comparison, and the trace says which was missing.
 */
namespace OskelShared.Package.Rules;

/// <summary>Compares the health of the battle's first NPC with a number.</summary>
public sealed class NPCHealthCondition : Condition, ITestedIn<SkillContext>, ITestedIn<ObjectiveContext>, ITestedIn<ExpositionObjectiveContext>
{
    public ConditionComparison HealthComparison;
    public float Health;

    protected internal override bool Test<C>(C context, int decisionId)
    {
        if (ContextOwners.GameOf(context) is not { } game)
        {
            Tracelog.Current.AddDecisionExplanation(decisionId, "Skill/Objective ctx has no owner. NPC health condition fails.");
            return false;
        }

        // List order picks the NPC; the health of further NPCs has no influence.
        if (game.Characters.Find(character => character is INpcContext) is not { } npc)
        {
            Tracelog.Current.AddDecisionExplanation(decisionId, "No NPC context found to compare health.");
            return false;
        }

        Tracelog.Current.AddDecisionExplanation(decisionId, $"Npc health {npc.Health} {HealthComparison} {Health}");
        // The NPC's health is the left operand: health 30 against Health 50 asks whether 30
        // compares to 50 as configured.
        return HealthComparison.Holds(npc.Health, Health);
    }
}

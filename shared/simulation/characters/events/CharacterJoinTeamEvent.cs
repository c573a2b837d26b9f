/*
 * Hooks a trigger to a team's joins. It is combined with the triggers already there instead of
 * replacing them, and it runs with the team as its context.
 */
namespace OskelShared.Package.Simulation;

public class CharacterJoinTeamEvent : BaseGameEvent<TeamContext, ICharacterContext>
{
    public override string EventDescription => "when character joins team";

    public override void AddEventAction(TeamContext gameCtx, ITrigger<ICharacterContext> trigger) =>
        gameCtx.TriggerOnAddTeamMember = GenericMultiTrigger.CombineTriggers(gameCtx.TriggerOnAddTeamMember, trigger);
}

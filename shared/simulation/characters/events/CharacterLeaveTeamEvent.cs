/*
 * Hooks a trigger to a team's departures, keeping those already there. It runs with the team as
 * its context, once the member is off the list.
 */
namespace OskelShared.Package.Simulation;

public class CharacterLeaveTeamEvent : BaseGameEvent<TeamContext, ICharacterContext>
{
    public override string EventDescription => "when character leaves team";

    public override void AddEventAction(TeamContext gameCtx, ITrigger<ICharacterContext> trigger) =>
        gameCtx.TriggerOnRemoveTeamMember = GenericMultiTrigger.CombineTriggers(gameCtx.TriggerOnRemoveTeamMember, trigger);
}

/*
 * Defines a character whose context is a TeamContext, and offers the join and leave events on top
 * of the base character's events.
 */
namespace OskelShared.Package.Simulation;

public class Team : Character
{
    public override Type ContextType => typeof(ITeamContext);
    public override List<BaseGameEvent> AvailableEvents => [.. base.AvailableEvents, new CharacterJoinTeamEvent(), new CharacterLeaveTeamEvent()];

    public override ICharacterContext CreateNewContext(IGameContext? gameContext) => new TeamContext { Character = this };
}

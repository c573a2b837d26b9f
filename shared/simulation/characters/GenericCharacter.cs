/*
 * Defines a character whose context adds only tracing to the base behaviour.
 */
namespace OskelShared.Package.Simulation;

public class GenericCharacter : Character
{
    public override ICharacterContext CreateNewContext(IGameContext? gameContext) => new GenericCharacterContext { Character = this };
}

/*
 * Sets a character's owner or game context, which ICharacterContext itself only lets callers read.
 * A character that lacks the matching mutable interface is left unchanged without an error.
 */
namespace OskelShared.Package.Simulation;

internal static class CharacterOwnershipExtensions
{
    public static void SetOwner(this ICharacterContext character, ICharacterContext? owner)
    {
        if (character is IMutableCharacterOwnership mutable)
            mutable.Owner = owner;
    }

    public static void SetGameContext(this ICharacterContext character, IGameContext? gameContext)
    {
        if (character is IMutableGameContextOwnership mutable)
            mutable.GameContext = gameContext;
    }
}

namespace OskelShared.Package.Simulation;

public static class GameContextExtensions
{
    /// <summary>Every character of the battle; the members of a team come before their team.</summary>
    public static IEnumerable<ICharacterContext> FlatEnumerateCharacters(this IGameContext gameContext) =>
        gameContext.Characters.SelectMany(FlattenCharacters);

    public static IEnumerable<ICharacterContext> FlattenCharacters(this ICharacterContext character)
    {
        if (character is ITeamContext team)
            foreach (var member in team.Members.SelectMany(FlattenCharacters))
                yield return member;
        yield return character;
    }

    /// <summary>The battle's first character of a kind, in the order in which they were added.</summary>
    public static T? FindFirst<T>(this IGameContext gameContext) where T : class, ICharacterContext
    {
        foreach (var character in gameContext.Characters)
            if (character is T found)
                return found;
        return null;
    }
}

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
}

namespace OskelShared.Package.Simulation;

public static class SubjectExtensions
{
    /// <summary>The context type of a game subject; null for the others, whose type depends on their asset.</summary>
    public static Type? GetContextType(this Subject subject) => subject.Type == SubjectType.Game ? typeof(IGameContext) : null;

    /// <summary>Always null: characters are found through the battle, not by identity alone.</summary>
    public static ICharacterContext? FindCharacterForIdentity(string identity) => null;
}

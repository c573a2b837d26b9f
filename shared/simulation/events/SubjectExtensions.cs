namespace OskelShared.Package.Simulation;

public static class SubjectExtensions
{
    /// <summary>The kind of context that a game subject stands for; none for the others, which depend on their asset.</summary>
    public static Type? GetContextType(this Subject subject) => subject.Type == SubjectType.Game ? typeof(IGameContext) : null;

    /// <summary>None: characters are found through the battle, not by identity alone.</summary>
    public static ICharacterContext? FindCharacterForIdentity(string identity) => null;
}

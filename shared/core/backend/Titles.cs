namespace OskelShared.Package.Core;

/// <summary>The two titles. A service serves one of them and refuses calls for the other.</summary>
public static class Titles
{
    public const string Production = "TRAILVEX";
    public const string Development = "TRAILVEX-DEV";

    /// <summary>The message of that refusal.</summary>
    public const string WrongTitle = "This service serves another title.";
}

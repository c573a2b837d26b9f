namespace OskelShared.Package.Simulation;

/// <summary>Parses the type of a run from its text.</summary>
public static class RunType
{
    public static ScheduledRunType Parse(string? type) =>
        Enum.TryParse<ScheduledRunType>(type?.ToUpperInvariant(), out var parsed) ? parsed : ScheduledRunType.UNKNOWN;

    public static ScheduledRunType AsRunType(this string? type) => Parse(type);
}

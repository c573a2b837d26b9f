namespace OskelShared.Package.Utils;

/// <summary>The simulation's trace log and telemetry. Both are null objects: assigning another has no effect.</summary>
public static class Tracelog
{
    public const string LogPrefix = "[SIMULATION] ";

    public static readonly NullTracelog NullTracelogInstance = new();
    public static readonly NullTelemetryService NullTelemetryInstance = new();

    public static ITracelog Current
    {
        get => NullTracelogInstance;
        set { }
    }

    public static ITelemetryService Telemetry
    {
        get => NullTelemetryInstance;
        set { }
    }
}

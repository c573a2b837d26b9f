namespace OskelShared.Package.Utils;

/// <summary>
/// Where the simulation explains itself and reports what players do. Both ends stay silent: assigning another one has
/// no effect.
/// </summary>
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

using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An authored moment; a new one holds the start of today.</summary>
public class DateTimeConfig
{
    public DateConfig Date = new();
    public TimeConfig Time = new();

    [JsonIgnore]
    public DateTimeOffset UtcDateTime => Date.Date + Time.Time;
}

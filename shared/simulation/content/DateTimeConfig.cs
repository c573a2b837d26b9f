using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An authored date and time; defaults to the start of today.</summary>
public class DateTimeConfig
{
    public DateConfig Date = new();
    public TimeConfig Time = new();

    [JsonIgnore]
    public DateTimeOffset UtcDateTime => Date.Date + Time.Time;
}

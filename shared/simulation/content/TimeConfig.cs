using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An authored time of day on a 24-hour clock.</summary>
public class TimeConfig
{
    public int Hour;
    public int Minute;
    public int Second;

    /// <summary>Shown to authors only.</summary>
    public TimeAmPm AmPm;

    [JsonIgnore]
    public TimeSpan Time => new(Hour, Minute, Second);
}

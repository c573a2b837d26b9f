/*
 * Combines an authored day, month and year into midnight UTC. Month counts from zero, so the
 * default subtracts one and Date adds it back.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An authored date; defaults to today.</summary>
public class DateConfig
{
    public Month Month = (Month)(Time.UtcNow.Month - 1);
    public int Day = Time.UtcNow.Day;
    public int Year = Time.UtcNow.Year;

    [JsonIgnore]
    public DateTimeOffset Date => new(Year, (int)Month + 1, Math.Clamp(Day, 1, 31), 0, 0, 0, TimeSpan.Zero);
}

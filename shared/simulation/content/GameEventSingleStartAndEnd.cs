/*
 * Gives one fixed window from two authored dates, whatever time is asked for, so a past window is
 * still returned and GameEventSchedule has to filter it out.
 */
namespace OskelShared.Package.Simulation;

public class GameEventSingleStartAndEnd : GameEventScheduleEntry, IAuthoredCheck
{
    public DateTimeConfig StartDateAndTime = new();
    public DateTimeConfig EndDateAndTime = new();

    public override StartAndEndTime GetNextStartAndEndTime(DateTimeOffset now) =>
        new(StartDateAndTime.UtcDateTime, EndDateAndTime.UtcDateTime);

    /// <summary>
    /// Equal times fail too.
    /// </summary>
    public bool ValidateEndTimeIsGreaterThanStartTime() => EndDateAndTime.UtcDateTime > StartDateAndTime.UtcDateTime;

    public IEnumerable<string> Check() => ValidateEndTimeIsGreaterThanStartTime() ? [] : ["An event must end after its start."];
}

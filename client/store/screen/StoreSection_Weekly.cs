namespace Trailvex.Client.Store;

/// <summary>A time-limited section whose period is the current week, from Monday 06:00 UTC.</summary>
public class StoreSection_Weekly : StoreSection_TimeLimited
{
    private const int StartHour = 6;

    /// <summary>Sets the period first: the view is kept between visits, and can outlast a week.</summary>
    public override void Initialize(StorePVC storePanel)
    {
        var day = Time.UtcNow.UtcDateTime.AddHours(-StartHour).Date;
        var monday = day.AddDays(-((day.DayOfWeek - DayOfWeek.Monday + 7) % 7));
        (StartDateAndTime, EndDateAndTime) = (Morning(monday), Morning(monday.AddDays(7)));
        base.Initialize(storePanel);
    }

    private static DateTimeConfig Morning(DateTime day) => new()
    {
        Date = new() { Year = day.Year, Month = (Month)(day.Month - 1), Day = day.Day },
        Time = new() { Hour = StartHour },
    };
}

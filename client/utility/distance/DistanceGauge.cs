/*
 * Turns a distance and up to four speeds into kilometres or miles, times per unit and display
 * texts. Each constructor fills in what its source offers and leaves the other speeds null;
 * reading a null one goes through Known, which logs an error and returns a default value. The
 * preferred unit is taken from PlayerController at construction, so an existing gauge keeps its
 * unit when the preference changes. Pace texts pass from a speed through Preferred to WithQuotes,
 * which also caps slow values.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Client.Utility;

/// <summary>A distance and its speeds, in the numbers and texts that screens show, in the unit that the player prefers.</summary>
public readonly struct DistanceGauge
{
    private const string NoPace = "This DistanceGauge hasn't been constructed with pace information!";
    private const string NoAveragePace = "This DistanceGauge hasn't been constructed with average pace information!";
    private const string NoDisplayPace = "This DistanceGauge hasn't been constructed with display pace information!";

    /// <summary>
    /// 5999 seconds, the longest time that fits two digits of minutes and two of seconds.
    /// </summary>
    private const int SlowestShownSeconds = 99 * 60 + 59;

    private static readonly ILog log = LogManager.GetLogger(nameof(DistanceGauge));

    /// <summary>
    /// Needs PlayerController.Instance to be available whenever a constructor runs. A default gauge
    /// runs no constructor and so has the enum's zero value here.
    /// </summary>
    private readonly Units preferredUnit = PlayerController.Instance.PreferredMeasurement;
    private readonly DistanceValue distance;
    /// <summary>
    /// Null means that the speed was not supplied, which differs from a known speed of zero: only
    /// null is logged as an error.
    /// </summary>
    private readonly PaceValue? instantSpeed;
    private readonly PaceValue? recentSpeed;
    private readonly PaceValue? averageSpeed;
    private readonly PaceValue? displaySpeed;

    /// <summary>For a run in progress.</summary>
    public DistanceGauge(IMotionTracker motionTracker)
    {
        distance = motionTracker.TotalDistance;
        instantSpeed = motionTracker.InstantSpeed;
        recentSpeed = motionTracker.ShortAverageSpeed;
        averageSpeed = motionTracker.LongAverageSpeed;
        displaySpeed = motionTracker.DisplaySpeed;
    }

    /// <summary>For a finished run.</summary>
    public DistanceGauge(DistanceValue distance, double averageSpeedKmh)
    {
        // The instant, recent and display speeds stay null, so of the pace members only the
        // average ones have data for a finished run.
        this.distance = distance;
        averageSpeed = PaceValue.FromKilometersPerHour(averageSpeedKmh);
    }

    /// <inheritdoc cref="DistanceGauge(DistanceValue, double)"/>
    public DistanceGauge(DistanceValue distance, TimeSpan time) : this(distance, time > TimeSpan.Zero ? (distance / time).KilometersPerHour : 0)
    {
    }

    /// <summary>
    /// Serves to format a single pace: the distance stays zero, and speeds other than the recent
    /// one are unknown.
    /// </summary>
    public DistanceGauge(float recentPaceMinutesPerKilometer) => recentSpeed = PaceValue.FromMinutesPerKilometer(recentPaceMinutesPerKilometer);

    public PaceValue DisplaySpeed => Known(displaySpeed, NoDisplayPace);
    public PaceValue AverageSpeed => Known(averageSpeed, NoAveragePace);

    public double DistanceKilometers => distance.Kilometers;
    public double DistanceMiles => distance.Miles;
    public double DistancePreferred => InMiles ? DistanceMiles : DistanceKilometers;

    public TimeSpan InstantPaceKilometers => Known(instantSpeed, NoPace).TimePerKilometer;
    /// <summary>
    /// Pace members without a qualifier in their name use the recent speed, not the instant one.
    /// </summary>
    public TimeSpan PaceKilometers => Known(recentSpeed, NoPace).TimePerKilometer;
    public TimeSpan PaceMiles => Known(recentSpeed, NoPace).TimePerMile;
    public TimeSpan PacePreferred => Preferred(Known(recentSpeed, NoPace));
    public TimeSpan AveragePacePreferred => Preferred(AverageSpeed);
    public TimeSpan DisplayPacePreferred => Preferred(DisplaySpeed);

    public string DistanceSuffix => InMiles ? "Mi" : "Km";
    public string DistanceSuffixCapitialized => InMiles ? "MI" : "KM";
    public string SpeedPerHourSuffix => InMiles ? "MPH" : "KPM";
    /// <summary>
    /// Always two decimals and at least one digit before them: 5.678 gives 5.68 and 0.5 gives 0.50.
    /// The separator follows the current culture.
    /// </summary>
    public string DistanceShort => $"{DistancePreferred:#0.00}";
    public string DistanceWithSuffix => $"{DistanceShort} {DistanceSuffix}";

    /// <summary>Minutes and seconds: 05'07''. The slowest pace that it shows is 99'59''.</summary>
    public string PaceWithQuotes => WithQuotes(PacePreferred);

    /// <inheritdoc cref="PaceWithQuotes"/>
    public string AveragePaceWithQuotes => WithQuotes(AveragePacePreferred);

    /// <inheritdoc cref="PaceWithQuotes"/>
    public string DisplayPaceWithQuotes => WithQuotes(DisplayPacePreferred);

    /// <summary>With hours, and the unit in small letters: 00:05:07/Km.</summary>
    public string PaceWithQuotesAndSuffix => $@"{PacePreferred:hh\:mm\:ss}<size=50%>/{DistanceSuffix}</size>";

    private bool InMiles => preferredUnit == Units.Miles;

    private TimeSpan Preferred(PaceValue speed) => InMiles ? speed.TimePerMile : speed.TimePerKilometer;

    private static string WithQuotes(TimeSpan pace)
    {
        // The cap is applied to the double before the cast, so a huge pace can't overflow the int.
        // Fractions are cut off, not rounded: 307.9 becomes 307 and shows 05'07'', while 7200
        // becomes 5999 and shows 99'59''.
        var seconds = (int)Math.Min(pace.TotalSeconds, SlowestShownSeconds);
        return $"{seconds / 60:00}'{seconds % 60:00}''";
    }

    /// <summary>A missing speed is logged and reads as zero.</summary>
    private static PaceValue Known(PaceValue? speed, string problem)
    {
        if (speed is { } known)
            return known;
        log.Error(problem);
        return default;
    }
}

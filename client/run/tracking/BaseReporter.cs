/*
 * Holds what pace reporters share: the run's pace variables, the same paces as speeds, and a
 * classification without memory. Subclasses decide in Report and can fall back on GetInstantPhase;
 * the constructor calls it once to fix startingPhase, so the variables should hold their values by
 * then. They are read anew at each use, so later changes count.
 */
namespace Trailvex.Client.Run;

/// <summary>Base of the pace reporters, which compare speeds with the paces in the run's variables (minutes per kilometre).</summary>
public abstract class BaseReporter : IPaceReporter
{
    protected readonly FloatReference currentPaceKilometers;
    protected readonly FloatReference normalPace;
    protected readonly FloatReference fastPace;
    protected readonly FloatReference slowPace;
    protected readonly RunPace startingPhase;

    private readonly ILog log;

    protected BaseReporter(FloatReference currentPaceKilometers, FloatReference normalPace, FloatReference fastPace, FloatReference slowPace)
    {
        log = LogManager.GetLogger(GetType().Name);
        this.currentPaceKilometers = currentPaceKilometers;
        this.normalPace = normalPace;
        this.fastPace = fastPace;
        this.slowPace = slowPace;
        startingPhase = GetInstantPhase();
    }

    /// <summary>Logs every decision.</summary>
    public virtual bool VerboseLogging { get; set; }

    public PaceValue CurrentSpeed => PaceValue.FromMinutesPerKilometer(currentPaceKilometers.Value);
    public PaceValue SlowSpeed => PaceValue.FromMinutesPerKilometer(slowPace.Value);
    public PaceValue NormalSpeed => PaceValue.FromMinutesPerKilometer(normalPace.Value);
    public PaceValue FastSpeed => PaceValue.FromMinutesPerKilometer(fastPace.Value);

    public abstract RunPace Report(PaceValue speed);

    /// <summary>
    /// More minutes per kilometre mean slower, so the comparison is done on speeds, with both
    /// limits included: with a normal pace set, fast 5 and slow 8, a current pace of 5 is Fast, 6
    /// is Normal and 8 is Slow.
    /// </summary>
    public RunPace GetInstantPhase() => GetInstantPhase(CurrentSpeed);

    /// <summary>"Stopped" depends on the run's current pace, not on <paramref name="currentSpeed"/>.</summary>
    public RunPace GetInstantPhase(PaceValue currentSpeed) => currentPaceKilometers.Value == 0 ? RunPace.Stopped
        : normalPace.Value == 0 ? RunPace.Normal
        : currentSpeed >= FastSpeed ? RunPace.Fast
        : currentSpeed <= SlowSpeed ? RunPace.Slow
        : RunPace.Normal;

    protected void Explain(FormattableString decision)
    {
        // The text is put together just when logging is on.
        if (VerboseLogging)
            log.Info(decision.ToString());
    }
}

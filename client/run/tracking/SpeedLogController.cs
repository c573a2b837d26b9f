/*
 * Writes speed, pace and summary messages through Log, which checks their types against LogTypes,
 * and keeps totals of samples and pace matches. Initialize subscribes to the active run and
 * Dispose removes the same handlers. OnRunStart zeroes the totals, the sample callbacks and pace
 * matches add to them, and OnRunEnd writes them with their averages. The totals grow whether or
 * not a log type is on, so switching types in the middle of a run doesn't distort the summary.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Run;

/// <summary>Logs how speeds were classified as paces, for debugging a run afterwards.</summary>
public partial class SpeedLogController : GameController<SpeedLogController>, IInitializableController, IUpdatableController
{
    public const string Bookmark = "==== USER BOOKMARKED LOG ====";

    /// <summary>
    /// Differs from the button numbers 0 to 2, so it can stand for no held button.
    /// </summary>
    private const int NoButton = -1;

    private static readonly ILog log = LogManager.GetLogger(nameof(SpeedLogController));

    public ControlledLogTypes LogTypes;

    [Authored] private float buttonPressTime = 1.5f;

    private int speedSamplesCollected;
    private int speedSamplesUsed;
    private int pacesMatched;
    /// <summary>
    /// Sums, which OnRunEnd divides by the matching counts.
    /// </summary>
    private float accuracySamplesCollected;
    private float accuracySamplesUsed;
    private float timeToPaceMatch;

    /// <summary>Raised with the new state whenever user-initiated logging is toggled.</summary>
    public event Action<bool>? OnUserInitiatedLoggingToggled;

    [Flags]
    public enum ControlledLogTypes
    {
        None = 0,
        Device = 1,
        Speedometer = 2,
        UserInitiatedLogging = 4,
        RunSummary = 8,
    }

    public bool UserInitiatedLoggingEnabled => LogTypes.HasFlag(ControlledLogTypes.UserInitiatedLogging);

    private static bool IsInRun => ActiveRunController.Instance.IsInRun;
    private static long Now => Time.UtcNow.ToUnixTimeMilliseconds();

    public void Initialize()
    {
        var run = ActiveRunController.Instance;
        run.RunStarted += OnRunStart;
        run.RunEnded += OnRunEnd;
        run.RunPaceChanged += OnPacePhaseChanged;
        // Clears only this flag; the other types keep the state that they had.
        TurnOffLoggingByType(ControlledLogTypes.UserInitiatedLogging);
        // A stopped timer makes Update ignore it until UserHeldSpeed replaces it with a running
        // one.
        buttonPressTimer = new(false);
        previousIndicatedPace = NoButton;
    }

    public void Dispose()
    {
        var run = ActiveRunController.Instance;
        run.RunStarted -= OnRunStart;
        run.RunEnded -= OnRunEnd;
        run.RunPaceChanged -= OnPacePhaseChanged;
    }

    /// <summary>Writes the message when all of its types are on.</summary>
    public void Log(string message, ControlledLogTypes logType)
    {
        // HasFlag is true for a zero flag whatever is on, so without the first check messages of
        // type None would always be written.
        if (logType != ControlledLogTypes.None && LogTypes.HasFlag(logType))
            log.Info(message);
    }

    /// <summary>
    /// Turning off can be repeated without effect, as 7 &amp; ~4 = 3 and 3 &amp; ~4 = 3, while
    /// toggling flips the bits: 3 ^ 4 = 7, and 7 ^ 4 = 3.
    /// </summary>
    public void TurnOffLoggingByType(ControlledLogTypes typeToDisable) => SetLogTypes(LogTypes & ~typeToDisable);
    public void ToggleLoggingByType(ControlledLogTypes typeToToggle) => SetLogTypes(LogTypes ^ typeToToggle);
    public void SuppressAllSpeedLogging() => SetLogTypes(ControlledLogTypes.None);
    public void ToggleDeviceLogging() => ToggleLoggingByType(ControlledLogTypes.Device);
    public void ToggleSpeedometerLogging() => ToggleLoggingByType(ControlledLogTypes.Speedometer);
    public void ToggleRunSummaryLogging() => ToggleLoggingByType(ControlledLogTypes.RunSummary);

    /// <summary>Only works during a run.</summary>
    public void ToggleUserInitiatedLogging()
    {
        if (IsInRun)
            ToggleLoggingByType(ControlledLogTypes.UserInitiatedLogging);
        else
            TurnOffLoggingByType(ControlledLogTypes.UserInitiatedLogging);
        // Raised outside a run too, then with false, even if the flag was already off.
        OnUserInitiatedLoggingToggled?.Invoke(UserInitiatedLoggingEnabled);
        // Drops a press in progress, so a button held during the toggle counts only after another
        // UserHeldSpeed call.
        buttonPressTimer?.Stop().Reset();
        previousIndicatedPace = NoButton;
    }

    public void UserAddedBookmark() => Log(Bookmark, ControlledLogTypes.RunSummary);

    /// <summary>
    /// The parameter log hides the logger field of the same name, so the message goes through the
    /// Log method.
    /// </summary>
    public void OnSpeedSampleCollected(float accuracy, string log)
    {
        if (!IsInRun)
            return;
        speedSamplesCollected++;
        accuracySamplesCollected += accuracy;
        Log(log, ControlledLogTypes.Device);
    }

    public void OnSpeedSampleUsed(float accuracy, string log)
    {
        speedSamplesUsed++;
        accuracySamplesUsed += accuracy;
        Log(log, ControlledLogTypes.Speedometer);
    }

    private void SetLogTypes(ControlledLogTypes types)
    {
        LogTypes = types;
        // Goes straight to the logger, so that the change is recorded even when it has turned
        // every type off.
        log.Info($"Event: enabledLogTypesChanged; logTypes: {types}");
    }

    private void OnRunStart(ActiveRun run)
    {
        speedSamplesCollected = speedSamplesUsed = pacesMatched = 0;
        accuracySamplesCollected = accuracySamplesUsed = timeToPaceMatch = 0;
        Log($"Event: runStart;timeStamp: {Now}", ControlledLogTypes.RunSummary);
    }

    private void OnRunEnd(ActiveRun run)
    {
        // Both counts are divisors, so the averages appear only when neither is zero. Accuracies
        // of 5, 5, 10 and 20 sum to 40 and give an average of 10.
        var samples = speedSamplesCollected != 0 && speedSamplesUsed != 0
            ? $"samplesCollected: {speedSamplesCollected};avgAccuracyCollected: {accuracySamplesCollected / speedSamplesCollected};"
                + $"samplesUsed: {speedSamplesUsed};avgAccuracyUsed: {accuracySamplesUsed / speedSamplesUsed}"
            : $"samplesCollected: {speedSamplesCollected};samplesUsed: {speedSamplesUsed}";
        // Brings its own leading semicolon, because samples ends without one. With no matches
        // there is no average, and the part is left out.
        var paces = pacesMatched != 0 ? $";pacesMatched: {pacesMatched};avgSecsToPaceMatch: {timeToPaceMatch / pacesMatched}" : "";
        Log($"event: runEnd;timeStamp: {Now};{samples}{paces}", ControlledLogTypes.RunSummary);
    }
}

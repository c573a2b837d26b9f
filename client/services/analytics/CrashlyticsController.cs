/*
 * Checks the device's dependencies once at start and, if they are available, turns on fatal
 * reporting of uncaught exceptions.
 */
namespace Trailvex.Client.Services;

/// <summary>Switches on the reporting of uncaught exceptions.</summary>
public class CrashlyticsController : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(CrashlyticsController));

    internal bool isInitialized;

    /// <summary>
    /// Not awaited, so isInitialized can still be false after Start has returned; it stays false
    /// when the dependencies are unavailable.
    /// </summary>
    protected override void Start() => InitializeAsync().Forget();

    private async FrameTask InitializeAsync()
    {
        var status = await Device.Dependencies.CheckAndFixAsync();
        if (status != DependencyStatus.Available)
        {
            log.Error($"Could not resolve all Firebase dependencies: {status}");
            return;
        }

        Device.Analytics.ReportUncaughtExceptionsAsFatal = true;
        isInitialized = true;
    }
}

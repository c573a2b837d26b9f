/*
 * Runs the reception checks from cheap to slow and answers false at the first that fails. Missing
 * network or location readiness ends the check at once. After that a ping and the sampling of the
 * accuracy run side by side, and both results are held against authored limits.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Run;

/// <summary>Tells whether the reception is good enough for a run.</summary>
public class SignalStrengthController : GameController<SignalStrengthController>
{
    private const string PingAddress = "1.1.1.1";

    private static readonly ILog log = LogManager.GetLogger(nameof(SignalStrengthController));

    [Authored] private InspectorTimeSpan repeatNotificationTime = new();
    /// <summary>
    /// In seconds, while the ping is measured in milliseconds: 0.5 allows 500 ms.
    /// </summary>
    [Authored] private float pingTimeThreshold;
    [Authored] private float locationSampleTime;
    [Authored] private float locationAccuracyThreshold;

    public TimeSpan RepeatNotificationTime => repeatNotificationTime.GetTimeSpan();

    public async FrameTask<bool> CheckSignalStrength()
    {
        if (!new NetConnectionStatus().IsNetworkReady)
        {
            log.Warn("Bad reception detected: internet unreachable.");
            return false;
        }
        if (!LocationController.Instance.LocationSource.LocationReady)
            return false;

        var ping = Device.Network.PingAsync(PingAddress).AsTask();
        var accuracy = await SampleAccuracy();
        // Sampling lasts at least as long as the ping limit, so a ping that is still running is
        // too late. A failed one ends here too, so the await below neither waits nor throws.
        if (!ping.IsCompletedSuccessfully)
        {
            log.Warn("Bad reception detected: ping failed");
            return false;
        }

        var milliseconds = await ping;
        if (milliseconds > pingTimeThreshold * 1000)
        {
            log.Warn($"Bad reception detected: ping has taken longer than {pingTimeThreshold * 1000} ms.");
            return false;
        }
        if (accuracy.Kilometers > locationAccuracyThreshold / 1000)
        {
            log.Warn($"Bad reception detected: low location fix confidence {accuracy.Meters} / {locationAccuracyThreshold}.");
            return false;
        }

        log.Info($"Reception checks passed! Ping time: {milliseconds} ms; accuracy: {accuracy.Meters} meters.");
        return true;
    }

    /// <summary>The average accuracy radius of the fixes; zero for a source that reports none.</summary>
    private async FrameTask<DistanceValue> SampleAccuracy()
    {
        var sum = DistanceValue.Zero;
        var samples = 0;
        var timer = new Timer(true);
        // Runs for the longer of the two times: 1 s of samples with a ping limit of 2 s takes 2 s.
        while (timer.Time < locationSampleTime || timer.Time < pingTimeThreshold)
        {
            await FrameTask.NextFrame();
            timer.Tick();
            // Read again each frame, since the source may be swapped meanwhile.
            var source = LocationController.Instance.LocationSource;
            if (!source.Supports.HasFlag(LocationSource.SupportedFeatures.Accuracy))
                continue;
            sum += source.GetLocation().Accuracy;
            samples++;
        }
        // One sample is its own average, and without samples returning the zero sum avoids a
        // division by zero.
        return samples > 1 ? sum / samples : sum;
    }
}

/*
 * Fulfils the location source contract without starting anything: no method here sets the
 * permission or the readiness, so both stay false and the async calls just let a frame pass.
 */
namespace Trailvex.Client.Run;

/// <summary>The iOS location source, which never delivers a fix.</summary>
public class IosNativeLocationSource : LocationSource
{
    private static readonly ILog log = LogManager.GetLogger(nameof(IosNativeLocationSource));

    public override SupportedFeatures Supports => SupportedFeatures.Speed | SupportedFeatures.Accuracy;
    public override LocationSourceType LocationSourceType => LocationSourceType.IosNative;

    public override FrameTask Initialize() => FrameTask.NextFrame();
    public override FrameTask RequestLocationPermission() => HasLocationPermission ? FrameTask.CompletedTask : FrameTask.NextFrame();
    public override void StopLocationUpdates() { }

    public override Coordinate GetLocation()
    {
        // Readiness decides just the warning; the answer is Coordinate.Invalid in both cases.
        if (!LocationReady)
            log.Warn("Location isn't ready!");
        return Coordinate.Invalid;
    }
}

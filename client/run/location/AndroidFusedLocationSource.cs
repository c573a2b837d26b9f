/*
 * Calls a location plugin by method name and turns its answers into coordinates. Initialize starts
 * the updates when both the permission and the phone's location switch are on; otherwise
 * RequestLocationPermission leads through StartWhenGranted and StartWhenSwitchedOn, which both end
 * in StartIfEnabled. LocationReady is the state they share: GetLocation returns Coordinate.Invalid
 * until it is set and the plugin has a fix. StopLocationUpdates clears it and cancels the pending
 * waits.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>The phone's own fixes, from its location plugin.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
public class AndroidFusedLocationSource : LocationSource
{
    public const string ActivityName = LocationUtilities.ActivityName;

    private static readonly ILog log = LogManager.GetLogger(nameof(AndroidFusedLocationSource));

    /// <summary>How long a caller waits for the permission prompt. The source itself keeps waiting after this timeout.</summary>
    private static readonly TimeSpan startTimeout = TimeSpan.FromSeconds(30);

    /// <summary>
    /// Null until Initialize, RequestLocationPermission or StopLocationUpdates creates it; Ask and
    /// Tell need it.
    /// </summary>
    private NativeObject? androidJavaObject;
    /// <summary>
    /// Not reset by a stop, so a source kickstarts at most once in its lifetime.
    /// </summary>
    private bool kickstartedLocation;

    /// <summary>Ends the waits for the permission and for the location switch.</summary>
    private CancellationTokenSource waits = new();

    /// <summary>The plugin's methods, by their names.</summary>
    public enum LocationProviderFunction
    {
        None = 0,
        ShowToast = 1,
        HasLocation = 2,
        HasSpeed = 3,
        CreateLocationRequest = 4,
        StartLocationUpdates = 5,
        StopLocationUpdates = 6,
        GetLatitude = 7,
        GetLongitude = 8,
        GetSpeed = 9,
        GetAccuracy = 10,
        GetTime = 11,
        GetProvider = 12,
        SetPriorityHighAccuracy = 13,
        SetPriorityBalanced = 14,
        HasLocationPermission = 15,
        RequestLocationPermission = 16,
        IsMock = 17,
    }

    public override SupportedFeatures Supports => SupportedFeatures.Speed | SupportedFeatures.Accuracy | SupportedFeatures.Provider;
    public override LocationSourceType LocationSourceType => LocationSourceType.AndroidFused;

    /// <summary>
    /// The member's name is the plugin's method name, so renaming a member changes which method is
    /// called. The numbers are never sent.
    /// </summary>
    public static string GetFunctionName(LocationProviderFunction function) => function.ToString();

    public override async FrameTask Initialize()
    {
        androidJavaObject = new(ActivityName);
        // A granted permission with the switch off counts as false here. RequestLocationPermission
        // then asks the plugin again and finds only the switch missing, so the user sees a toast
        // and no permission prompt.
        HasLocationPermission = Ask<bool>(LocationProviderFunction.HasLocationPermission) && Device.Phone.LocationEnabledByUser;
        if (!HasLocationPermission)
        {
            LocationReady = false; // an earlier start doesn't count: without the wait below, the run would stand still for good
            await RequestLocationPermission();
            return;
        }

        Tell(LocationProviderFunction.StartLocationUpdates);
        LocationReady = true;
        log.Info($"Location ready! Starting location updates: {GetFunctionName(LocationProviderFunction.StartLocationUpdates)}.");
    }

    /// <summary>Completes when updates have started or were stopped, or after <see cref="startTimeout"/> without an answer.</summary>
    public override async FrameTask RequestLocationPermission()
    {
        if (LocationReady)
            return;

        androidJavaObject = new(ActivityName);
        if (Ask<bool>(LocationProviderFunction.HasLocationPermission))
        {
            // Returns even if the switch is still off; the wait for it then goes on in the
            // background.
            StartIfEnabled();
            return;
        }

        log.Info("Requesting location permissions...");
        Tell(LocationProviderFunction.RequestLocationPermission);
        // The delay ends only the caller's wait. If the user grants the permission after 45
        // seconds, this method has returned at 30, but StartWhenGranted is still waiting and
        // starts the updates.
        await FrameTask.WhenAny(StartWhenGranted(waits.Token), FrameTask.Delay(startTimeout));
    }

    public override void StopLocationUpdates()
    {
        // Ends the pending waits first, so that none of them starts the updates again after the
        // stop. A cancelled source stays cancelled, hence the new one for later requests.
        waits.Cancel();
        waits = new();
        // Created anew so that a stop also works when nothing was initialized before.
        androidJavaObject = new(ActivityName);
        Tell(LocationProviderFunction.StopLocationUpdates);
        // Makes GetLocation answer Invalid again and lets StartIfEnabled start anew, since it
        // returns early while this is true.
        LocationReady = false;
        log.Info($"Stopping location updates: {GetFunctionName(LocationProviderFunction.StopLocationUpdates)}.");
    }

    public override Coordinate GetLocation()
    {
        if (androidJavaObject == null || !LocationReady)
        {
            log.Warn("Trying to get location before source initialized.");
            return Coordinate.Invalid;
        }
        if (!Ask<bool>(LocationProviderFunction.HasLocation))
        {
            log.Warn("Trying to get location before plugin activity has initial location.");
            // This call still returns Invalid; a fix can only show up in a later one.
            Kickstart();
            return Coordinate.Invalid;
        }

        // A failed plugin call while reading the fix becomes Coordinate.Invalid, the same answer
        // as for a missing fix, so one check covers both for the caller.
        try
        {
            return ReadFix();
        }
        catch (Exception e)
        {
            log.Error("Failed to get location with exception:", e);
            return Coordinate.Invalid;
        }
    }

    private async FrameTask StartWhenGranted(CancellationToken token)
    {
        try
        {
            await FrameTask.WaitUntil(() => Ask<bool>(LocationProviderFunction.HasLocationPermission), token);
        }
        catch (OperationCanceledException)
        {
            // A stop ends the wait normally rather than with an exception, so the WhenAny in
            // RequestLocationPermission completes without an error.
            return;
        }
        StartIfEnabled();
    }

    /// <summary>A run's clock stands still without this source, and nothing else would start it during the run.</summary>
    private async FrameTask StartWhenSwitchedOn(CancellationToken token)
    {
        // When a stop cancels this wait, the exception leaves the method before StartIfEnabled, so
        // the updates stay off.
        await FrameTask.WaitUntil(() => Device.Phone.LocationEnabledByUser, token);
        StartIfEnabled();
    }

    private void StartIfEnabled()
    {
        // Several waits can arrive here, for example after two requests during one prompt. The
        // first starts the updates and the later ones return.
        if (LocationReady)
            return;
        if (!Device.Phone.LocationEnabledByUser)
        {
            log.Error("Location permissions granted but location has not been enabled by user.");
            androidJavaObject!.Call<object>(
                GetFunctionName(LocationProviderFunction.ShowToast), "Location services must be enabled for Trailvex to work properly.");
            // Not awaited, so the caller isn't held up until the user turns the switch on. The
            // current token ties the wait to the next stop.
            StartWhenSwitchedOn(waits.Token).Forget();
            return;
        }

        HasLocationPermission = LocationReady = true;
        Tell(LocationProviderFunction.StartLocationUpdates);
        log.Info("Location ready! Starting location updates.");
    }

    /// <summary>
    /// Asks for updates once more when they were started but the plugin still has no fix.
    /// GetLocation may come here on each call, so the flag keeps the request from being repeated.
    /// </summary>
    private void Kickstart()
    {
        if (kickstartedLocation)
            return;
        log.Info($"Attempting to kickstart location with {GetFunctionName(LocationProviderFunction.StartLocationUpdates)}");
        Tell(LocationProviderFunction.StartLocationUpdates);
        kickstartedLocation = true;
    }

    /// <summary>
    /// Converts the plugin's units on the way: degrees to radians (180 becomes about 3.14159),
    /// metres per second to a pace, metres to a distance and Unix milliseconds to a time. Without a
    /// measured speed the pace is the default value. GetLocation calls this only after HasLocation
    /// has answered true.
    /// </summary>
    private Coordinate ReadFix()
    {
        var hasSpeed = Ask<bool>(LocationProviderFunction.HasSpeed);
        return new(
            new AngleValue(Ask<double>(LocationProviderFunction.GetLatitude) * SpecialUnitConversions.DEGREES_TO_RADIANS_D),
            new AngleValue(Ask<double>(LocationProviderFunction.GetLongitude) * SpecialUnitConversions.DEGREES_TO_RADIANS_D),
            hasSpeed ? PaceValue.FromMetersPerSecond(Ask<double>(LocationProviderFunction.GetSpeed)) : default,
            DistanceValue.FromMeters(Ask<float>(LocationProviderFunction.GetAccuracy)),
            DateTimeOffset.FromUnixTimeMilliseconds(Ask<long>(LocationProviderFunction.GetTime)),
            Ask<string>(LocationProviderFunction.GetProvider) ?? "",
            Ask<bool>(LocationProviderFunction.IsMock));
    }

    /// <summary>
    /// T has to fit what the plugin's method returns, which is why ReadFix asks for double, float
    /// and long in turn.
    /// </summary>
    private T? Ask<T>(LocationProviderFunction function) => androidJavaObject!.Call<T>(GetFunctionName(function));
    /// <summary>
    /// For methods whose answer doesn't matter; it is requested as an object and dropped.
    /// </summary>
    private void Tell(LocationProviderFunction function) => Ask<object>(function);
}

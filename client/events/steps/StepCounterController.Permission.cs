using RaduruvUvava.NativeStepTracking;

namespace Trailvex.Client.Events;

// The permission to count steps.
public partial class StepCounterController
{
    private const string activityPermissionString = "android.permission.ACTIVITY_RECOGNITION";
    private const int FirstLevelThatAsks = 29;

    private static bool NeedsPermission => GetAndroidSDKLevel() >= FirstLevelThatAsks;

    public static int GetAndroidSDKLevel() => Device.Phone.ApiLevel;

    public static bool HasActivityPermission() => !NeedsPermission || Device.Permissions.Has(activityPermissionString);

    /// <summary>Asks the player, unless the game has the permission, and switches the sensor on when it is granted.</summary>
    public static async FrameTask<bool> RequestActivityPermission()
    {
        if (!NeedsPermission)
            return true;
        if (!await Device.Permissions.Request(activityPermissionString))
            return false;
        EnableStepSensor();
        return true;
    }

    /// <summary>Opens the device's page with the game's permissions.</summary>
    public static void OpenNativeSettings() => Device.Permissions.OpenAppSettings();

    private static void EnableStepSensor()
    {
        if (HasActivityPermission() && NativeStepTrackingController.Instance is { IsInitialized: false })
            NativeStepTrackingController.TryInitialize();
    }
}

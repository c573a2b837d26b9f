using Trailvex.Client.Host;

namespace Trailvex.Client.Events;

/// <summary>Counts the player's steps.</summary>
public class StepCounterController : GameController<StepCounterController>
{
    private const string MotionPermission = "android.permission.ACTIVITY_RECOGNITION";
    private const int FirstLevelThatAsks = 29;

    private static bool NeedsPermission => Device.Phone.ApiLevel >= FirstLevelThatAsks;

    /// <summary>Whether the game may count steps.</summary>
    public static bool HasActivityPermission() => !NeedsPermission || Device.Permissions.Has(MotionPermission);

    /// <summary>Asks the player, once.</summary>
    public static async FrameTask<bool> RequestActivityPermission() => !NeedsPermission || await Device.Permissions.Request(MotionPermission);

    /// <summary>The device's page with the game's permissions.</summary>
    public static void OpenNativeSettings() => Device.Permissions.OpenAppSettings();
}

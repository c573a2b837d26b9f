using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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

namespace Trailvex.Client;

/// <summary>Counts the player's steps.</summary>
public partial class StepCounterController : GameController<StepCounterController>
{
    /// <summary>The device's page with the game's permissions.</summary>
    public static void OpenNativeSettings() => Device.Permissions.OpenAppSettings();
}

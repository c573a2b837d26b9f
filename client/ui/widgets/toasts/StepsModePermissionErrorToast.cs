using Trailvex.Client.Events;

namespace Trailvex.Client.UI;

/// <summary>Opens the device's settings from the toast about the missing step permission.</summary>
public class StepsModePermissionErrorToast : Component
{
    public void OnOpenNativeSettingsButton() => StepCounterController.OpenNativeSettings();
}

using Trailvex.Client.Events;

namespace Trailvex.Client.UI;

/// <summary>Leads from the toast about a missing permission to the device's settings.</summary>
public class StepsModePermissionErrorToast : Component
{
    public void OnOpenNativeSettingsButton() => StepCounterController.OpenNativeSettings();
}

namespace Trailvex.Client;

/// <summary>Leads from the toast about a missing permission to the device's settings.</summary>
public class StepsModePermissionErrorToast : Component
{
    public void OnOpenNativeSettingsButton() => StepCounterController.OpenNativeSettings();
}

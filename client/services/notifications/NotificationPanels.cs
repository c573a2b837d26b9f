using Trailvex.Client.UI;

namespace Trailvex.Client.Services;

/// <summary>The panel that asks for notifications and step counting.</summary>
[Panels]
public static class NotificationPanels
{
    [Panel<PermissionsRequestPVC, PermissionsRequestPV>(StackName.Critical)]
    public const string PermissionsRequest = "panels/PermissionsRequest";
}

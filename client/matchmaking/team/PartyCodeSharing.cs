using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

internal static class PartyCodeSharing
{
    /// <summary>Copies the party code to the clipboard, shows the toast and opens the share sheet.</summary>
    public static void CopyAndShare(ToastPanelTypeAssetReference copiedToast)
    {
        var code = PartyController.Instance.PartyCode ?? "";
        Device.Phone.Clipboard = code;
        ToastController.Instance.TryPushToast(copiedToast);
        DeviceSharing.ShareScreenshot("Join my Team in Trailvex!", code, null, null);
    }
}

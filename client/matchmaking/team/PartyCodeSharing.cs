using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Hands the code of the player's party on to friends.</summary>
internal static class PartyCodeSharing
{
    /// <summary>Puts it on the clipboard and offers it to other apps.</summary>
    public static void CopyAndShare(ToastPanelTypeAssetReference copiedToast)
    {
        var code = PartyController.Instance.PartyCode ?? "";
        Device.Phone.Clipboard = code;
        ToastController.Instance.TryPushToast(copiedToast);
        DeviceSharing.ShareScreenshot("Join my Team in Trailvex!", code, null, null);
    }
}

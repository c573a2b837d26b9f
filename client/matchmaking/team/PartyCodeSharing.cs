using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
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

/*
 * Pushes an error toast with a given message once the scene object, toast type and text have been
 * checked. A missing input ends the call with a warning and no toast. ShowToastAsync passes the
 * component's own fields, and the static method lets other code pass its own.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Lets a control show a message in an error toast.</summary>
public class ShowToastComponent : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ShowToastComponent));

    public string PlayerFacingMessage = "";

    /// <summary>A toast type whose controller is a <see cref="GenericErrorToastPVC"/>.</summary>
    public ToastPanelTypeAssetReference? toastPanelAssetRef;

    public FrameTask ShowToastAsync() => ShowToastMessageAsync(PlayerFacingMessage, toastPanelAssetRef, SceneObject);

    public static async FrameTask ShowToastMessageAsync(string? message, ToastPanelTypeAssetReference? panelRef, SceneObject? go)
    {
        // The object doesn't place the toast: it only has to exist, and its name goes to the log.
        if (!go.Exists())
        {
            log.Warn("Scene object is missing, cannot show toast.");
        }
        else if (panelRef == null)
        {
            log.Warn("Toast panel type asset reference is null, cannot show toast.");
        }
        else if (string.IsNullOrWhiteSpace(message))
        {
            log.Warn("Toast message is null or empty, cannot show toast.");
        }
        else
        {
            log.DebugFormat(
                "{0}: Showing toast message: [{1}], GO: [{2}], Panel GUID: [{3}]", nameof(ShowToastMessageAsync), message, go.Name, panelRef.AssetId);
            var type = await panelRef.LoadCached();
            // A type without this controller throws, unlike the missing inputs above, which only
            // log.
            var toast = await PVCHelper.Instance.GetToastPVC<GenericErrorToastPVC>(type)
                ?? throw new InvalidOperationException($"{type.Name} has no {nameof(GenericErrorToastPVC)}.");
            // Set before the push, because the controller reads the message when its view appears
            // and then clears it.
            toast.PlayerFacingMessage = message;
            ToastController.Instance.TryPushToast(type);
        }
    }
}

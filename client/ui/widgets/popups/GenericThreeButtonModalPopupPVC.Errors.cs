/*
 * Pushes the three-button popup as a red error box and waits until it is answered or dismissed.
 * The answer is ignored, as there is nothing to choose.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

public partial class GenericThreeButtonModalPopupPVC
{
    /// <summary>Shows an error message with an "Ok" button. Completes when the popup has been popped.</summary>
    public static async FrameTask ShowError(PanelTypeAssetReference popupPanel, string message)
    {
        GenericThreeButtonModalPopupPVC? popup = null;
        try
        {
            await PVCHelper.Instance
                .MainPVCActionThenPushModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(popupPanel, pvc =>
                {
                    popup = pvc;
                    // Any result but None would do here, because None would keep the button
                    // hidden.
                    var ok = new GenericModalPopupButtonDetails("Ok", EGenericThreeButtonModalResult.Button1);
                    pvc.SetupDetails("Error", message, null, ColorExt.FromHex("BC2635"), Color.White, ok, null, null, null, actionTextFirst: false);
                });
        }
        finally
        {
            // Also pops after a failed or cancelled push, provided that the callback got as far as
            // storing the controller.
            if (popup != null)
                await PVCHelper.Instance.PopMain(popup);
        }
    }
}

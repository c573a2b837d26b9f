/*
 * Handles the prompt's two buttons and reports to analytics that it was seen or tapped.
 */
using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public partial class CrossPromoPromptPV : AbstractGenericModalPopupPV<CrossPromoPromptPVC, CrossPromoPromptPV>
{
    internal string storeLinkUrl = "https://trailvex.example/other-games";

    public void OpenStoreLink()
    {
        ClientAnalyticsController.Instance.TappedCrossPromo();
        Device.App.OpenUrl(storeLinkUrl);
    }

    public async FrameTask Close()
    {
        // Reports the popup as finished before popping it; the controller's wait is on this view.
        OnFinished();
        await PVCHelper.Instance.PopCritical(this);
    }

    protected override void Awake() => ClientAnalyticsController.Instance.SawCrossPromo();
}

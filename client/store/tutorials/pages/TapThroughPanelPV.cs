/*
 * Lets the player leave the introduction at its end or skip it earlier, and reports either to
 * analytics. Skipping pushes a confirmation, pops it once answered and, if confirmed, goes through
 * the base class's OnFinished. A skip therefore marks the same tutorials completed as reading to
 * the end.
 */
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using SkipResult = Trailvex.Client.Store.SkipTutorialModalPVC.ESkipTutorialModalResults;

namespace Trailvex.Client.Store;

/// <summary>The pages that tell a new player what the game is about. They can be skipped.</summary>
public partial class TapThroughPanelPV : TapPagesPV
{
    internal PanelTypeAssetReference SkipPanel = null!;

    public void SkipTutorial() => SkipTutorialAsync().Forget();

    /// <summary>Asks for confirmation, then skips the pages. True if they were skipped.</summary>
    public async FrameTask<bool> SkipTutorialAsync()
    {
        SkipTutorialModalPVC? modal = null;
        // The callback keeps hold of the controller, since the returned pair doesn't contain it
        // and the pop below needs it.
        var (shown, result) = await PVCHelper.Instance.CriticalPVCActionThenPushModal<SkipTutorialModalPVC, SkipTutorialModalPV, SkipResult>(
            SkipPanel, controller => (modal = controller).Setup());
        if (!shown)
            return false;

        // Popped for either answer, and before OnFinished, which pops this panel from the same
        // stack.
        await PVCHelper.Instance.PopCritical(modal!);
        if (result != SkipResult.SkipTutorial)
            return false;

        await OnFinished();
        // This path doesn't go through ReportFinished, so a skip isn't reported as a finish.
        ClientAnalyticsController.Instance.TapTutorialSkipped(Name);
        return true;
    }

    protected override async FrameTask Leave() => await PVCHelper.Instance.PopCritical(this);
    protected override void ReportStarted() => ClientAnalyticsController.Instance.TapTutorialStarted(Name);
    protected override void ReportUpdate(int pageIndex) => ClientAnalyticsController.Instance.TapTutorialUpdate(Name, pageIndex);
    protected override void ReportFinished() => ClientAnalyticsController.Instance.TapTutorialFinished(Name);
}

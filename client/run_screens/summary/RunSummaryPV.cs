/*
 * Connects the summary view to its controller and handles its buttons. ShowAsync looks up the
 * controller after the base class has shown the panel, and the statistics and the Next button both
 * rely on that reference. NextOrDoneAsync is the way out: reward pages, possibly the pace
 * question, then the home screen. Since it waits for the player several times, it checks again
 * that the summary is still on the stack before it navigates.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>The run summary screen: statistics and rewards.</summary>
public partial class RunSummaryPV : PanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RunSummaryPV));

    internal PanelTypeAssetReference toMainPanel = null!;
    internal PanelTypeAssetReference runSummaryPanel = null!;
    internal string feedbackLink = "";

    private RunSummaryPVC runSummaryPvc = null!;

    /// <summary>True while <see cref="NextOrDoneAsync"/> runs, so that a second press of Next is ignored.</summary>
    private bool isLeaving;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        // SetRunDetails and NextOrDoneAsync use runSummaryPvc without a null check, so this has to
        // finish before either runs.
        await FindRunSummaryPvcAsync();
    }

    public async FrameTask FindRunSummaryPvcAsync() => runSummaryPvc = (await PVCHelper.Instance.GetMainPVC<RunSummaryPVC>(runSummaryPanel))!;

    public void OnNextOrDone() => NextOrDoneAsync().Forget();

    /// <summary>Shows the reward pages and, when it is due, the pace feedback popup, then goes home.</summary>
    public async FrameTask NextOrDoneAsync()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        try
        {
            runSummaryPvc.complete = true;
            var stack = await PVCHelper.Instance.MainStack.LoadCached();
            log.Info("<color=#FFFF00>[EXP]</color> Displaying player exp and any other rewards if necessary.");
            // Passes on what SetRewardsAsync stored, or zero and null if nothing has been stored
            // since the last ResetRunDetails.
            await RewardsController.Instance.DisplayRewards(rewardXp, aggregatedFragRewards);
            if (locallySimulated)
                QuestController.Instance.DidPlayerActionDirtiedQuests = true;
            await FrameTask.NextFrame();
            // The stack is tested first, so a summary that has already been removed asks no
            // question. The run isn't counted either, as ShowPaceFeedbackPopup does the counting.
            var wantsToRecalibrate = stack.Contains(runSummaryPvc) && await runSummaryPvc.ShowPaceFeedbackPopup();
            if (!stack.Contains(runSummaryPvc))
                return; // a logout or restart has cleared the stack
            log.Info("Done with rewards display. Sending player back to main screen.");
            await PVCHelper.Instance.ClearThenPushMain(toMainPanel);
            // The calibration dialog belongs to the home screen, so it can open only after that
            // screen has been pushed and its controller found.
            if (wantsToRecalibrate && await PVCHelper.Instance.GetMainPVC<FindRunScreenPVC>(toMainPanel) is { } home)
                await home.OpenChooseBaselineCalibrationModal();
        }
        finally
        {
            // Runs after the early return and after an exception too. Otherwise the flag would
            // stay set and Next would stop responding.
            isLeaving = false;
        }
    }

    public void OnClickShare()
    {
        var rewards = RewardsController.Instance;
        DeviceSharing.ShareScreenshot(rewards.ShareTitleString, GetShareText(), null, rewards.ShareURL);
    }

    public void OnClickJoinCommunity() => Device.App.OpenUrl(feedbackLink);
}

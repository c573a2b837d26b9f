using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>The popup of the day: login rewards, tasks and steps.</summary>
public class DailyLoginPanelPVC : KelvadiPVCBehaviour<DailyLoginPanelPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(DailyLoginPanelPVC));

    /// <summary>The player has closed the popup.</summary>
    public bool finishWithContinue;

    /// <summary>The player has gone on to a reward or to the quests.</summary>
    public bool finishWithStop;

    /// <summary>The screen below the popup. Closing needs no reference to it.</summary>
    internal PanelTypeAssetReference findRunScreenPanel = new(HomePanels.Home);

    private EDailyTab requestedTab;

    public enum EDailyTab
    {
        NONE = 0,
        Reward = 1,
        Tasks = 2,
        Steps = 3,
    }

    /// <summary>Pushes the popup with the given tab in front.</summary>
    public static Task Open(EDailyTab tab) => PVCHelper.Instance.MainPVCActionThenPush<DailyLoginPanelPVC>(
        new PanelTypeAssetReference(DailyPopupPanels.DailyPopup), popup => popup.requestedTab = tab);

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        finishWithContinue = finishWithStop = false;
        WWiseHelper.PostEventWithoutCallback(View!.openPanelSoundEvent);
        if (requestedTab != EDailyTab.NONE)
            View.SelectTabBeforeShow(requestedTab);
        requestedTab = EDailyTab.NONE;
    }

    protected override FrameTask ShowGameEvents() => View!.ShowGameEvents();

    /// <summary>Closes the popup.</summary>
    public async FrameTask OnNext()
    {
        log.Info($"{nameof(DailyLoginPanelPVC)}.{nameof(OnNext)}");
        finishWithContinue = true;
        await pvcHelper.PopMain(this);
    }

    /// <summary>Closes the popup and opens the quest screen.</summary>
    public async FrameTask OnViewTasks()
    {
        log.Info($"{nameof(DailyLoginPanelPVC)}.{nameof(OnViewTasks)}");
        finishWithStop = true;
        await pvcHelper.PopMain(this);
        await FrameTask.NextFrame(DestroyToken);
        await pvcHelper.PushMain(View!.toQuestPanel);
    }

    /// <summary>Called when a claim of login rewards begins. The popup stays open.</summary>
    public void OnClaimRewards()
    {
        log.Info($"{nameof(DailyLoginPanelPVC)}.{nameof(OnClaimRewards)}");
        finishWithStop = true;
    }
}

using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>One quest line: its story so far, and the tasks and rewards of its current quest.</summary>
public partial class QuestLinePV : PanelView
{
    internal Label Title = null!;
    internal Image Portrait = null!;
    internal SceneObject PortraitCheckbox = null!;
    internal SceneObject NewStories = null!;
    internal StoryElementListHandler StoryElementListHandler = null!;
    internal TaskListHandler TaskListHandler = null!;
    internal Label Reward = null!;
    internal BaseRewardListHandler RewardsListHandler = null!;

    /// <summary>Holds <see cref="Claim"/>.</summary>
    internal SceneObject ClaimButtonPadding = null!;
    internal Button Claim = null!;

    /// <summary>Says what comes next when there is nothing left to do on this screen.</summary>
    internal Label ClosingNote = null!;

    internal PanelTypeAssetReference questLinePanel = new(QuestPanels.QuestLine);

    public async FrameTask ClaimQuest()
    {
        if (await GetPvc() is { } controller)
            await controller.ClaimQuestReward();
    }

    /// <summary>Pops this screen by reference, because Back can be tapped again while the screen below waits for the backend.</summary>
    private async FrameTask GoBack()
    {
        if (await GetPvc() is { } controller)
            await PVCHelper.Instance.PopMain(controller);
    }

    private Task<QuestLinePVC?> GetPvc() => PVCHelper.Instance.GetMainPVC<QuestLinePVC>(questLinePanel);
}

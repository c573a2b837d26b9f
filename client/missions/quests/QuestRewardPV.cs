using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The page of the quest reward sequence. It waits for "Next", and hiding it counts as that too.</summary>
public partial class QuestRewardPV : TweenedPanelView
{
    internal PanelTypeAssetReference questRewardPanel = new(QuestPanels.QuestReward);
    internal PanelTypeAssetReference toXpPanel = new(RewardPanels.PlayerExpReward);

    private QuestRewardPVC? questRewardPVC;
    private Task<QuestRewardPVC?>? QuestRewardPvcLoadTask;

    /// <summary>Null between two pages.</summary>
    private FrameTaskSource? WaitForNextRewardEventTcs;

    /// <summary>Keeps a page that is shown twice from advancing twice.</summary>
    private bool isWaiting;

    public void OnNextReward() => WaitForNextRewardEventTcs?.TrySetResult();

    public Task<QuestRewardPVC?> GetQuestRewardPVCAsync() => PVCHelper.Instance.GetMainPVC<QuestRewardPVC>(questRewardPanel);

    public override async Task LoadAsync()
    {
        await base.LoadAsync();
        questRewardPVC ??= await (QuestRewardPvcLoadTask ??= GetQuestRewardPVCAsync());
    }

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        var waits = questRewardPVC!.WaitsForNextReward;
        if (waits)
            PrepareWaitForNextRewardEventTaskCompletionSource(cancellationToken);
        await base.ShowAsync(cancellationToken);
        if (waits)
            DisplayThisRewardPanelRoutine().Forget();
    }

    public override Task HideAsync(CancellationToken cancellationToken)
    {
        WaitForNextRewardEventTcs?.TrySetCanceled();
        return base.HideAsync(cancellationToken);
    }

    public void PrepareWaitForNextRewardEventTaskCompletionSource(CancellationToken cancellationToken = default)
    {
        if (WaitForNextRewardEventTcs is { IsPending: true })
            return;
        var source = WaitForNextRewardEventTcs = new();
        cancellationToken.Register(() => source.TrySetCanceled());
    }

    /// <summary>Waits for the next action or a cancellation, then advances the sequence.</summary>
    public async FrameTask DisplayThisRewardPanelRoutine()
    {
        if (isWaiting || WaitForNextRewardEventTcs is not { } next)
            return;
        isWaiting = true;
        try
        {
            await next.Task;
        }
        catch (OperationCanceledException)
        {
            // The page was hidden: the sequence goes on as after "Next".
        }
        finally
        {
            (WaitForNextRewardEventTcs, isWaiting) = (null, false);
            await questRewardPVC!.NextRewardOrDoneAsync();
        }
    }
}

using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Base of the pages that show one reward each and wait for the player.</summary>
public abstract class GenericRewardPV<Tpvc, Tpv> : TweenedPanelView, IModalPanelView
    where Tpvc : IPanelViewController
    where Tpv : GenericRewardPV<Tpvc, Tpv>
{
    internal Label RewardName = null!;
    internal float TweenTimeSeconds = 0.75f;
    internal Ease Ease = Ease.OutCubic;

    /// <summary>The last of the details, which has the player's new total on the pages that show one.</summary>
    private SceneObject totalDetail = null!;

    private Tween? counting;
    private int counts;

    /// <summary>Completed when the player continues, cancelled when the page is hidden. Null while the page doesn't wait.</summary>
    public FrameTaskSource? WaitForPlayerContinueEventTcs { get; private set; }

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        if (WaitForPlayerContinueEventTcs is not { IsPending: true })
            DisplayRewardPanelAsync(PreparePlayerContinueEventTaskCompletionSource(cancellationToken)).Forget();
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        var source = WaitForPlayerContinueEventTcs; // a show that starts during this hide may replace it
        await base.HideAsync(cancellationToken);
        source?.TrySetCanceled();
    }

    /// <summary>False when the page is hidden before the player continues; true at once when the page doesn't wait.</summary>
    public async FrameTask<bool> WaitForModalCompleteOrCancelled() =>
        WaitForPlayerContinueEventTcs is not { } source || await source.WaitForResultOrCancel();

    public void OnContinue() => WaitForPlayerContinueEventTcs?.TrySetResult();

    /// <summary>Counts the player's total up by the reward. The page appears without it, and shows it when the backend has answered.</summary>
    protected void CountUp(int earned, Func<int> getTotal, Action<float> show)
    {
        counting?.Kill();
        totalDetail.SetActive(false);
        CountUpWhenKnown(++counts, earned, getTotal, show).Forget();
    }

    private protected Element Page(Element picture, params Element[] details)
    {
        totalDetail = details[^1].Object;
        return RewardPageLayout.Page(OnContinue, picture, out RewardName, details);
    }

    private async FrameTask CountUpWhenKnown(int count, int earned, Func<int> getTotal, Action<float> show)
    {
        if (!await RewardsController.Instance.Totals || count != counts)
            return; // the total is unknown, or the page shows another reward by now
        var total = getTotal();
        float value = Math.Max(total - earned, 0); // the player may have spent some of the reward already
        show(value);
        totalDetail.SetActive(true);
        counting = Tween.To(() => value, now => show(value = now), total, TweenTimeSeconds).SetEase(Ease);
    }

    private CancellationTokenRegistration PreparePlayerContinueEventTaskCompletionSource(CancellationToken cancellationToken)
    {
        var source = WaitForPlayerContinueEventTcs = new();
        return cancellationToken.Register(() => source.TrySetCanceled());
    }

    private async FrameTask DisplayRewardPanelAsync(CancellationTokenRegistration cancellation)
    {
        var source = WaitForPlayerContinueEventTcs!;
        using (cancellation)
            await source.WaitForResultOrCancel();
        if (WaitForPlayerContinueEventTcs == source)
            WaitForPlayerContinueEventTcs = null;
    }
}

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

    /// <summary>Counts a total up during the page's next show animation.</summary>
    /// <param name="from">Negative when the player has already spent some of the reward; the count then starts at 0.</param>
    protected void CountUp(float from, float to, Action<float> show)
    {
        var value = Math.Max(from, 0);
        RegisterDynamicShowTween(Tween.To(() => value, now => show(value = now), to, TweenTimeSeconds).SetEase(Ease));
    }

    private protected Element Page(Element picture, params Element[] details) => RewardPageLayout.Page(OnContinue, picture, out RewardName, details);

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

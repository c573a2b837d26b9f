namespace Trailvex.Client;

public partial class ClaimLevelRewardsPV : TweenedPanelView, IModalPanelView
{
    internal BaseRewardListHandler rewardListHandler = null!;
    internal PlayerLevelProgress playerLevelProgress = null!;
    internal Label playerLevelLabel = null!;
    internal Button nextButton = null!;
    internal Button shareButton = null!;
    internal LoadingWheel ClaimRewardsLoadingWheel = null!;
    internal Animator confettiAnimator = null!;
    internal string EmitTrigger = "Emit";

    /// <summary>This screen's own panel type.</summary>
    internal PanelTypeAssetReference levelRewardPanel = null!;

    internal SoundEvent startXpSoundEvent = null!;
    internal SoundEvent onLevelCompleteSoundEvent = null!;
    internal SoundEvent stopXpSoundEvent = null!;

    /// <summary>Settled when the player goes on.</summary>
    private FrameTaskSource? WaitForPlayerContinueEventTcs;

    private Task<ClaimLevelRewardsPVC?> LevelRewardPvcTask = null!;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        PreparePlayerContinueEventTaskCompletionSource(cancellationToken);
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        await base.HideAsync(cancellationToken);
        CancelPlayerContinueEventTaskCompletionSource();
    }

    /// <summary>True when the player goes on; false when the screen is taken away.</summary>
    public async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        if (WaitForPlayerContinueEventTcs is not { } source) return true;
        try
        {
            await source.Task;
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
        finally
        {
            SetLoadingPlayerLevelRewards(false);
        }
    }

    public void OnClaimRewards() => WaitForPlayerContinueEventTcs?.TrySetResult();
    public void OnShare() => ShareAsync().Forget();

    public void SetLoadingPlayerLevelRewards(bool isLoadingPlayerLevelRewards)
    {
        ClaimRewardsLoadingWheel.SceneObject.SetActive(isLoadingPlayerLevelRewards);
        nextButton.SceneObject.SetActive(!isLoadingPlayerLevelRewards);
        SetShareButtonEnabled(!isLoadingPlayerLevelRewards);
    }

    public void SetShareButtonEnabled(bool enabled) => shareButton.Interactable = enabled;

    /// <summary>Whoever still waits goes on waiting.</summary>
    public void PreparePlayerContinueEventTaskCompletionSource(CancellationToken cancellationToken = default)
    {
        if (WaitForPlayerContinueEventTcs is { IsPending: true }) return;
        var source = WaitForPlayerContinueEventTcs = new();
        cancellationToken.Register(() => source.TrySetCanceled());
    }

    public void CancelPlayerContinueEventTaskCompletionSource() => WaitForPlayerContinueEventTcs?.TrySetCanceled();

    protected override void Start() => LevelRewardPvcTask = PVCHelper.Instance.GetMainPVC<ClaimLevelRewardsPVC>(levelRewardPanel);

    private async FrameTask ShareAsync()
    {
        SetShareButtonEnabled(false);
        try
        {
            (await LevelRewardPvcTask)?.DoShare();
        }
        finally
        {
            SetShareButtonEnabled(true);
        }
    }
}

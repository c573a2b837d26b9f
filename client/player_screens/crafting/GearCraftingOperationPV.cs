/*
 * Shows a craft in progress and then its result, and lets a caller wait for the player's tap.
 * ShowAsync resets the display, the waiting loop pulses the gear picture, and SetCraftedGear
 * reveals the name, texts and buttons. The wait runs on a task source that a tap completes with
 * true and hiding completes with false. The waiting animation should be ended before the result is
 * set, since both act on the same picture.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

public partial class GearCraftingOperationPV : TweenedPanelView, IModalPanelView
{
    /// <summary>
    /// One loop lasts 0.1 + 0.35 + 0.1 + 0.35 = 0.9 seconds.
    /// </summary>
    private const float WaitAnimationFadeInTime = 0.35f;
    private const float WaitAnimationFadeOutTime = 0.35f;
    private const float WaitAnimationTimeBetweenLoops = 0.1f;
    private const Ease EaseIn = Ease.InQuad;
    private const Ease EaseOut = Ease.OutQuad;

    internal Label GearNameText = null!;
    internal SceneObject GearCraftedText = null!;
    internal SceneObject ElementalGearCraftedText = null!;
    internal SceneObject TapToContinueText = null!;
    internal Button TapToContinueButton = null!;
    internal SceneObject ShareButton = null!;
    internal SceneObject NewGearIndicator = null!;
    internal SceneObject GearFrame = null!;
    internal Image GearImage = null!;

    private Sequence? waitingAnimationSequence;
    /// <summary>
    /// Set from PrepareDisplay until CleanDisplay; null means that a tap has nothing to complete.
    /// </summary>
    private FrameTaskSource<bool>? tapToContinueTcs;

    /// <summary>Incremented for each picture requested, so that a stale load is dropped.</summary>
    private int pictureVersion;

    /// <summary>Fades the gear picture in and out in a loop. Created on first use.</summary>
    public Sequence WaitingAnimationSequence => waitingAnimationSequence ??= new Sequence()
        .AppendInterval(WaitAnimationTimeBetweenLoops)
        .Append(GearImage.TweenAlpha(1, WaitAnimationFadeInTime).SetEase(EaseIn))
        .AppendInterval(WaitAnimationTimeBetweenLoops)
        .Append(GearImage.TweenAlpha(0, WaitAnimationFadeOutTime).SetEase(EaseOut))
        .SetLoops(-1).SetAutoKill(false);

    public override Task ShowAsync(CancellationToken cancellationToken)
    {
        // Runs before the fade-in, so the last craft's result doesn't show through.
        PrepareDisplay();
        return base.ShowAsync(cancellationToken);
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        await base.HideAsync(cancellationToken);
        // Runs after the fade-out, so a pending wait gets its false only once the popup is hidden.
        CleanDisplay();
    }

    public void PrepareDisplay()
    {
        tapToContinueTcs = new();
        ShowResult(false);
        GearFrame.SetActive(true);
        // Stays hidden until SetGearImage has a sprite to show.
        GearImage.SceneObject.SetActive(false);
    }

    public void CleanDisplay()
    {
        WaitingAnimationSequence.Rewind();
        // Releases a caller that is still waiting. After a tap the result is already true and this
        // changes nothing.
        tapToContinueTcs?.TrySetResult(false);
        tapToContinueTcs = null;
    }

    public async FrameTask SetGearImage(SpriteAssetReference imageReference)
    {
        var version = ++pictureVersion;
        var picture = await imageReference.LoadCached();
        // A newer request or a destroyed image makes this load useless.
        if (version != pictureVersion || !GearImage.Exists())
            return;
        GearImage.Sprite = picture;
        GearImage.SceneObject.SetActive(true);
    }

    public void BeginWaitingAnimationLoop()
    {
        // Starts invisible, so the first fade-in has its full range.
        GearImage.Color = GearImage.Color.WithAlpha(0);
        WaitingAnimationSequence.Restart();
    }

    /// <summary>Waits for the current loop to end, so that the animation shows even when the request was instant.</summary>
    public async FrameTask EndWaitingAnimationAtEndOfCurrentLoopAsync()
    {
        // Counts from the loops already done: with 3 completed it waits for the fourth, which
        // takes at most one loop.
        await WaitingAnimationSequence.LoopsCompleted(WaitingAnimationSequence.CompletedLoops + 1);
        WaitingAnimationSequence.Rewind();
        // Must follow the rewind, which takes the picture back to the start of its fade.
        GearImage.Color = GearImage.Color.WithAlpha(1);
    }

    public void SetCraftedGear(Gear gear, bool isNew, bool isElemental)
    {
        GearNameText.Text = gear.DisplayName ?? "";
        if (gear.ImageReference != null)
            SetGearImage(gear.ImageReference).Forget();
        ShowResult(true);
        // These three calls must come after ShowResult(true), which turns on every result part.
        // Just one of the two crafted lines stays visible.
        NewGearIndicator.SetActive(isNew);
        ElementalGearCraftedText.SetActive(isElemental);
        GearCraftedText.SetActive(!isElemental);
        Motion.PopIn(resultGroup);
        WWiseHelper.PostEventWithoutCallback(gear.UnlockSFX);
    }

    public async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        // A fresh source, so an earlier tap doesn't count. Call this after ShowAsync has started,
        // because PrepareDisplay replaces the source and a wait on the old one would not end.
        tapToContinueTcs = new();
        return await tapToContinueTcs.Task;
    }

    public void OnTapToContinue() => tapToContinueTcs?.TrySetResult(true);

    public void OnClickShare() => GearSharing.ShareCraft(GearNameText.Text);

    private void ShowResult(bool isShown)
    {
        SceneObject[] parts = [GearNameText.SceneObject, GearCraftedText, ElementalGearCraftedText, TapToContinueText, NewGearIndicator, ShareButton];
        foreach (var part in parts)
            part.SetActive(isShown);
        // Keeps a tap or the back key from completing the wait before there is a result.
        TapToContinueButton.Interactable = isShown;
    }
}

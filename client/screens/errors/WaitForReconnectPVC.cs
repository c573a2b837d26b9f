/*
 * Bridges the time between rejoining a match and the run going on. The RejoinedMatch event
 * replaces the rejoin offer with this panel, and the run's resumption or end takes it away through
 * Leave. Pushing spans several frames, so isWaiting carries an early end of the wait to the push
 * still under way. Mute and unmute follow the panel's appearance and disappearance.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Covers the screen and mutes the run from rejoining a match until the run resumes.</summary>
public class WaitForReconnectPVC : ErrorPVC
{
    internal SoundEvent SFXStartWaiting = null!;
    internal SoundEvent SFXStopWaiting = null!;
    internal SoundEvent MuteRun = null!;
    internal SoundEvent UnmuteRun = null!;
    /// <summary>
    /// Used to find the offer's controller on rejoining, so that its panel can be popped first.
    /// </summary>
    internal PanelTypeAssetReference rejoinOffer = new(ErrorPanels.ReconnectAfterLogin);

    private Routine? ellipsesAnimationRoutine;

    /// <summary>Cleared when the run resumes or ends, which can happen before the panel has appeared.</summary>
    private bool isWaiting;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        // Ends an animation left from an earlier showing, so that two never write to the same
        // line.
        StopEllipsesRoutine();
        var line = View!.Action;
        // The base text is empty, so the line shows only the dots.
        ellipsesAnimationRoutine = line.StartRoutine(token => ThreeDotsAnimator.AnimateDotsText(line, "", token));
        WWiseHelper.PostEventWithoutCallback(SFXStartWaiting);
        WWiseHelper.PostEventWithoutCallback(MuteRun);
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        StopEllipsesRoutine();
        WWiseHelper.PostEventWithoutCallback(SFXStopWaiting);
        WWiseHelper.PostEventWithoutCallback(UnmuteRun);
    }

    public void OnMatchRejoined() => PushSelfToCriticalStack().Forget();

    public void OnRunResumedAfterReconnect() => Leave();

    /// <summary>Pops the rejoin offer and pushes this panel in its place.</summary>
    public async FrameTask PushSelfToCriticalStack()
    {
        // Ignores a second rejoin event while the panel is visible or still being pushed.
        if (IsVisible || isWaiting)
            return;
        isWaiting = true;
        var helper = PVCHelper.Instance;
        if (await helper.GetCriticalPVC<ReconnectAfterLoginPVC>(rejoinOffer) is { } offer)
            await helper.PopCritical(offer);
        await FrameTask.NextFrame();
        // The run may have resumed or ended during the awaits above, in which case the panel is
        // not pushed at all.
        if (isWaiting)
            await PushCritical();
        // Leave may also run during the push, when the panel isn't visible yet and Leave can't pop
        // it. The flag it cleared is seen here, and the panel is popped now.
        if (!isWaiting)
            await PopCritical();
    }

    public void StopEllipsesRoutine()
    {
        // The view may already be unloaded when this is called from OnDestroy; the field is
        // cleared either way.
        if (ellipsesAnimationRoutine != null)
            View?.Action.StopRoutine(ellipsesAnimationRoutine);
        ellipsesAnimationRoutine = null;
    }

    protected override void Awake()
    {
        base.Awake();
        (SFXStartWaiting, SFXStopWaiting) = (Parts.Sound("Wait_Start"), Parts.Sound("Wait_Stop"));
        (MuteRun, UnmuteRun) = (Parts.Sound("Game_Mute"), Parts.Sound("Game_Unmute"));
        MatchmakingController.Instance.RejoinedMatch += OnMatchRejoined;
        ActiveRunController.Instance.RunResumedAfterReconnect += OnRunResumedAfterReconnect;
        ActiveRunController.Instance.RunEnded += OnRunEnded;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StopEllipsesRoutine();
        // A panel destroyed while visible still has the run muted, so the sound is turned back on
        // here.
        if (IsVisible)
            WWiseHelper.PostEventWithoutCallback(UnmuteRun);
        // The controllers may be gone before this panel at shutdown, so each is checked before its
        // Instance is used.
        if (ScriptableSingleton<MatchmakingController>.InstanceExists)
            MatchmakingController.Instance.RejoinedMatch -= OnMatchRejoined;
        // Returns early, so clean-up that doesn't depend on ActiveRunController belongs above this
        // line.
        if (!ScriptableSingleton<ActiveRunController>.InstanceExists)
            return;
        ActiveRunController.Instance.RunResumedAfterReconnect -= OnRunResumedAfterReconnect;
        ActiveRunController.Instance.RunEnded -= OnRunEnded;
    }

    /// <summary>
    /// A run that ends without resuming must release the panel too, or it would cover the next
    /// screen.
    /// </summary>
    private void OnRunEnded(ActiveRun run) => Leave();

    private void Leave()
    {
        // Cleared even when the panel isn't visible, because this is how PushSelfToCriticalStack
        // learns that the wait is over.
        isWaiting = false;
        if (IsVisible)
            PopCritical().Forget();
    }
}

namespace Trailvex.Client;

/// <summary>Covers the screen, and silences the run, from the moment when a match is rejoined until the run goes on.</summary>
public class WaitForReconnectPVC : ErrorPVC
{
    internal PanelTypeAssetReference rejoinOfferPanel = new("panels/ReconnectAfterLogin");
    internal SoundEvent SFXStartWaiting = null!;
    internal SoundEvent MuteRun = null!;
    internal SoundEvent UnmuteRun = null!;
    internal SoundEvent SFXStopWaiting = null!;

    private Routine? ellipsesAnimationRoutine;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        StopEllipsesRoutine();
        ellipsesAnimationRoutine = View!.Action.StartRoutine(token => ThreeDotsAnimator.AnimateDotsText(View.Action, "", token));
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

    /// <summary>Takes the place of the offer that has led here.</summary>
    public async FrameTask PushSelfToCriticalStack()
    {
        if (IsVisible) return;
        if (await PVCHelper.Instance.GetCriticalPVC<ReconnectAfterLoginPVC>(rejoinOfferPanel) is { } offer)
            await (await PVCHelper.Instance.CriticalStack.LoadCached()).PopSpecificAsync(offer);
        await FrameTask.NextFrame();
        await PushCritical();
    }

    public void OnRunResumedAfterReconnect()
    {
        if (IsVisible) PopCritical().Forget();
    }

    protected override void Awake()
    {
        base.Awake();
        SFXStartWaiting = Assets.Get<SoundEvent>("sound/events/Wait_Start");
        SFXStopWaiting = Assets.Get<SoundEvent>("sound/events/Wait_Stop");
        MuteRun = Assets.Get<SoundEvent>("sound/events/Ad_Pause");
        UnmuteRun = Assets.Get<SoundEvent>("sound/events/Ad_Resume");
        MatchmakingController.Instance.RejoinedMatch += OnMatchRejoined;
        ActiveRunController.Instance.RunResumedAfterReconnect += OnRunResumedAfterReconnect;
        ActiveRunController.Instance.RunEnded += OnRunEnded;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StopEllipsesRoutine();
        if (ScriptableSingleton<MatchmakingController>.InstanceExists) MatchmakingController.Instance.RejoinedMatch -= OnMatchRejoined;
        if (!ScriptableSingleton<ActiveRunController>.InstanceExists) return;
        ActiveRunController.Instance.RunResumedAfterReconnect -= OnRunResumedAfterReconnect;
        ActiveRunController.Instance.RunEnded -= OnRunEnded;
    }

    /// <summary>There is nothing left to wait for.</summary>
    private void OnRunEnded(ActiveRun run) => OnRunResumedAfterReconnect();

    private void StopEllipsesRoutine()
    {
        if (ellipsesAnimationRoutine != null && View is { } view) view.Action.StopRoutine(ellipsesAnimationRoutine);
        ellipsesAnimationRoutine = null;
    }
}

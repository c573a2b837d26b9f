namespace Trailvex.Client;

/// <summary>Tells that the game can't learn where the phone is, and leads to the settings. Goes by itself once it can.</summary>
public class GPSErrorPVC : ErrorPVC
{
    internal SoundEvent SFXConnectionFailed = null!;
    internal SoundEvent SFXButtonTap = null!;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        View!.Ok.OnClick.RemoveAllListeners();
        View.Ok.OnClick.AddListener(OnOpenNativeSettingsButton);
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        complete = false;
        WWiseHelper.PostEventWithoutCallback(SFXConnectionFailed);
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        View!.Ok.OnClick.RemoveListener(OnOpenNativeSettingsButton);
    }

    public void ForceClose()
    {
        complete = true;
        PopCritical().Forget();
    }

    public void OnOpenNativeSettingsButton()
    {
        WWiseHelper.PostEventWithoutCallback(SFXButtonTap);
        Device.Permissions.OpenAppSettings();
    }

    protected override void Awake()
    {
        base.Awake();
        SFXConnectionFailed = Assets.Get<SoundEvent>("sound/events/Connection_Lost");
        SFXButtonTap = Assets.Get<SoundEvent>("sound/events/Tap");
    }

    protected override void OnApplicationFocus(bool focused)
    {
        if (focused && IsVisible && !complete && !LocationUtilities.ShouldDisplayGPSErrorPanel()) ForceClose();
    }
}

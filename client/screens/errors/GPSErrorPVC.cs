/*
 * Drives the location panel from its appearance until it is popped. Awake prepares the sounds and
 * the button's action, ViewWillAppear connects the view, and both ways of closing end in
 * ForceClose. The inherited complete flag marks a close that has begun.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Says that location is unavailable. Closes when the app regains focus with location working, or when the player dismisses it.</summary>
public class GPSErrorPVC : ErrorPVC
{
    internal SoundEvent SFXConnectionFailed = null!;
    internal SoundEvent SFXButtonTap = null!;

    private Action openSettingsAction = null!;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Clears what is already attached, so that a tap runs the settings action once however
        // often the panel has appeared.
        View!.Ok.OnClick.RemoveAllListeners();
        View.Ok.OnClick.AddListener(openSettingsAction);
        ((GPSErrorPV)View).Dismissed = ForceClose;
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        // Resets the flag for this showing; left true from an earlier one, it would stop the focus
        // check from closing the panel.
        complete = false;
        WWiseHelper.PostEventWithoutCallback(SFXConnectionFailed);
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        View!.Ok.OnClick.RemoveListener(openSettingsAction);
    }

    public void ForceClose()
    {
        if (View == null)
            return;
        // Set before the pop, which takes time: regaining focus meanwhile must not start a second
        // one.
        complete = true;
        PopCritical().Forget();
    }

    public void OnOpenNativeSettingsButton()
    {
        WWiseHelper.PostEventWithoutCallback(SFXButtonTap);
        try
        {
            Device.Permissions.OpenAppSettings();
        }
        catch (Exception e)
        {
            // A failure to open the settings is only logged, so the panel stays up and the player
            // can try again or dismiss it.
            EngineLog.Exception(e, this);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        openSettingsAction = OnOpenNativeSettingsButton;
        SFXConnectionFailed = Parts.Sound("Connection_Lost");
        SFXButtonTap = Parts.Sound("Tap");
    }

    protected override void OnApplicationFocus(bool focused)
    {
        if (focused && IsVisible && !complete && !LocationUtilities.ShouldDisplayGPSErrorPanel())
            ForceClose();
    }
}

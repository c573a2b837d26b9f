using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Explains why the game wants to know where the player is, and asks for it.</summary>
public class PermissionsRequestLocationPVC : KelvadiPVCBehaviour<PermissionsRequestLocationPV>
{
    /// <summary>The player has agreed here; the phone may still ask.</summary>
    public bool complete;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        complete = false;
        View!.ConfirmMessage.SceneObject.SetActive(false);
    }

    public void RequestLocation() => RequestLocationAuthorization().Forget();

    public async FrameTask RequestLocationAuthorization()
    {
        LocationController.Instance.LoadNewLocationSource(LocationSourceType.AndroidFused);
        View!.ConfirmMessage.SceneObject.SetActive(true);
        View.ConfirmMessage.Text = "Note: Go to your phone <b>Settings</b> to change your Location Settings.";
        OskelPlayerPrefs.LocationConfirmation = true;
        View.LocationPrompts.SetActive(false);
        complete = true;
        await View.ClosePanelPopper.PopAsync();
        await LocationController.Instance.LocationSource.RequestLocationPermission();
    }
}

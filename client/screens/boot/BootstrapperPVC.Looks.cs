/*
 * Switches the boot screen between its looks by turning buttons, bar, tips and message on or off.
 * ViewDidAppearAsync runs once after the first appearance and starts two unawaited tasks, one
 * following the asset catalog and one filling in the server details. Login calls
 * PreLoginSetupAndLoadBootstrapperAsync before it authenticates. The catalog task can still be
 * waiting when a login begins, so it checks loginStarted before it touches the bar or the buttons.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// The boot screen's visual states: initialising, offering login, and loading.
public partial class BootstrapperPVC
{
    private async FrameTask ViewDidAppearAsync()
    {
        log.Info("BootstrapperPVC.ViewDidAppearAsync: On Android. Skipping addressables confirmation, it's not used.");
        if (!OskelPlayerPrefs.AddressablesConfirmation)
            OskelPlayerPrefs.AddressablesConfirmation = true;
        log.Info("BootstrapperPVC.ViewDidAppearAsync: Setup screen to start loading addressables");
        ViewWillAppearDisplayStateOfAddressablesInitialization().Forget();
        // Neither task is awaited, but each runs up to its first wait before control returns here,
        // so the bar is already showing and the buttons are hidden when the lines below run.
        SetAndUpdateServerDetailsTextAsBootstrapperLoadsAsync().Forget();
        SetupDevLoginTools();
        // A returning player keeps the loading look. Anyone else gets the menu at once, and the
        // bar that was just shown is hidden again.
        if (OskelPlayerPrefs.HasEverLoggedIn && !OskelPlayerPrefs.DevInputtingCustomID)
            return;

        View!.Menu.SceneObject.SetActive(true);
        SetLoadingBarAndTipsActive(false);
        if (OskelPlayerPrefs.DevInputtingCustomID)
            await SelectViewDevCustomIdInputAsync();
    }

    private async FrameTask ViewWillAppearDisplayStateOfAddressablesInitialization()
    {
        var view = View!;
        view.LoadingMessage.SceneObject.SetActive(true);
        view.LoadingMessage.Text = "Initializing Addressables";
        SetLoadingBarAndTipsActive(true);
        ResetProgress();
        ShowButtons(false);
        view.ShowLoadingSpinner = true;

        await FrameTask.WaitUntil(() => GameMaster.Instance.AssetCatalogInitialized, DestroyToken);
        view.LoadingMessage.SceneObject.SetActive(true);
        // Replaces the initializing text even when a login has begun, since both use the same
        // message.
        ShowMessage();
        view.ShowLoadingSpinner = false;
        if (loginStarted)
            return; // leave the login's progress on screen

        SetLoadingBarAndTipsActive(false);
        view.LoadingProgress.Text = "";
        view.LoadingBarFill.FillAmount = 1;
        view.Menu.SceneObject.SetActive(true);
        // Brings back the Play button that ShowButtons(false) hid above, and the existing-account
        // button only for an unknown device.
        UpdatePlayAndExistingUserButtonStates();
    }

    private void ShowMessage() => View!.LoadingMessage.Text = AuthenticationManagementController.HasLostSession
        ? "You have been logged out."
        : $"{promotionLine}<br>{charityPartner}";

    private async FrameTask<BootstrapperController> PreLoginSetupAndLoadBootstrapperAsync()
    {
        // Waits before changing the look, so the screen stays as it was until GameMaster is
        // initialized.
        var bootstrapper = await GetBootstrapperAsync();
        var view = View!;
        ResetProgress();
        ShowButtons(false);
        SetLoadingBarAndTipsActive(true);
        view.LoadingMessage.SceneObject.SetActive(true);
        // Must come before ShowMessage, which would otherwise keep saying that the player was
        // logged out during the new login.
        AuthenticationManagementController.HasLostSession = false;
        ShowMessage();
        view.LoginRetryTime.SceneObject.SetActive(false);
        view.DevTools.SetActive(false);
        view.Play.Interactable = false;
        return bootstrapper;
    }

    /// <summary>Shows "Play" when the device can log in automatically, else "New User" and the existing-account button.</summary>
    private void UpdatePlayAndExistingUserButtonStates()
    {
        var isKnown = AuthController.IsAutoLoginWithDeviceIdAllowed;
        View!.Play.SceneObject.SetActive(true);
        View.PlayLabel.Text = isKnown ? "Play" : "New User";
        View.ExistingUser.SceneObject.SetActive(!isKnown);
    }

    private async FrameTask SetAndUpdateServerDetailsTextAsBootstrapperLoadsAsync()
    {
        var line = View!.ServerDetails;
        var player = OskelPlayerPrefs.LastPlayerTitleID.Trim();
        // The id is read once, before the wait, so both versions of the text show the same one.
        // Without a stored id the third line stays empty.
        var id = player.Length == 0 ? "" : $"ID: {player}";
        line.Text = $"Server: Loading\nClient: {Device.App.Version}\n{id}";
        var bootstrapper = await GetBootstrapperAsync();
        // The short hash follows the version with no separator, and nothing is added when GitInfo
        // is null.
        line.Text = $"Server: {(bootstrapper.IsUsingProd ? "PROD" : "DEV")}\nClient: {Device.App.Version}{bootstrapper.GitInfo?.ShortenHash}\n{id}";
    }

    private void ShowButtons(bool shown)
    {
        View!.Play.SceneObject.SetActive(shown);
        View.ExistingUser.SceneObject.SetActive(shown);
        View.Menu.SceneObject.SetActive(shown);
    }

    private void ResetProgress()
    {
        View!.LoadingProgress.Text = "0%";
        View.LoadingBarFill.FillAmount = 0;
    }

    private void SetLoadingBarAndTipsActive(bool tf)
    {
        View!.LoadingBar.SetActive(tf);
        View.LoadingScreenTipsPanel.SetActive(tf);
    }
}

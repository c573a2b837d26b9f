/*
 * Leads a guest through registration and shows the account button that fits. OnLinkAccount starts
 * the flow, which asks for the terms first and opens the registration panel only when they are
 * accepted. Both account buttons are disabled until the flow ends, and then the choice between
 * them is made again.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Screens.AgeAndTermsModalPopupPVC;

namespace Trailvex.Client.Screens;

// The account buttons. Guests can register but not log out, because they could not log back in.
public partial class SettingsPV
{
    internal PanelTypeAssetReference UserRegistrationPromptPanel = null!;
    internal PanelTypeAssetReference ageAndTermsPanel = null!;
    internal Button LinkAccountButton = null!;
    internal Button LogoutButton = null!;

    /// <summary>
    /// Ask this before using PVCHelper.Instance. A missing helper is logged as an error, and the
    /// caller is expected to stop.
    /// </summary>
    public static bool IsPvcHelperAvailable()
    {
        var instanceExists = PVCHelper.InstanceExists;
        if (instanceExists)
            log.Info($"{nameof(SettingsPV)}.{nameof(IsPvcHelperAvailable)}: instanceExists: {instanceExists}");
        else
            log.Error("Expected the PVCHelper to be available, but it wasn't.");
        return instanceExists;
    }

    public void OnLinkAccount() => ShowUserRegistrationPromptsAsync().Forget();

    public void SetLogoutAndLinkAccountButtonsInteractable(bool interactable)
    {
        log.Info($"{nameof(SettingsPV)}.{nameof(SetLogoutAndLinkAccountButtonsInteractable)}: interactable: {interactable}");
        LinkAccountButton.Interactable = LogoutButton.Interactable = interactable;
    }

    public async FrameTask ShowUserRegistrationPromptsAsync()
    {
        // Returns before the buttons are disabled, so there is nothing to restore.
        if (!IsPvcHelperAvailable())
            return;
        log.Info($"{nameof(SettingsPV)}.{nameof(ShowUserRegistrationPromptsAsync)}");
        // Keeps the player from logging out or starting a second registration while the prompts
        // are open.
        SetLogoutAndLinkAccountButtonsInteractable(false);
        // The finally block also runs when the terms are refused or a prompt throws; without it
        // the buttons would stay disabled.
        try
        {
            log.Info("Displaying user registration prompt. User intentionally requested it.");
            if (!await ShowTermsOfServiceAndPrivacyPolicyAsync())
            {
                log.Info("User didn't agree to terms of service, privacy policy, or age verification.");
                return;
            }

            var (_, isLinked) = await PVCHelper.Instance.MainPVCActionThenPushModal<UserRegistrationPVC, UserRegistrationPV, bool>(
                UserRegistrationPromptPanel, registration => registration.IsOpenedIntentionally = true);
            log.Info(isLinked ? "User successfully completed binding email and password to their account." : "User cancelled the registration process.");
        }
        finally
        {
            SetLogoutAndLinkAccountButtonsInteractable(true);
            // A successful registration changes the account, so Register has to give way to Log
            // out. After a cancel the same button stays.
            ShowAccountButtons();
        }
    }

    public async FrameTask<bool> ShowTermsOfServiceAndPrivacyPolicyAsync()
    {
        log.Info($"{nameof(SettingsPV)}.{nameof(ShowTermsOfServiceAndPrivacyPolicyAsync)}");
        var (_, result) = await PVCHelper.Instance.PushMainModal<AgeAndTermsModalPopupPVC, AgeAndTermsModalPopupPV, EAgeAndTermsModalResults>(
            ageAndTermsPanel, popup => popup.SetupDetails());
        // Anything but Accepted counts as a refusal, and registration does not open.
        return result == EAgeAndTermsModalResults.Accepted;
    }

    private void ShowAccountButtons()
    {
        // The two conditions are opposites, so one button is visible at a time. Nothing here
        // follows the account by itself: call this again when it may have changed.
        LinkAccountButton.SceneObject.SetActive(!AuthController.AccountHasEmailAndPassword);
        LogoutButton.SceneObject.SetActive(AuthController.AccountHasEmailAndPassword);
    }
}

/*
 * Decides whether to ask a guest to add an email and password, and runs the prompts that do it.
 * ShowUserRegistrationFlowIfNecessaryAsync is the gated entry: it checks eligibility, puts a
 * reminder popup first for players who were asked before, then runs ShowUserRegistrationFlowAsync,
 * which can also be called directly and then skips those checks. That flow shows the terms once
 * and alternates between the form and a guest confirmation until one of them ends it. What is
 * remembered between sessions sits in AuthenticationManagementController; the popups are pushed
 * through pvcHelper and report both whether they were displayed and what was chosen.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// Asks guests to register: directly the first time, then with a weekly reminder.
public partial class FindRunScreenPVC
{
    /// <summary>
    /// All of these must be completed before registration is offered. An empty array would pass the
    /// check at once, because All is true for an empty sequence.
    /// </summary>
    internal Tutorial[] requiredTutorialsToShowDisplayName = [Assets.Get<Tutorial>("tutorials/RunEnd")];
    internal PanelTypeAssetReference userRegistrationPanel = new(BootPanels.UserRegistration);
    internal PanelTypeAssetReference ageAndTermsPanel = new(HomePanels.AgeAndTerms);
    internal PanelTypeAssetReference genericThreeButtonPromptPanel = new(WidgetPanels.ThreeButtonPopup);

    /// <summary>
    /// Looked up on each use, so the screen holds no reference of its own to the controller.
    /// </summary>
    private static AuthenticationManagementController AuthManagementController => AuthenticationManagementController.Instance;

    public async FrameTask ShowUserRegistrationFlowIfNecessaryAsync()
    {
        // Nothing is changed for a player who isn't eligible: the reprompt date and the prompted
        // flag stay as they were.
        if (!ShouldDisplayRegistrationFlow())
            return;
        // Updated before the first popup, so leaving at any later step, even by declining the
        // reminder, still counts as having been asked.
        AuthManagementController.UpdateLinkAccountRepromptDate();
        if (!AuthManagementController.HasPlayerBeenPromptedToRegisterBefore)
        {
            log.Info("Player has never been given the user registration prompt. The registration reminder prompt will be skipped this time.");
        }
        else
        {
            // A returning guest must accept the reminder before the terms and the form appear.
            // "Later", or a popup that can't be shown, ends the flow here with the flag already
            // true from an earlier time.
            log.Info("Showing registration reminder prompt to check if the player would like to link an email and password to their account.");
            if (!await DoesUserWantToRegisterViaReminderPromptAsync())
                return;
        }

        // Returns normally whether the player registered, refused the terms or chose to stay a
        // guest, so the two lines below run in all three cases. An exception skips them, and the
        // next eligible call again goes without the reminder.
        await ShowUserRegistrationFlowAsync();
        ReportTutorial("tutorial_complete");
        AuthManagementController.HasPlayerBeenPromptedToRegisterBefore = true;
    }

    /// <summary>
    /// No tutorial may be active, the required ones must be done, and the account must lack an
    /// email and password. After that, a player never prompted qualifies at once, while one
    /// prompted before qualifies only when the controller says a prompt is due.
    /// </summary>
    public bool ShouldDisplayRegistrationFlow() =>
        !tutorialController.CurrentActive.Exists()
        && requiredTutorialsToShowDisplayName.All(tutorialController.IsCompleted)
        && !AuthManagementController.AccountHasEmailAndPassword
        && (!AuthManagementController.HasPlayerBeenPromptedToRegisterBefore || AuthManagementController.DoesUserNeedToBePromptedForEmailAndPasswordNow);

    /// <summary>Shows the terms, then repeats the registration form until the player registers or confirms staying a guest.</summary>
    public async FrameTask ShowUserRegistrationFlowAsync()
    {
        // Asked once, outside the loop, so going back to the form doesn't repeat the terms.
        if (!await ShowTermsOfServiceAndPrivacyPolicyAsync())
        {
            log.Info("User didn't agree to terms of service, privacy policy, or age verification.");
            return;
        }

        // Two answers leave the loop: a successful registration, or a confirmed wish to stay a
        // guest. For example, cancelling the form, choosing "Link Account" and then registering
        // takes two passes.
        while (true)
        {
            log.Info("Displaying user registration prompt.");
            if (await ShowRegistrationFormAndDetermineIfUserRegistersSuccessfully())
            {
                log.Info("User successfully completed the registration process. Initiating reload of player profile details.");
                // Not awaited, so the flow ends without waiting for the new level and experience.
                playerController.RefreshLocalPlayerLevelAndExp().Forget();
                return;
            }

            log.Info("User cancelled the registration process. Now prompting the user that they will be reminded to register in the future.");
            // A popup that can't be shown counts as a yes. Otherwise a failing popup would send
            // the player back to the form after each cancellation.
            if (await IsUserSureTheyWantToContinueAsGuestUserViaPromptAsync())
            {
                log.Info("User confirmed that they do not want to register right now.");
                return;
            }

            log.Info("User indicated that they want to go back to the registration prompt.");
        }
    }

    public async FrameTask<bool> DoesUserWantToRegisterViaReminderPromptAsync()
    {
        var wants = await ShowRegistrationReminderPromptAsync();
        log.Info(wants
            ? "User has indicated that they would like to link their email address and password."
            : "User has indicated that they want to SKIP linking their email address and password.");
        return wants;
    }

    /// <summary>
    /// A popup that wasn't shown gives null, which doesn't equal Button1, so it counts as a no. The
    /// 7 days are fixed text here; when the prompt is really due is decided by the authentication
    /// controller, so change both together.
    /// </summary>
    public async FrameTask<bool> ShowRegistrationReminderPromptAsync() => await AskToLinkAccount(
        "Link Your Account",
        "Secure your account to ensure that you don't lose your progress if you log out or delete the app.\n\nOtherwise, we will remind you again in 7 days.",
        null) == EGenericThreeButtonModalResult.Button1;

    /// <summary>Also true when the popup could not be shown.</summary>
    public async FrameTask<bool> IsUserSureTheyWantToContinueAsGuestUserViaPromptAsync() => await AskToLinkAccount(
        "Remind Me",
        "We recommend that you secure your account so you may recover your data if you delete the app or have issues logging in.",
        "We'll remind you again in 7 days.") is null or EGenericThreeButtonModalResult.Cancelled;

    /// <summary>
    /// The tuple comparison needs both parts to match: the popup was displayed and its result was
    /// Accepted. A popup that fails to show is therefore treated as a refusal.
    /// </summary>
    public async FrameTask<bool> ShowTermsOfServiceAndPrivacyPolicyAsync() =>
        await pvcHelper.PushMainModal<AgeAndTermsModalPopupPVC, AgeAndTermsModalPopupPV, AgeAndTermsModalPopupPVC.EAgeAndTermsModalResults>(
            ageAndTermsPanel,
            popup => popup.SetupDetails()) == (true, AgeAndTermsModalPopupPVC.EAgeAndTermsModalResults.Accepted);

    public async FrameTask<bool> ShowRegistrationFormAndDetermineIfUserRegistersSuccessfully()
    {
        // The callback marks the form as opened by this flow and not by the player's own choice.
        var (displayed, hasRegistered) = await pvcHelper
            .MainPVCActionThenPushModal<UserRegistrationPVC, UserRegistrationPV, bool>(userRegistrationPanel, form => form.IsOpenedIntentionally = false);
        return displayed && hasRegistered;
    }

    /// <summary>Null when the popup could not be shown.</summary>
    private async FrameTask<EGenericThreeButtonModalResult?> AskToLinkAccount(string header, string message, string? action)
    {
        var (displayed, result) = await pvcHelper
            .PushMainModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
                genericThreeButtonPromptPanel,
                popup => popup.SetupQuestion(
                    header,
                    message,
                    new("Link Account", EGenericThreeButtonModalResult.Button1),
                    new("Later", EGenericThreeButtonModalResult.Cancelled),
                    action));
        // The result means something only if the popup was displayed. Null keeps "not shown" apart
        // from "Later", and the two callers read it in opposite ways.
        return displayed ? result : null;
    }
}

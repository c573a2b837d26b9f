/*
 * Shows the settings menu and sends its taps on to other services. OnEnable decides from the
 * active scene which buttons are visible, then returns the menu to its main buttons, while Start
 * fills in the server line and prepares the login's datastore values. Web links and the support
 * mail are handled in this class. Pace settings and the indoor mission go through WithController,
 * which finds the SettingsPVC of the main stack and lets it do the work.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.RunScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>The settings menu. In the boot scene it shows only the entries that need no login.</summary>
public partial class SettingsPV : PanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SettingsPV));

    internal string email = "";
    internal string subject = "";
    internal string headerMessage = "";
    internal string footerMessage = "";
    internal string errorGettingDeviceInfo = "";
    internal string privacyPolicyLink = "";
    internal string fAQLink = "";
    internal string joinCommunityLink = "";
    internal string creditsLink = "";
    internal string deleteLink = "";

    /// <summary>This screen's own panel type.</summary>
    internal PanelTypeAssetReference settingsPanel = null!;

    /// <summary>
    /// Filled in Start and not refreshed by OnEnable, so it keeps the text that ServerLine had
    /// then.
    /// </summary>
    internal Label ConnectedServerValue = null!;

    // The buttons that are hidden in the boot scene, because they need a login and the world; the list holds the rest of them.
    internal SceneObject AudioSettingsButton = null!;
    internal SceneObject TutorialsButton = null!;
    internal SceneObject PaceSettingsButton = null!;
    internal SceneObject ReportBugButton = null!;
    internal List<SceneObject> worldButtons = [];

    internal SceneObject ReportBugBootstrapperButton = null!;
    internal SceneObject mainBar = null!;
    internal SceneObject mainButtons = null!;
    internal SceneObject tutorialButtons = null!;
    internal SceneObject tutorialBackButton = null!;
    internal CanvasGroup footerGroup = null!;

    private static AuthenticationManagementController AuthController => AuthenticationManagementController.Instance;

    public void OnHelp() => OnReportBug();
    public void OnReportBug() => LoggingController.Instance.ShareAllZipped("");

    public void OnCredits() => ServicePages.Open(creditsLink);
    public void OnPrivacyPolicy() => ServicePages.Open(privacyPolicyLink);
    public void OnDeleteAccount() => Device.App.OpenUrl(deleteLink);
    public void OnFAQ() => Device.App.OpenUrl(fAQLink);
    public void OnJoinCommunity() => Device.App.OpenUrl(joinCommunityLink);

    public FrameTask OnSendFeedback() => PlayerController.Instance.OpenFeedbackUrl();
    public FrameTask OnPaceSettings() => OpenPaceSettings();
    public void OnBetaIndoorMode() => StartIndoorMission();

    /// <summary>
    /// Builds the mail body from the header, the device info and the footer with a blank line
    /// between them. The empty last entry makes the body end in a line break after the footer. The
    /// texts and the address are read from the fields at the moment of the tap.
    /// </summary>
    public void OpenSupportEmail()
    {
        log.Info($"{nameof(SettingsPV)}.{nameof(OpenSupportEmail)}");
        string[] lines = [headerMessage, "", LoggingController.Instance.GenerateDeviceInfo(errorGettingDeviceInfo), "", footerMessage, ""];
        SupportMailHelper.ComposeMessage(email, subject, string.Join(Environment.NewLine, lines), shareAttachment: null);
    }

    /// <summary>
    /// The async lambda drops the bool that OpenPaceModals returns, because WithController takes
    /// actions with a plain FrameTask.
    /// </summary>
    public FrameTask OpenPaceSettings() => WithController(async controller => await controller.OpenPaceModals());

    /// <summary>
    /// Forgets the task, since a tap handler has nothing to await. OnPaceSettings hands its task to
    /// the caller instead.
    /// </summary>
    public void StartIndoorMission() => WithController(controller => controller.StartIndoorMission()).Forget();

    /// <summary>
    /// Swaps the main buttons for the tutorial buttons and back. With on = true the bar and main
    /// buttons go, the tutorial buttons and their back button appear, and the footer gets alpha 0
    /// and lets taps through. The footer object itself stays active, so its alpha and its raycast
    /// flag have to change together, or an invisible footer would still catch taps.
    /// </summary>
    public void ToggleTutorialsButtons(bool on)
    {
        mainBar.SetActive(!on);
        mainButtons.SetActive(!on);
        tutorialButtons.SetActive(on);
        tutorialBackButton.SetActive(on);
        (footerGroup.Alpha, footerGroup.BlocksRaycasts) = (on ? 0 : 1, !on);
    }

    protected override void Start()
    {
        log.Info($"{nameof(SettingsPV)} has started.");
        ConnectedServerValue.Text = ServerLine.Text;
        AuthController.InitDatastoreValuesIfNecessary();
    }

    protected override void OnEnable()
    {
        log.Info($"{nameof(SettingsPV)} is active.");
        var isBooting = Scenes.Active == BootScene.Name;
        // Nothing here checks for null, so the four fields and the entries of worldButtons must be
        // assigned before the screen is enabled. A button added to worldButtons follows the same
        // rule without a change here.
        foreach (var button in (SceneObject[])[AudioSettingsButton, TutorialsButton, PaceSettingsButton, ReportBugButton, .. worldButtons])
            button.SetActive(!isBooting);
        // Takes the place of ReportBugButton, so that exactly one of the two is switched on in
        // either scene.
        ReportBugBootstrapperButton.SetActive(isBooting);
        if (!isBooting)
            ShowAccountButtons();
        // Resets the menu on each activation, so a screen that was left on its tutorial buttons
        // comes back with the main ones.
        ToggleTutorialsButtons(false);
    }

    protected override void OnDisable() => log.Info($"{nameof(SettingsPV)} is not active any more.");

    /// <summary>Pops this screen from whichever stack shows it: the main stack, or the boot scene's.</summary>
    private void Close() => SceneObject.GetComponentInParent<PanelStackControllerBehaviour>()!.panelStackSystem!.PopSpecificAsync(this).Forget();

    private void OpenLobby(MissionAreasListHandler.ESpecializedLobbyState purpose) => LobbyPVC.OpenFor(purpose).Forget();

    /// <summary>
    /// Looks the controller up on each call and keeps no reference to it. When there is none, the
    /// action is skipped and the task completes normally, so a caller can't tell that nothing was
    /// opened.
    /// </summary>
    private async FrameTask WithController(Func<SettingsPVC, FrameTask> action)
    {
        if (await PVCHelper.Instance.GetMainPVC<SettingsPVC>(settingsPanel) is { } controller)
            await action(controller);
    }
}

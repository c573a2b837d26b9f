using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>The home screen's view: the map, with the top bar, the event banner and the buttons over it.</summary>
public partial class FindRunScreenPV : PanelViewSelfController<FindRunScreenPVC>
{
    internal Button FindRun = null!;
    internal CurrencyMeter CoinsMeter = null!;
    internal ItemCountMeter PulsesMeter = null!;
    internal Label playerLevelLabel = null!;
    internal PlayerLevelProgress playerLevelProgress = null!;
    internal Button JoinButton = null!;
    internal Button profile = null!;
    internal PathroverMapMainView pathroverMapMainView = null!;

    /// <summary>The objects that are hidden until the player has finished the tutorial runs.</summary>
    internal SceneObject[] GameobjectsToDisableForFTUE = [];

    internal GenericThreeButtonModalBehaviour verifyEmailPrompt = null!;

    // Accent colours that neither the layout nor the screen's logic reads.
    internal Color colorNormal = Palette.Sun;
    internal Color colorHigh = Palette.Coral;

    private readonly PanelTypeAssetReference joinTeamPanel = new(MatchmakingPanels.JoinTeam);

    public void AddProfileButtonListener(Action onProfileClick) => profile.OnClick.AddListener(onProfileClick);
    public void RemoveProfileButtonListener(Action onProfileClick) => profile.OnClick.RemoveListener(onProfileClick);

    /// <param name="progress">From 0 to 1, towards the next level.</param>
    public void ShowLevel(int level, float progress)
    {
        playerLevelLabel.Text = $"{level}";
        playerLevelProgress.ProgressValue = progress;
    }

    public FrameTask ShowEmailVerificationModalsAsync() => verifyEmailPrompt.ShowModalAsync();

    /// <summary>Resends the verification e-mail and shows the outcome in a toast. The prompt's button calls it by name.</summary>
    public static async FrameTask SendVerificationEmailAgain()
    {
        try
        {
            await AuthenticationManagementController.StaticSendEmailAddressVerificationEmail();
            ToastController.Instance.TryPushToast(new ToastPanelTypeAssetReference(HomePanels.MailSentToast));
        }
        catch (RequestErrorException e)
        {
            AuthenticationManagementController.Instance.PushGenericErrorToast(e, "The e-mail could not be sent. Try again later.");
        }
    }

    public void OnFindRunDown() => OnFindRunDownAsync().Forget();

    /// <summary>Starts finding a run, with the "Find run" and "Join team" buttons disabled until that completes.</summary>
    public async FrameTask OnFindRunDownAsync()
    {
        FindRun.Enabled = JoinButton.Enabled = false;
        try
        {
            if (controller == null)
                await LoadAsync();
            if (controller == null)
                throw new UnhandledGameStateException("FindRunScreenPVC error loading FindRun controller.");
            await controller.OnFindMission();
        }
        finally
        {
            FindRun.Enabled = JoinButton.Enabled = true;
        }
    }

    public void OnJoinTeam() => PVCHelper.Instance.PushMain(joinTeamPanel).Forget();

    public void OpenChooseBaselineModal() => OpenChooseBaselineCalibrationModalAsync().Forget();
    public void TestOpenCalibrationModal() => OpenChooseBaselineModal();
    public async FrameTask OpenChooseBaselineCalibrationModalAsync() => await controller.OpenChooseBaselineCalibrationModal();
    public FrameTask ShowUserRegistrationFlowAsync() => controller.ShowUserRegistrationFlowAsync();
}

namespace Trailvex.Client;

/// <summary>Takes the player from the start of the program to the home screen, and tells how far that is.</summary>
public partial class BootstrapperPVC : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BootstrapperPVC));

    private Label message = null!;
    private Label percentage = null!;
    private Image bar = null!;
    private SceneObject progress = null!;
    private SceneObject retry = null!;

    private BootstrapperController? bootstrapper;

    protected override void Start() => StartAsync().Forget();

    protected override void OnDestroy()
    {
        if (bootstrapper == null)
            return;

        bootstrapper.OnBootstrappingProgressUpdate -= ShowProgress;
        bootstrapper.BootstrappingFailure -= ShowFailure;
    }

    private async FrameTask StartAsync()
    {
        // All content comes with the program, so there is no download to ask for.
        OskelPlayerPrefs.AddressablesConfirmation = true;
        await FrameTask.WaitUntil(() => GameMaster.Instance.AssetCatalogInitialized, DestroyToken);
        bootstrapper = BootstrapperController.Instance;
        bootstrapper.OnBootstrappingProgressUpdate += ShowProgress;
        bootstrapper.BootstrappingFailure += ShowFailure;
        await Login();
    }

    private async FrameTask Login()
    {
        retry.SetActive(false);
        progress.SetActive(true);
        ShowProgress(ProgressValue.Zero);
        try
        {
            if (AuthenticationManagementController.Login == null)
                await AuthenticationManagementController.Instance.LoginWithDeviceId();
        }
        catch (RequestErrorException e)
        {
            ShowFailure(new() { PlayerMessage = "Failed to connect to game services." }, nameof(Login), e);
            return;
        }

        await bootstrapper!.BootstrapAsync();
    }

    private void ShowProgress(ProgressValue value)
    {
        message.Text = bootstrapper?.CurrentStateDetail?.PlayerMessage ?? "";
        percentage.Text = $"{value.AsPercent}%";
        bar.FillAmount = value.Value;
    }

    private void ShowFailure(BootstrappingStateDetail? detail, string? faultedOperation, Exception error)
    {
        log.Warn($"The start has failed at {faultedOperation}.");
        message.Text = detail?.PlayerMessage ?? "";
        progress.SetActive(false);
        AuthenticationManagementController.Login = null;
        OfferRetry().Forget();
    }

    private async FrameTask OfferRetry()
    {
        await FrameTask.WaitUntil(() => bootstrapper!.CanBootstrap, DestroyToken);
        retry.SetActive(true);
    }
}

using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Takes the player from launch to the home screen: waits for the controllers, logs in, runs the bootstrapper and shows its progress.</summary>
public partial class BootstrapperPVC : PanelViewControllerBehaviour<BootstrapperPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BootstrapperPVC));

    internal PanelStackSystem critcalStack = null!;
    internal PanelViewControllerProvider critcalProvider = null!;
    internal PanelType clientServerVersionError = null!;
    internal PanelType failedLogin = null!;
    internal PanelType addressablePopup = null!;

    /// <summary>The loading message, shown on the line above <see cref="charityPartner"/>.</summary>
    internal string promotionLine = "";
    internal string charityPartner = "";

    /// <summary>True while a login or the bootstrap after it is running, and after it has succeeded.</summary>
    private bool loginStarted;

    /// <summary>True from a failure until the retry cooldown has elapsed.</summary>
    private bool recievedLoginError;

    private FrameTask<BootstrapperController>? bootstrapperTask;
    private BootstrapperController? bootstrapperController;
    private IPanelViewController? failurePanel;
    private bool viewInit;

    private static AuthenticationManagementController AuthController => AuthenticationManagementController.Instance;

    /// <summary>Acts on the first appearance only, not each time a panel above the screen closes.</summary>
    public override void ViewDidAppear()
    {
        if (viewInit)
            return;
        viewInit = true;
        SetVisible(true);
        ViewDidAppearAsync().Forget();
    }

    /// <summary>Logs in with the device id unless a session exists, then runs the bootstrapper.</summary>
    public async FrameTask Login()
    {
        if (loginStarted)
            return;
        loginStarted = true;
        var operation = nameof(Login);
        var detail = new BootstrappingStateDetail
        {
            State = BootstrappingOperationPhase.Login,
            DeveloperMessage = "Failed to log in to PlayFab.",
            PlayerMessage = "Failed to connect to game services.",
        };
        try
        {
            var bootstrapper = await PreLoginSetupAndLoadBootstrapperAsync();
            if (AuthenticationManagementController.Login == null)
                await AuthController.LoginWithDeviceId();
            (detail, operation) = (null, nameof(BootstrapperController.BootstrapAsync));
            await bootstrapper.BootstrapAsync();
            if (!bootstrapper.IsBootstrapped)
                loginStarted = false;
        }
        catch (Exception e) when (this.Exists())
        {
            OnBootstrappingFailure(detail ?? bootstrapperController?.CurrentStateDetail, operation, e);
        }
    }

    public void OnBootstrappingProgressUpdate(ProgressValue progress)
    {
        View!.LoadingBarFill.FillAmount = progress.Value;
        View.LoadingProgress.Text = $"{progress.AsPercent}%";
    }

    public void OnBootstrappingFailure(BootstrappingStateDetail? detail, string? faultedOpName, Exception ex)
    {
        recievedLoginError = true;
        failurePanel = GetFailurePanel(detail, faultedOpName, ex);
        critcalStack.Push(failurePanel);
        var view = View!;
        view.LoginRetryTime.Text = bootstrapperController == null ? "Retry available soon." : RetryText(bootstrapperController);
        view.Play.Interactable = false;
        view.Play.SceneObject.SetActive(true);
        view.LoginRetryTime.SceneObject.SetActive(true);
        ResetProgress();
        SetLoadingBarAndTipsActive(false);
        view.LoadingMessage.SceneObject.SetActive(false);
        view.Menu.SceneObject.SetActive(true);
        view.DevTools.SetActive(false);
        loginStarted = false;
        AuthenticationManagementController.Login = null;
        GameSession.End();
        GameSession.Begin(); // the player can try again on this screen
    }

    /// <summary>Shows the version error. The bootstrap awaits this until the player dismisses the panel.</summary>
    public async FrameTask OnClientServerVersionMismatch()
    {
        var panel = critcalProvider.Get<ClientServerVersionErrorPVC>(clientServerVersionError)!;
        await critcalStack.PushAsync(panel);
        await panel.CompletionTask;
    }

    /// <summary>Shows the download confirmation. Start-up doesn't call it, because all content ships with the program.</summary>
    public async FrameTask ViewWillWaitForAddressablesPopup()
    {
        await FrameTask.Delay(1);
        await critcalStack.PushAsync(critcalProvider.Get<AddressablesPopupPVC>(addressablePopup));
    }

    /// <summary>Deactivates this scene's event manager, so that it is never active together with the next scene's.</summary>
    public void OnPrepareForSceneSwitch()
    {
        if (View?.EventManager is { } events)
            events.SceneObject.SetActive(false);
        else
            log.Warn(
                "View doesn't have the event manager set! This is turned off during a scene switch to avoid warnings (from having 2 exist simultaneously). "
                + "This really <b>should</b> be set, but its not required.");
    }

    protected override void Start()
    {
        GameSession.Begin();
        ShowAsync().Forget();
    }

    protected override void Update()
    {
        if (!GameMaster.Instance.IsInitalized || !IsViewLoaded || !IsVisible)
            return;
        if (!loginStarted && ShouldLogInAutomatically())
            Login().Forget();
        if (!loginStarted && recievedLoginError && bootstrapperController != null)
            CountDown(bootstrapperController);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (bootstrapperController is not { } bootstrapper)
            return;
        bootstrapper.BootstrappingFailure -= OnBootstrappingFailure;
        bootstrapper.PrepareForSceneSwitch -= OnPrepareForSceneSwitch;
        bootstrapper.OnBootstrappingProgressUpdate -= OnBootstrappingProgressUpdate;
        ClientServerVersionController.Instance.OnVersionMismatch -= OnClientServerVersionMismatch;
        bootstrapperController = null;
    }

    private static string RetryText(BootstrapperController bootstrapper) => $"Retry available in {bootstrapper.LoginCooldownRemaining:N0} seconds.";

    /// <summary>Whether to log in without a button press: when a session exists or automatic login is allowed, and no failure panel is open.</summary>
    private bool ShouldLogInAutomatically()
    {
        var isFailureRead = failurePanel == null || !critcalStack.Contains(failurePanel);
        return isFailureRead && BootstrapperController.Instance is { CanBootstrap: true, IsRestarting: false }
            && (AuthenticationManagementController.Login != null || (AuthController.IsAutoLoginWithDeviceIdAllowed && !OskelPlayerPrefs.DevInputtingCustomID));
    }

    private void CountDown(BootstrapperController bootstrapper)
    {
        var view = View!;
        view.LoginRetryTime.Text = RetryText(bootstrapper);
        if (!bootstrapper.CanBootstrap)
            return;
        recievedLoginError = false;
        UpdatePlayAndExistingUserButtonStates();
        view.Play.Interactable = true;
        view.LoginRetryTime.SceneObject.SetActive(false);
        ResetProgress();
        SetLoadingBarAndTipsActive(false);
        view.LoadingMessage.SceneObject.SetActive(false);
        view.DevTools.SetActive(bootstrapper.IsUsingDev);
        SetHistoryInteractivity();
    }

    private IPanelViewController GetFailurePanel(BootstrappingStateDetail? detail, string? faultedOpName, Exception ex)
    {
        if (faultedOpName == nameof(ClientServerVersionController.CompareServerAndClientVersions))
            return critcalProvider.Get<ClientServerVersionErrorPVC>(clientServerVersionError)!;

        var panel = critcalProvider.Get<FailedLoginPVC>(failedLogin)!;
        (panel.StateDetail, panel.Exception, panel.FaultedOpName) = (detail, ex, faultedOpName);
        return panel;
    }

    /// <summary>Waits for the bootstrapper. The task is cached, so its events are subscribed only once.</summary>
    private FrameTask<BootstrapperController> GetBootstrapperAsync() => bootstrapperTask ??= LoadBootstrapper();

    private async FrameTask<BootstrapperController> LoadBootstrapper()
    {
        log.Info("Waiting for GameMaster to initialize..");
        await FrameTask.WaitUntil(() => GameMaster.Instance.IsInitalized, DestroyToken);
        log.Info("GameMaster is initialized");
        ClientServerVersionController.Instance.OnVersionMismatch += OnClientServerVersionMismatch;
        var bootstrapper = bootstrapperController = BootstrapperController.Instance;
        bootstrapper.BootstrappingFailure += OnBootstrappingFailure;
        bootstrapper.PrepareForSceneSwitch += OnPrepareForSceneSwitch;
        bootstrapper.OnBootstrappingProgressUpdate += OnBootstrappingProgressUpdate;
        return bootstrapper;
    }
}

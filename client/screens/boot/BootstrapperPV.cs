using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>The boot screen: the logo, and either the login buttons or the loading progress.</summary>
public partial class BootstrapperPV : PanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BootstrapperPV));

    /// <summary>Deactivated before the world scene brings its own.</summary>
    internal UIEventManager? EventManager;
    internal BootstrapperPVC? controller;

    internal Button Play = null!;
    internal Label PlayLabel = null!;
    internal Button ExistingUser = null!;
    internal Button Menu = null!;

    internal Label LoadingMessage = null!;
    internal SceneObject LoadingBar = null!;
    internal SceneObject LoadingScreenTipsPanel = null!;
    internal Image LoadingBarFill = null!;
    internal Label LoadingProgress = null!;
    internal SceneObject loadingSpinnerRoot = null!;

    internal Label LoginRetryTime = null!;

    /// <summary>Shows the server, client version and player id, for support requests.</summary>
    internal Label ServerDetails = null!;

    internal SceneObject DevTools = null!;
    internal TextInput DevCustomID = null!;
    internal Button HistoryUp = null!;
    internal Button HistoryDown = null!;

    public bool ShowLoadingSpinner
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            loadingSpinnerRoot.SetActive(value);
        }
    }

    public void OnLogin() => controller?.Login().Forget();
    public void OnHistoryUp() => controller?.HistoryUp();
    public void OnHistoryDown() => controller?.HistoryDown();
    public void OnRandom() => controller?.Random();
    public void OnIncrement() => controller?.Increment();

    // Handlers for the developers' custom id field. They do nothing: the login reads no custom id.
    public void OnCustomIdLogin() { }
    public void OnPlayerNameInputFieldChanged(string customId) { }

    protected override void OnEnable() => log.Info("The boot screen is on.");
    protected override void OnDisable() => log.Info("The boot screen is off.");
}

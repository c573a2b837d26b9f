/*
 * Carries the widgets shared by the error panels and links their buttons to the matching
 * controller. The layout fills the widgets and asset references, LoadAsync resolves the references
 * and fetches the controller from the provider, and the handlers forward to it. CompletePvc goes
 * the same way to set the flag that callers poll.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Base of the error panels' views. Each subclass supplies its texts and buttons.</summary>
public abstract partial class ErrorPV : PanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ErrorPV));

    internal Label Header = null!;
    internal Label Message = null!;

    /// <summary>The line that says what the player should do, or what the game is doing.</summary>
    internal Label Action = null!;

    internal Button Ok = null!;
    internal Button ReportBug = null!;
    /// <summary>
    /// Null unless the panel's layout creates a button for leaving, so use it with a null check.
    /// </summary>
    internal Button? Exit;
    internal Label? FooterMessage;
    internal PanelPopper Popper = null!;

    /// <summary>
    /// Decides which fields LoadAsync reads: Direct takes panelType, stack and provider as they
    /// are, any other mode loads the three references. Panel sets Address and fills the references.
    /// </summary>
    internal AssetReferenceMode referenceMode;
    internal PanelType? panelType;
    internal PanelTypeAssetReference? panelTypeRef;
    internal PanelStackSystem? stack;
    internal PanelStackSystemAssetReferenece? stackRef;
    internal PanelViewControllerProvider? provider;
    internal PanelViewControllerProviderAssetReferenece? providerRef;

    private PanelType? cachedPanel;
    private PanelStackSystem? cachedStack;
    private PanelViewControllerProvider? cachedProvider;
    private protected ErrorPVC? pvc;

    public override async Task LoadAsync()
    {
        await base.LoadAsync();
        (cachedPanel, cachedStack, cachedProvider) = referenceMode == AssetReferenceMode.Direct
            ? (panelType, stack, provider)
            : await FrameTask.WhenAll(panelTypeRef.LoadIfAny(), stackRef.LoadIfAny(), providerRef.LoadIfAny());
        // One missing asset is enough to stop. pvc then stays null, and the button handlers do
        // nothing instead of throwing.
        if (cachedPanel == null || cachedStack == null || cachedProvider == null)
        {
            log.Error("Failed to setup panel assets! Buttons might not work!");
            return;
        }

        pvc = cachedProvider.Get<ErrorPVC>(cachedPanel);
        // A logout clears the providers, then restarts the game.
        if (pvc == null && !GameSession.IsOver)
            log.Error("Failed to fetch panel's PVC! Buttons might not work!");
    }

    /// <summary>
    /// The click handler can't await the action, so it is started and left to run; without a
    /// controller the whole chain is skipped.
    /// </summary>
    public void OnDoAction() => pvc?.DoAction().Forget();
    public void OnReportBugAction() => pvc?.ReportBugAction();

    public void CompletePvc()
    {
        if (pvc != null)
            pvc.complete = true;
    }
}

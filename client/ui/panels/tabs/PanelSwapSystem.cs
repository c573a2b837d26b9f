namespace Trailvex.Client.UI;

/// <summary>A set of tabs, one of which is shown at a time.</summary>
public class PanelSwapSystem : Asset, IPanelSwapSystem
{
    private readonly List<IPanelSwapController> _controllers = [];

    [Authored] private BoundEvent onSwap = new();

    /// <summary>Null before the first swap.</summary>
    public IPanelViewController? CurrentViewController { get; private set; }

    /// <summary>Raised after every swap.</summary>
    public BoundEvent OnSwap => onSwap;

    public void AddController(IPanelSwapController controller) => _controllers.Add(controller);
    public void RemoveController(IPanelSwapController controller) => _controllers.Remove(controller);
    public void Show(IPanelViewController? controller) => ShowAsync(controller).Forget();

    public async Task ShowAsync(IPanelViewController? panelViewController)
    {
        CurrentViewController = panelViewController;
        foreach (var controller in _controllers)
            await controller.TransitionAsync();
        onSwap.Invoke();
    }

    protected override void OnEnable() => onSwap.RemoveAllListeners();
}

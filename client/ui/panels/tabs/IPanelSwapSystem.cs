namespace Trailvex.Client.UI;

/// <summary>Knows the current tab.</summary>
public interface IPanelSwapSystem
{
    IPanelViewController? CurrentViewController { get; }

    void AddController(IPanelSwapController controller);
    void RemoveController(IPanelSwapController controller);
    void Show(IPanelViewController? panelViewController);

    /// <summary>Ends when all tab areas show it.</summary>
    Task ShowAsync(IPanelViewController? panelViewController);
}

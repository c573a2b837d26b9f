namespace Trailvex.Client.UI;

/// <summary>Holds the current tab and tells the registered tab areas when it changes.</summary>
public interface IPanelSwapSystem
{
    IPanelViewController? CurrentViewController { get; }

    void AddController(IPanelSwapController controller);
    void RemoveController(IPanelSwapController controller);
    void Show(IPanelViewController? panelViewController);

    /// <summary>Makes the tab current. Completes when all tab areas show it.</summary>
    Task ShowAsync(IPanelViewController? panelViewController);
}

namespace Trailvex.Client.UI;

/// <summary>The controller of a panel with any view.</summary>
public class PanelViewControllerBehaviour : PanelViewControllerBehaviour<PanelViewBase>;

namespace Trailvex.Client;

/// <summary>The controller of a panel with any view.</summary>
public class PanelViewControllerBehaviour : PanelViewControllerBehaviour<PanelViewBase>;

namespace Trailvex.Client.UI;

/// <summary>A controller component for a panel whose view type doesn't matter.</summary>
public class PanelViewControllerBehaviour : PanelViewControllerBehaviour<PanelViewBase>;

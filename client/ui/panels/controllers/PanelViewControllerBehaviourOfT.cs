namespace Trailvex.Client.UI;

/// <summary>Base of a screen's controller that needs no more than its typed view.</summary>
public class PanelViewControllerBehaviour<T> : PanelViewControllerBehaviourBase<T> where T : PanelViewBase
{
    public override T? View => (T?)Controller.View;
}

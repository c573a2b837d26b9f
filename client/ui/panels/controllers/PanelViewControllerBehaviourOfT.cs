namespace Trailvex.Client.UI;

/// <summary>A controller component with a typed <see cref="View"/>.</summary>
public class PanelViewControllerBehaviour<T> : PanelViewControllerBehaviourBase<T> where T : PanelViewBase
{
    public override T? View => (T?)Controller.View;
}

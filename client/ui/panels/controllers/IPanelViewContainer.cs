namespace Trailvex.Client.UI;

/// <summary>The parent of panel views, notified as they load, appear and disappear.</summary>
public interface IPanelViewContainer
{
    RectTransform ParentTransform { get; }

    void ViewDidLoad();

    /// <summary>Awaited before the view is shown.</summary>
    FrameTask ViewWillAppear();

    void ViewDidAppear();
    void ViewWillDisappear();
    void ViewDidDisappear();
}

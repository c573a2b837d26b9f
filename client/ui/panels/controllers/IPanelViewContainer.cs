namespace Trailvex.Client.UI;

/// <summary>Hosts the views of panels and hears how they come and go.</summary>
public interface IPanelViewContainer
{
    RectTransform ParentTransform { get; }

    void ViewDidLoad();

    /// <summary>The panel waits for this before it shows its view.</summary>
    FrameTask ViewWillAppear();

    void ViewDidAppear();
    void ViewWillDisappear();
    void ViewDidDisappear();
}

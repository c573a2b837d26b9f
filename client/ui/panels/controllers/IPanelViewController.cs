namespace Trailvex.Client.UI;

/// <summary>Owns a panel's view and leads it through loading, showing and hiding.</summary>
public interface IPanelViewController
{
    PanelViewControllerState State { get; }
    PanelType? PanelType { get; }

    /// <summary>The name of the panel type.</summary>
    string? PanelName { get; }

    /// <summary>Null until the view is loaded.</summary>
    PanelViewBase? View { get; }

    IPanelViewContainer? ParentViewContainer { get; }
    bool IsViewLoaded { get; }

    /// <summary>When the controller makes itself ready.</summary>
    RegisterEvent ControllerCreationTime { get; }

    /// <summary>Makes and loads the view, once.</summary>
    Task LoadViewAsync();

    /// <summary>Work that must end before the panel is shown on top of a stack; null or empty when there is no such work.</summary>
    List<Task>? LoadRequirements();

    /// <summary>Told when any of the load requirements has failed.</summary>
    void LoadRequirementsException(AggregateException ex);

    /// <summary>Ends when the panel is hidden, or when a show has overtaken this.</summary>
    Task HideAsync();

    /// <summary>Ends when the panel is shown, or when a hide has overtaken this. Loads the view when needed.</summary>
    Task ShowAsync();

    /// <summary>Moves a loaded view along.</summary>
    void SetParentViewContainer(IPanelViewContainer parent);

    /// <summary>Makes the controller ready; may be called any number of times.</summary>
    FrameTask Initalize();

    /// <summary>A message with a link to this panel has arrived.</summary>
    FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail);

    /// <summary>The player has followed the link, and the panel is pushed.</summary>
    FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail);
}

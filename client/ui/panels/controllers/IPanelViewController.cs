namespace Trailvex.Client.UI;

/// <summary>Owns a panel's view, and loads, shows and hides it.</summary>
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

    /// <summary>The lifecycle event on which <see cref="Initalize"/> is called.</summary>
    RegisterEvent ControllerCreationTime { get; }

    /// <summary>Instantiates and loads the view, unless it is already loaded.</summary>
    Task LoadViewAsync();

    /// <summary>Tasks that must complete before the panel is shown on top of a stack; null or empty when there are none.</summary>
    List<Task>? LoadRequirements();

    /// <summary>Called when any of the <see cref="LoadRequirements"/> has failed.</summary>
    void LoadRequirementsException(AggregateException ex);

    /// <summary>Completes when the panel is hidden, or when a show interrupts it.</summary>
    Task HideAsync();

    /// <summary>Loads the view if needed. Completes when the panel is shown, or when a hide interrupts it.</summary>
    Task ShowAsync();

    /// <summary>Sets the view's container, and reparents the view if it already exists.</summary>
    void SetParentViewContainer(IPanelViewContainer parent);

    /// <summary>Initialises the controller; safe to call more than once.</summary>
    FrameTask Initalize();

    /// <summary>Called when a push message with a deep link to this panel arrives.</summary>
    FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail);

    /// <summary>Called after the player has followed the deep link and the panel has been pushed.</summary>
    FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail);
}

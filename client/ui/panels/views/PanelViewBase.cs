namespace Trailvex.Client.UI;

/// <summary>The root component of a panel's view.</summary>
public abstract class PanelViewBase : Component
{
    /// <summary>Called once per instance, before it is first activated.</summary>
    public abstract Task LoadAsync();

    /// <summary>Completes when the view is fully shown. The token is cancelled when a hide interrupts it.</summary>
    public abstract Task ShowAsync(CancellationToken cancellationToken);

    /// <summary>Completes when the view is fully hidden. The token is cancelled when a show interrupts it.</summary>
    public abstract Task HideAsync(CancellationToken cancellationToken);

    /// <summary>Registers a child's motion to play when the view is shown and hidden.</summary>
    internal virtual void Join(PanelMotion motion) { }
}

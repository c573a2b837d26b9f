namespace Trailvex.Client.UI;

/// <summary>The root of a panel's view: knows how to load, show and hide itself.</summary>
public abstract class PanelViewBase : Component
{
    /// <summary>Once for each instance, before it is first active.</summary>
    public abstract Task LoadAsync();

    /// <summary>Ends when the view is fully shown. The token is cancelled when a hide overtakes this.</summary>
    public abstract Task ShowAsync(CancellationToken cancellationToken);

    /// <summary>Ends when the view is fully hidden. The token is cancelled when a show overtakes this.</summary>
    public abstract Task HideAsync(CancellationToken cancellationToken);

    /// <summary>Lets a part move as the view comes and goes.</summary>
    internal virtual void Join(PanelMotion motion) { }
}

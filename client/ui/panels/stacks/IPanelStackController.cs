namespace Trailvex.Client.UI;

/// <summary>Brings the views that it hosts in line with their stack.</summary>
public interface IPanelStackController
{
    Task TransitionAsync();
}

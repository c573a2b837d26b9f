namespace Trailvex.Client.UI;

/// <summary>Shows and hides views to match the contents of a stack.</summary>
public interface IPanelStackController
{
    Task TransitionAsync();
}

namespace Trailvex.Client.UI;

/// <summary>A tab area: brings what it shows in line with the current tab.</summary>
public interface IPanelSwapController
{
    Task TransitionAsync();
}

namespace Trailvex.Client.UI;

/// <summary>A tab area, which shows and hides views to match the current tab.</summary>
public interface IPanelSwapController
{
    Task TransitionAsync();
}

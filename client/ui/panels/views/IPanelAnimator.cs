namespace Trailvex.Client.UI;

/// <summary>Plays the entrance and the exit of the <see cref="AnimatedPanelView"/> on its object.</summary>
public interface IPanelAnimator
{
    Task TransitionShowAsync();
    Task TransitionHideAsync();
}

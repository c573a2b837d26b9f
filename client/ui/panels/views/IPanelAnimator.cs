namespace Trailvex.Client;

/// <summary>Plays the entrance and the exit of the <see cref="AnimatedPanelView"/> on its object.</summary>
public interface IPanelAnimator
{
    Task TransitionShowAsync();
    Task TransitionHideAsync();
}

/*
 * Hashes the two fixed state names once per instance and passes them to the inherited
 * TransitionAsync, which follows the state on animationLayer to its end.
 */
namespace Trailvex.Client.UI;

/// <summary>Plays the states "show" and "hide".</summary>
public class QuickPanelAnimatorController : BasePanelAnimatorController
{
    public int animationLayer;

    private readonly int showAnimation = Animator.Hash("show");
    private readonly int hideAnimation = Animator.Hash("hide");

    public override Task TransitionShowAsync() => TransitionAsync(showAnimation, animationLayer);
    public override Task TransitionHideAsync() => TransitionAsync(hideAnimation, animationLayer);
}

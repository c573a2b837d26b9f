namespace Trailvex.Client.UI;

/// <summary>Plays the animator states named by <see cref="showAnimation"/> and <see cref="hideAnimation"/>.</summary>
public class PanelAnimatorController : BasePanelAnimatorController
{
    public int animationLayer;
    public string showAnimation = "show";
    public string hideAnimation = "hide";

    public override Task TransitionShowAsync() => TransitionAsync(Animator.Hash(showAnimation), animationLayer);
    public override Task TransitionHideAsync() => TransitionAsync(Animator.Hash(hideAnimation), animationLayer);
}

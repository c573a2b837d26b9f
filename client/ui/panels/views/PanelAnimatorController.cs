namespace Trailvex.Client.UI;

/// <summary>Plays the states that its layout names.</summary>
public class PanelAnimatorController : BasePanelAnimatorController
{
    public int animationLayer;
    public string showAnimation = "show";
    public string hideAnimation = "hide";

    public override Task TransitionShowAsync() => TransitionAsync(Animator.Hash(showAnimation), animationLayer);
    public override Task TransitionHideAsync() => TransitionAsync(Animator.Hash(hideAnimation), animationLayer);
}

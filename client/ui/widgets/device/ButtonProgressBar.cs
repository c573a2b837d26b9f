namespace Trailvex.Client.UI;

/// <summary>Plays an animation on a button from its start.</summary>
public class ButtonProgressBar : Component
{
    internal Animator anim = null!;
    internal string animationNameString = "";

    public void ResetProgressBar() => SceneObject.SetActive(false);

    public void RestartAnimation()
    {
        SceneObject.SetActive(true);
        anim.SetTrigger(animationNameString);
    }
}

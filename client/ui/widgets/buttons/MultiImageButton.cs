namespace Trailvex.Client.UI;

/// <summary>A button that tints all its child graphics, not only its background.</summary>
public class MultiImageButton : Button
{
    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        if (Transition != SelectableTransition.ColorTint)
            return;
        base.DoStateTransition(state, instant);
        foreach (var graphic in SceneObject.GetComponentsInChildren<Graphic>())
            graphic.FadeColor(Colors.Of(state), instant ? 0 : Colors.FadeTime);
    }
}

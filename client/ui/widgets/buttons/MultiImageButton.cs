namespace Trailvex.Client;

/// <summary>A button that tints everything on it, not only its background.</summary>
public class MultiImageButton : Button
{
    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        if (Transition != SelectableTransition.ColorTint) return;
        base.DoStateTransition(state, instant);
        var color = state switch
        {
            SelectionState.Highlighted => Colors.Highlighted,
            SelectionState.Pressed => Colors.Pressed,
            SelectionState.Selected => Colors.Selected,
            SelectionState.Disabled => Colors.Disabled,
            _ => Colors.Normal,
        };
        foreach (var graphic in SceneObject.GetComponentsInChildren<Graphic>()) graphic.FadeColor(color, instant ? 0 : Colors.FadeTime);
    }
}

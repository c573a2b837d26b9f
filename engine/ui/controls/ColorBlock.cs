namespace Trailvex.Engine;

/// <summary>The tint of a control in each of its states, laid over the graphic's own colour.</summary>
public record struct ColorBlock(Color Normal, Color Highlighted, Color Pressed, Color Selected, Color Disabled, float FadeTime = 0.1f)
{
    /// <summary>No tint, but half transparent when disabled.</summary>
    public static ColorBlock Default => new(Color.White, Color.White, Color.White, Color.White, new(1, 1, 1, 0.5f));

    public readonly Color Of(SelectionState state) => state switch
    {
        SelectionState.Highlighted => Highlighted,
        SelectionState.Pressed => Pressed,
        SelectionState.Selected => Selected,
        SelectionState.Disabled => Disabled,
        _ => Normal,
    };
}

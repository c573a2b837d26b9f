namespace Trailvex.Client.Store;

/// <summary>Two rings that grow and fade, to show where to press.</summary>
public class HighlightAnimationSetup
{
    /// <summary>Holds both rings, and is moved onto the target.</summary>
    public SceneObject HighlightObject = null!;

    public Image LargeHighlight = null!;
    public Image SmallHighlight = null!;

    /// <summary>The target of a highlight that always points at the same element.</summary>
    public RectTransform? Focus;

    /// <summary>Null until the highlight is first shown.</summary>
    public Sequence[]? Animations;
}

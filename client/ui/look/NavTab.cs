namespace Trailvex.Client.UI;

/// <summary>A tab of the bottom navigation bar. The current screen's tab is highlighted by a yellow block.</summary>
public class NavTab : Component
{
    /// <summary>The distance that the highlight block slides up.</summary>
    internal const float SlideDistance = 15;

    private CanvasGroup block = null!;

    /// <summary>The badge for pending items on the tab's screen.</summary>
    public Badge Badge { get; private set; } = null!;

    internal void Build(Badge badge, CanvasGroup risingBlock) => (Badge, block) = (badge, risingBlock);

    protected override void LateUpdate() => block.Alpha = block.Transform.AnchoredPosition.Y / SlideDistance;
}

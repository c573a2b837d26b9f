namespace Trailvex.Client.UI;

/// <summary>One of the tabs at the bottom of the menu screens. That of the current screen stands on a yellow block.</summary>
public class NavTab : Component
{
    /// <summary>How far the block rises into its place.</summary>
    internal const float Way = 15;

    private CanvasGroup block = null!;

    /// <summary>Counts what waits on the screen that it leads to.</summary>
    public Badge Badge { get; private set; } = null!;

    internal void Build(Badge badge, CanvasGroup risingBlock) => (Badge, block) = (badge, risingBlock);

    protected override void LateUpdate() => block.Alpha = block.Transform.AnchoredPosition.Y / Way;
}

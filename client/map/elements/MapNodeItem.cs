namespace Trailvex.Client.Map;

/// <summary>A platform or a milestone: it has one look before it is cleared and one after.</summary>
public abstract class MapNodeItem : MapElementItem
{
    internal CanvasGroup unclearedGroup = null!;
    internal CanvasGroup clearedGroup = null!;

    public RectTransform rectTransform => Transform;

    /// <summary>Whether the pin's arrival opens the node's encounter.</summary>
    public bool CanAutoClick => true;

    protected void ShowCleared(bool isCleared) => (clearedGroup.Alpha, unclearedGroup.Alpha) = isCleared ? (1, 0) : (0, 1);
}

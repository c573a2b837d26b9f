/*
 * Surrounds one rectangle with four transparent images that catch pointer input. Awake builds them
 * under a parent that fills this object and leaves them hidden, so it must have run before Show or
 * Dismiss. Show activates the parent and calls Refresh, which converts the rectangle's corners to
 * the parent's coordinates and sizes the strips to meet its edges.
 */
using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>Blocks pointer input everywhere except on one rectangle, to lead the player to a single control.</summary>
public class UIRectBlockerView : Component
{
    private static readonly Vector2 middle = new(0.5f);

    /// <summary>The rectangle that still takes input; null blocks the whole area.</summary>
    internal RectTransform? _passThroughRect;

    /// <summary>An optional frame that is fitted to the pass-through rectangle.</summary>
    internal RectTransform? _highlight;

    private RectTransform _blockerParent = null!;
    private RectTransform _leftBlocker = null!;
    private RectTransform _rightBlocker = null!;
    private RectTransform _topBlocker = null!;
    private RectTransform _bottomBlocker = null!;

    public void Show(RectTransform? passThrough)
    {
        _passThroughRect = passThrough;
        Show();
    }

    public void Show()
    {
        _blockerParent.SceneObject.SetActive(true);
        Refresh();
    }

    public void Dismiss()
    {
        _blockerParent.SceneObject.SetActive(false);
        _highlight?.SceneObject.SetActive(false);
    }

    /// <summary>Repositions the blockers. Call it when the pass-through rectangle has moved.</summary>
    public void Refresh()
    {
        // Zero corners stand for no rectangle: each strip then covers its half, and together they
        // cover everything.
        var (bottomLeft, topRight) = (Vector2.Zero, Vector2.Zero);
        if (_passThroughRect.Exists())
        {
            Span<Vector2> corners = stackalloc Vector2[4];
            _passThroughRect.GetWorldCorners(corners);
            // Corner 0 is the bottom left and corner 2 the top right. If either can't be
            // converted, the strips stay where they were.
            if (!TryGetLocal(corners[0], out bottomLeft) || !TryGetLocal(corners[2], out topRight))
            {
                EngineLog.Write(LogKind.Error, "plane of the RectTransform was not hit", this);
                return;
            }
        }

        PlaceHighlight((bottomLeft + topRight) / 2);
        // Each strip is anchored to one half of the parent, and its size delta corrects that half,
        // with coordinates counted from the parent's middle. In a parent 800 wide, a left edge at
        // -100 gives a left strip of 400 - 100 = 300, and a right edge at 150 gives a right strip
        // of 400 - 150 = 250.
        Place(_leftBlocker, new(0, 0), new(0.5f, 1), new(bottomLeft.X, 0));
        Place(_bottomBlocker, new(0, 0), new(1, 0.5f), new(0, bottomLeft.Y));
        Place(_rightBlocker, new(0.5f, 0), new(1, 1), new(-topRight.X, 0));
        Place(_topBlocker, new(0, 0.5f), new(1, 1), new(0, -topRight.Y));
    }

    protected override void Awake()
    {
        _blockerParent = new SceneObject("blocker", Transform).Transform;
        Place(_blockerParent, Vector2.Zero, Vector2.One, Vector2.Zero);
        _leftBlocker = MakeStrip("leftBlocker", new(0, 0.5f));
        _rightBlocker = MakeStrip("rightBlocker", new(1, 0.5f));
        _topBlocker = MakeStrip("topBlocker", new(0.5f, 1));
        _bottomBlocker = MakeStrip("bottomBlocker", new(0.5f, 0));
        Dismiss();
    }

    /// <summary>
    /// The pivot lies on the strip's outer edge, so resizing moves only the edge that faces the
    /// pass-through rectangle.
    /// </summary>
    private RectTransform MakeStrip(string name, Vector2 pivot)
    {
        var strip = new SceneObject(name, _blockerParent);
        strip.Transform.Pivot = pivot;
        strip.AddComponent<Image>().Color = Color.Clear;
        return strip.Transform;
    }

    private static void Place(RectTransform rect, Vector2 anchorMin, Vector2 anchorMax, Vector2 sizeDelta) =>
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta, rect.AnchoredPosition) = (anchorMin, anchorMax, sizeDelta, Vector2.Zero);

    private bool TryGetLocal(Vector2 world, out Vector2 local) => _blockerParent.FromScreen(_blockerParent.ToScreen(world), out local);

    /// <summary>
    /// The center is in the blocker parent's coordinates, so the highlight's own parent has to
    /// share its middle and scale.
    /// </summary>
    private void PlaceHighlight(Vector2 center)
    {
        if (!_highlight.Exists())
            return;
        _highlight.SceneObject.SetActive(_passThroughRect.Exists());
        if (!_passThroughRect.Exists())
            return;
        (_highlight.Pivot, _highlight.AnchorMin, _highlight.AnchorMax) = (middle, middle, middle);
        (_highlight.SizeDelta, _highlight.AnchoredPosition) = (_passThroughRect.Rect.Size, center);
    }
}

using System.Numerics;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>A text bubble below its parent, shifted sideways to stay on the screen.</summary>
public partial class Tooltip : Component
{
    private const float FadeSeconds = 0.1f;

    internal CanvasGroup canvasGroup = null!;
    internal Label headerText = null!;
    internal Label bodyText = null!;

    /// <summary>Enabled to limit the width to <see cref="maxWidth"/>.</summary>
    internal LayoutElement layoutElement = null!;

    /// <summary>The arrow that points at the parent.</summary>
    internal RectTransform carot = null!;

    internal float maxWidth = 300;

    /// <summary>The tooltip's pivot at the left and at the right edge of the screen.</summary>
    internal Vector2 pivotRange = new(0, 1);

    public RectTransform rectTransform => Transform;

    public static float Remap(float oldValue, float oldMin, float oldMax, float newMin, float newMax) => oldValue.Remap(oldMin, oldMax, newMin, newMax);

    public void Initialize(string body) => Initialize("", body);

    public void Initialize(string header, string body)
    {
        SetTexts(header, body);
        Show();
    }

    public void InitializeDynamic(string body) => InitializeDynamic("", body);

    /// <summary>Sets the texts, then sizes and positions the tooltip and fades it in.</summary>
    public void InitializeDynamic(string header, string body)
    {
        SetTexts(header, body);
        Setup();
    }

    public void Setup()
    {
        LayoutGroup.RebuildNow(Transform);
        if (Transform.Rect.Width > maxWidth)
            layoutElement.Enabled = true;
        LayoutGroup.RebuildNow(Transform);
        var canvas = SceneObject.GetComponentInParent<Canvas>()!.Root.Transform;
        var width = canvas.Rect.Width;
        var x = canvas.ToLocal(Transform.Parent!.Position).X - canvas.Rect.Center.X;
        Transform.Pivot = new(Remap(x, -width / 2, width / 2, pivotRange.X, pivotRange.Y), 1);
        carot.AnchoredPosition = carot.AnchoredPosition with { X = Transform.Pivot.X * Transform.Rect.Width };
        Show();
    }

    public void Show() => Fade(1);
    public void Hide() => Fade(0);
    public void Close() => Fade(0).OnComplete(() => SceneObject.Destroy(SceneObject));

    private Tween Fade(float alpha)
    {
        Tween.Kill(canvasGroup);
        return canvasGroup.TweenAlpha(alpha, FadeSeconds);
    }

    private void SetTexts(string header, string body)
    {
        (headerText.Text, bodyText.Text) = (header, body);
        headerText.SceneObject.SetActive(header.Length > 0);
    }
}

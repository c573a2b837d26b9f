using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Tweens of common properties. Their target is the component; of two tweens of one property, the later one wins.</summary>
public static class TweenExtensions
{
    public static Tween TweenAlpha(this CanvasGroup group, float to, float seconds) =>
        Tween.To(() => group.Alpha, value => group.Alpha = value, to, seconds).Of(group, nameof(group.Alpha));

    public static Tween TweenAlpha(this Graphic graphic, float to, float seconds) =>
        Tween.To(() => graphic.Color.A, value => graphic.Color = graphic.Color with { A = value }, to, seconds).Of(graphic, nameof(graphic.Color.A));

    public static Tween TweenColor(this Graphic graphic, Color to, float seconds) =>
        Tween.To(() => graphic.Color, value => graphic.Color = value, to, seconds).Of(graphic, nameof(graphic.Color));

    public static Tween TweenFill(this Image image, float to, float seconds) =>
        Tween.To(() => image.FillAmount, value => image.FillAmount = value, to, seconds).Of(image, nameof(image.FillAmount));

    public static Tween TweenValue(this Slider slider, float to, float seconds) =>
        Tween.To(() => slider.Value, value => slider.Value = value, to, seconds).Of(slider, nameof(slider.Value));

    /// <summary>Writes a text letter by letter.</summary>
    public static Tween TweenText(this Label label, string to, float seconds)
    {
        var typed = new TypedText(to);
        return Tween.To(() => 0, letters => label.Text = typed.FirstLetters(letters), typed.Letters, seconds).Of(label, nameof(label.Text));
    }

    public static Tween TweenAnchored(this RectTransform rect, Vector2 to, float seconds) =>
        Tween.To(() => rect.AnchoredPosition, value => rect.AnchoredPosition = value, to, seconds).Of(rect, nameof(rect.AnchoredPosition));

    public static Tween TweenPosition(this RectTransform rect, Vector2 to, float seconds) =>
        Tween.To(() => rect.Position, value => rect.Position = value, to, seconds).Of(rect, nameof(rect.AnchoredPosition));

    public static Tween TweenScale(this RectTransform rect, float to, float seconds) =>
        Tween.To(() => rect.LocalScale, value => rect.LocalScale = value, new Vector2(to), seconds).Of(rect, nameof(rect.LocalScale));

    /// <param name="to">Degrees; -360 is a full turn clockwise.</param>
    public static Tween TweenRotation(this RectTransform rect, float to, float seconds) =>
        Tween.To(() => rect.Rotation, value => rect.Rotation = value, to, seconds).Of(rect, nameof(rect.Rotation));

    /// <summary>Shakes a rectangle around its position with decaying strength.</summary>
    /// <param name="vibrations">How often it changes direction in a second.</param>
    /// <param name="randomness">The maximum deviation, in degrees, of each change of direction from a full reversal.</param>
    public static Tween Shake(this RectTransform rect, float seconds, Vector2 strength, int vibrations = 10, float randomness = 90) =>
        new ShakeTween(rect, seconds, strength, vibrations, randomness);

    private static Tween Of(this Tween tween, object target, string value)
    {
        (tween.Target, tween.Value) = (target, value);
        return tween;
    }
}

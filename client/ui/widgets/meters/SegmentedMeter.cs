/*
 * Draws a meter from two tiled images, with the fill laid over the background. SetMeterValues and
 * the color setters store their arguments and redraw at once; after a direct change to the fields,
 * ResizeMeterFill or UpdateMeterColor has to be called.
 */
namespace Trailvex.Client.UI;

/// <summary>A bar of <see cref="maxValue"/> equal segments, <see cref="fillValue"/> of which are filled.</summary>
public class SegmentedMeter : Component
{
    internal Color maxColor = Color.White;
    internal Color fillColor = Color.White;
    internal int fillValue;
    internal int maxValue = 1;
    internal AspectFitter aspectRatioFitter = null!;

    /// <summary>The background. Its sprite is one segment, which is tiled.</summary>
    internal Image maxImage = null!;

    /// <inheritdoc cref="maxImage"/>
    internal Image fillImage = null!;

    public void SetMeterValues(int fillValue, int maxValue)
    {
        (this.fillValue, this.maxValue) = (fillValue, maxValue);
        ResizeMeterFill();
    }

    public void ResizeMeterFill()
    {
        // A segment sprite of 20 by 10 with a maxValue of 5 gives a ratio of 10, so segments keep
        // their proportions.
        var piece = maxImage.Sprite!.Size;
        aspectRatioFitter.Ratio = piece.X * maxValue / piece.Y;
        (maxImage.UvRect, fillImage.UvRect) = (new(0, 0, maxValue, 1), new(0, 0, fillValue, 1));
        // The new ratio changes the background's width, which the next line reads. At a width of
        // 200, 3 of 5 segments give a fill of 120.
        LayoutGroup.RebuildNow(Transform);
        fillImage.Transform.SizeDelta = new(maxImage.Transform.Rect.Width * ((float)fillValue / maxValue), 0);
    }

    public void SetMeterFillColor(Color color) => SetMeterColors(maxColor, color);

    public void SetMeterColors(Color maxColor, Color fillColor)
    {
        (this.maxColor, this.fillColor) = (maxColor, fillColor);
        UpdateMeterColor();
    }

    public void UpdateMeterColor() => (maxImage.Color, fillImage.Color) = (maxColor, fillColor);

    public bool IsLessThanMax(int value) => maxValue >= value;
    public bool IsGreaterThanFill(int value) => value >= fillValue;
}

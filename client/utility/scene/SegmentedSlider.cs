using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Draws a divider between any two steps of a slider.</summary>
public class SegmentedSlider : Component
{
    internal Slider slider = null!;
    internal ListHandler segments = null!;
    internal HorizontalLayoutGroup layoutGroup = null!;

    /// <summary>Bound to the slider's changes.</summary>
    public void SliderUpdated()
    {
        var dividers = (int)slider.Max - 1;
        if (segments.AllEntries.Count == dividers)
            return;

        segments.DespawnAll();
        for (var i = 0; i < dividers; i++)
            segments.CreateOrUpdateFromPool(null);
        layoutGroup.Spacing = -2 * slider.Transform.Rect.X / slider.Max;
    }
}

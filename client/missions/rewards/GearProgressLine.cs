using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>A gear's level, and a bar of its sparks against those that the next level takes.</summary>
public class GearProgressLine : Component, ILayout<GearProgressLine>
{
    internal Slider GearExpSlider = null!;
    internal Image GearExpSliderIcon = null!;
    internal Label GearExpProgress = null!;
    internal Label GearLevel = null!;

    private int needed;

    public static Element Layout(GearProgressLine v) => Ui.Row(
        Ui.Text("", Look.Label.On(Palette.Paper)).As(out v.GearLevel),
        Parts.Meter(Palette.Coral, 20, Palette.PineUp).As(out v.GearExpSlider).Flex(),
        Ui.Image().As(out v.GearExpSliderIcon).Size(30, 30),
        Ui.Text("", Look.Label.On(Palette.Paper) with { TabularFigures = true }).As(out v.GearExpProgress)
    ).AlignTo(Align.Left).Gap(12);

    /// <param name="level">The gear's level now.</param>
    /// <param name="needed">The sparks that the next level takes; 0 at the highest level, where the bar is full.</param>
    /// <param name="sparks">The picture of the gear's sparks.</param>
    public void Show(int level, int needed, Sprite? sparks)
    {
        (this.needed, GearExpSlider.Max, GearExpSliderIcon.Sprite, GearLevel.Text) = (needed, Math.Max(needed, 1), sparks, $"Lv.{level}");
        SetSparks(0);
    }

    public void SetSparks(float count)
    {
        GearExpSlider.Value = needed > 0 ? count : GearExpSlider.Max;
        GearExpProgress.Text = needed > 0 ? $"{count:0}/{needed}" : $"{count:0}";
    }
}

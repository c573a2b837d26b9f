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

    /// <param name="needed">The sparks that the next level takes.</param>
    public void Show(int level, int needed, Sprite? sparks)
    {
        (this.needed, GearExpSlider.Max, GearExpSliderIcon.Sprite, GearLevel.Text) = (needed, needed, sparks, $"Lv.{level}");
        SetSparks(0);
    }

    public void SetSparks(float count)
    {
        GearExpSlider.Value = count;
        GearExpProgress.Text = $"{count:0}/{needed}";
    }
}

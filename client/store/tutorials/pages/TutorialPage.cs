using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>One page of a tutorial that fills the screen.</summary>
/// <param name="Picture">Below art, as in "runners/wren".</param>
public record TutorialPage(string Picture, string Title, string Text)
{
    /// <summary>For a dark ground.</summary>
    public Element Layout() => Ui.Column(
        Ui.Layer(Drawing()).Back(new(Palette.Pine, 34)).Clip().Size(0, 420),
        Ui.Text(Title, Look.Hero.On(Palette.Paper).At(Align.Center)),
        Ui.Text(Text, Look.Label.On(Palette.Mist).At(Align.Center) with { LineHeight = 1.4f })
    ).Gap(28);

    /// <summary>A scene covers the whole box; a figure stands in it.</summary>
    private Element<Image> Drawing()
    {
        var picture = Ui.Image($"art/{Picture}");
        return Picture.StartsWith("scenes/", StringComparison.Ordinal)
            ? picture.With<Element<Image>, AspectFitter>(fitter => (fitter.Mode, fitter.Ratio) = (AspectMode.EnvelopeParent, 540 / 1170f))
            : picture.Fill(0, 24, 0, 24);
    }
}

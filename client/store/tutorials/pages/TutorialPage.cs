using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>One page of a full-screen tutorial: an illustration, and below it a sheet with the text and room for a button.</summary>
/// <param name="Scene">The name of a background in art/story.</param>
/// <param name="Figures">The figures drawn over the background; see <see cref="Figure"/>.</param>
public record TutorialPage(string Scene, string Title, string Text, params Element[] Figures)
{
    private const float SheetHeight = 390;
    private const float SceneRatio = 540 / 860f;

    /// <summary>How far the background extends behind the sheet.</summary>
    private const float Overlap = 80;

    /// <summary>A picture placed over the background.</summary>
    /// <param name="picture">A path under art/, such as "runners/wren".</param>
    /// <param name="x">The offset from the horizontal centre.</param>
    /// <param name="y">The height of the picture's lower edge above the sheet.</param>
    public static Element Figure(string picture, float size, float x = 0, float y = 0) =>
        Ui.Image($"art/{picture}").Size(size, size).Place(Align.Bottom, x, y);

    /// <summary>Places a page's buttons at the bottom of the sheet.</summary>
    public static Element Footer(params Element[] buttons) => Ui.Column([Ui.Space(), .. buttons]).Padding(24, 64).Fill();

    public Element Layout() => Ui.Layer(
        Ui.Layer(
            Ui.Image($"art/story/{Scene}").With<Element<Image>, AspectFitter>(fitter => (fitter.Mode, fitter.Ratio) = (AspectMode.EnvelopeParent, SceneRatio))
        ).Back(Look.NightBar).Clip().Fill(0, 0, 0, SheetHeight - Overlap),
        Ui.Layer(Figures).Fill(0, 0, 0, SheetHeight),
        Ui.Column(
            Ui.Space(),
            Ui.Column(
                Parts.Name(Title, Look.Hero with { Size = 44 }),
                Ui.Text(Text, Look.Label with { Weight = FontWeight.Medium, LineHeight = 1.4f })
            ).Back(Look.Sheet).Padding(28, 32).Gap(14).Size(0, SheetHeight)
        ).Fill()
    ).Fill();
}

/*
 * Tests how colours and text styles from the theme assets reach pictures and labels.
 * CurrentFigmaTheme holds the rules in force, and the preset components apply them to their image
 * or label when a theme is announced. The tests build these on a WidgetStage and compare the
 * result with known values of the loaded theme. The last test walks the enums to find gaps in the
 * default theme.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class ThemeTests : IDisposable
{
    private readonly WidgetStage stage = new();
    private readonly FigmaThemes themes = Assets.Get<FigmaThemes>("themes/Themes");

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Controls_that_listen_when_the_theme_is_announced_wear_it()
    {
        var (picture, label) = (stage.Add<Image>(it => it.Color = Color.Clear.WithAlpha(0.5f)), stage.Add<Label>());
        // An unknown starting name falls back to the default theme.
        var current = stage.Add<CurrentFigmaTheme>(it => (it.themes, it.startingTheme) = (themes, "Unheard of"));
        Assert.Same(themes.DefaultTheme, current.CurrentRules);

        // The swatch carries a known id but a false colour. Ending up with Palette.Sun shows that
        // the id is looked up in the theme and the swatch's own black is ignored.
        var other = new FigmaSwatch { id = EFigmaSwatches.PrimaryYellow, color = Color.Black };
        stage.Add<FigmaColorPreset>(it => (it.image, it.startSwatch) = (picture, other));
        stage.Add<FigmaTypographyPreset>(it => (it.label, it.startTypography) = (label, Assets.Get<FigmaTypography>("themes/typographies/Header2")));
        stage.Host.Step();
        // Adding the preset changes nothing yet; the colour arrives with the announcement.
        Assert.Equal(Color.Clear.WithAlpha(0.5f), picture.Color);

        Assert.True(current.Set("FirstLight", announceEvent: true));
        // Only the colour is replaced. The picture keeps its own alpha of 0.5.
        Assert.Equal(Palette.Sun.WithAlpha(0.5f), picture.Color);
        Assert.Equal((36, FontWeight.Bold, true), (label.Style.Size, label.Style.Weight, label.Style.Slanted));

        FigmaColorPreset.UpdateGraphic(picture, Assets.Get<FigmaSwatch>("themes/swatches/ReadyGradient"));
        // This swatch has to leave the image's colour as it was.
        Assert.Equal(Palette.Sun.WithAlpha(0.5f), picture.Color);

        // There can be one current theme: a later one removes itself and the first stays. The
        // removal is checked after a step.
        var second = stage.Add<CurrentFigmaTheme>(it => it.themes = themes);
        stage.Host.Step();
        Assert.Equal((false, true), (second.Exists(), current.Exists()));
    }

    [Theory]
    [InlineData(true, 3f)]
    [InlineData(false, null)]
    public void A_material_outlines_the_label_only_when_the_override_is_on(bool isOn, float? width)
    {
        var label = stage.Add<Label>();
        var preset = stage.Add<FigmaTypographyPreset>(it => it.label = label);
        // These fields are set after the preset has woken, so Redraw is needed to apply them. With
        // the override off the label gets no Outline at all, hence the null width.
        preset.startTypography = Assets.Get<FigmaTypography>("themes/typographies/Header2");
        (preset.hasOverrideMaterial, preset.overrideMaterial) = (isOn, new() { outlineWidth = 3 });
        preset.Redraw();
        Assert.Equal(width, label.GetComponent<Outline>()?.Width);
    }

    [Fact]
    public void The_theme_has_every_colour_and_text_style()
    {
        // A colour added to the enum without an entry in the default theme fails here; none is
        // left out because it stands for no colour.
        foreach (var swatch in Enum.GetValues<EFigmaSwatches>().Where(id => id != EFigmaSwatches.none))
            Assert.NotNull(FigmaThemeRules.LookupSwatch(themes.DefaultTheme, swatch));
        foreach (var typography in Enum.GetValues<EFigmaTypographies>().Where(id => id != EFigmaTypographies.none))
            Assert.NotNull(FigmaThemeRules.LookupTypography(themes.DefaultTheme, typography));
    }
}

/*
 * Builds the card's element tree and stores the widgets that the drawing and state code of the
 * class changes later. The root is at once border, button and selection outline. On it lie the
 * coloured header strip, the details, the two overlays for locked and downloading, and last the
 * header's text. Overlays and details share the same insets, so an active overlay covers the
 * details exactly.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

public partial class MissionAreaListItem : ILayout<MissionAreaListItem>
{
    /// <summary>
    /// The header strip fills the card down to a bottom inset of Height - HeaderHeight, 216 - 72 =
    /// 144; the details begin where it ends.
    /// </summary>
    private const float Height = 216;
    private const float HeaderHeight = 72;
    /// <summary>
    /// The body is inset by this much at the sides and the bottom, which leaves a visible rim of
    /// the frame there.
    /// </summary>
    private const float Border = 5;
    private const float Radius = 24;

    private static readonly ShapeStyle frame = new(Palette.Off, Radius);
    /// <summary>
    /// The inner corners are rounded by 24 - 5 = 19, so that the rim keeps an even width around the
    /// bend. The top corners are square because they meet the header.
    /// </summary>
    private static readonly ShapeStyle body = new(Palette.Card, new Corners(0, 0, Radius - Border, Radius - Border));
    private static readonly TextStyle figure = Look.Label with { Weight = FontWeight.Bold };

    public static Element Layout(MissionAreaListItem v)
    {
        (v.easyColor, v.normalColor, v.hardColor) = (Parts.Swatch("ConfirmGreenHighlight"), Parts.Swatch("PrimaryYellow"), Parts.Swatch("UpgradeRed"));
        (v.whiteColor, v.lightGrayColor, v.grayColor) = (Parts.Swatch("White"), Parts.Swatch("InactiveLightGray"), Parts.Swatch("InactiveDarkGray"));
        // Both overlays start inactive; UpdateLockState switches them through the objects stored
        // below.
        var locked = Overlay("lock", Ui.Text("", figure).As(out v.lockedUntilLevelText));
        var downloading = Overlay("down", Ui.Text("", figure).As(out v.percentDownloadedText));
        (v.lockedOverlay, v.disabledOverlay) = (locked.Object, downloading.Object);
        // The order is the drawing order: the header comes last so that the title stays readable
        // over an overlay. The outline starts disabled to agree with Selected, which is false at
        // first; SetSelected returns early on an unchanged value and would not correct it.
        return Ui.Layer(
                Ui.Shape(frame with { Radius = new Corners(Radius, Radius, 0, 0) }).As(out v.headerBgImage).Fill(bottom: Height - HeaderHeight),
                Details(v),
                locked,
                downloading,
                Header(v))
            .Back(frame).Size(0, Height).OnClick(v.OnSelected).Heard()
            .With<Element, Outline>(outline => (v.selectedOutline, outline.Color, outline.Enabled) = (outline, Palette.Night, false))
            .To<Shape>().As(out v.borderImage)
            .To<Button>().As(out v.selectButton).Set(button => button.Transition = SelectableTransition.None);
    }

    private static Element Header(MissionAreaListItem v)
    {
        // Only these full-colour bolts are switched by ShowDifficulty. Each lies on a faint copy
        // of the same size that stays visible, so the row shows three steps at any intensity and
        // keeps its width.
        var bolts = Enumerable.Range(0, 3).Select(_ => Parts.Icon("bolt", Palette.Ink, 28).Fill()).ToArray();
        v.difficultyIcons = [.. bolts.Select(bolt => bolt.Object)];
        return Ui.Row(
            Parts.Name("", Look.Heading with { Size = 28 }).As(out v.titleText).Flex(),
            Ui.Row([.. bolts.Select(bolt => Ui.Layer(Parts.Icon("bolt", Palette.Ink.WithAlpha(0.2f), 28).Fill(), bolt).Size(28, 28))]).Gap(4).Name("Difficulty")
        ).AlignTo(Align.Left).Padding(22, 0).Gap(12).Fill(bottom: Height - HeaderHeight);
    }

    private static Element Details(MissionAreaListItem v)
    {
        // Both figures are placed in the same row, and UpdateDisplayFromContext activates one and
        // hides the other.
        var duration = Figure("clock", Palette.Teal, Ui.Text("", figure).As(out v.durationText));
        var baseline = Figure("pace-base", Palette.Teal, Ui.Text("Your pace", figure));
        (v.durationContainer, v.baselineContainer) = (duration.Object, baseline.Object);
        // The gear list's background is kept as a shape of its own, because ShowRecommendedGear
        // tints it.
        return Ui.Column(
            Ui.Row(
                Portrait(out v.featuredObjectivePortrait1),
                Portrait(out v.featuredObjectivePortrait2),
                Portrait(out v.featuredObjectivePortrait3),
                Ui.Space(),
                duration,
                baseline
            ).AlignTo(Align.Left).Gap(8),
            Ui.Row(
                Icons("star", out v.recommendedGearListHandler).Back(new(Palette.Card, 14)).To<Shape>().As(out v.recommendedGearBgImage),
                Ui.Space(),
                Icons("gift", out v.featuredRewardListHandler)
            ).AlignTo(Align.Left)
        ).Back(body).Padding(16, 10).Gap(6).Fill(Border, HeaderHeight, Border, Border);
    }

    /// <summary>
    /// The inset of 4 on each side leaves 76 - 8 = 68 units for the picture inside its well.
    /// </summary>
    private static Element Portrait(out Image portrait) => Ui.Layer(Ui.Image().As(out portrait).Fill(4, 4, 4, 4)).Back(Look.Well).Size(76, 76);

    private static Element Figure(string icon, Color color, Element text) => Ui.Row(Parts.Icon(icon, color), text).AlignTo(Align.Center).Gap(10);

    /// <summary>A symbol, followed by the list's icons.</summary>
    private static Element Icons(string sign, out ListHandler list)
    {
        // The list handler is attached to the row that already holds the symbol, so hiding the
        // list hides its symbol as well.
        var row = Ui.Row(Parts.Icon(sign, Palette.Teal)).AlignTo(Align.Left).Padding(6, 0).Gap(8).Size(0, 42).With(out list);
        return list.FillWith<GenericIconListItem>(row);
    }

    /// <summary>Greys the card and covers its details; the header's text stays on top.</summary>
    private static Element Overlay(string icon, Element text) =>
        Ui.Layer(Figure(icon, Palette.Ink, text).Back(body).Fill(Border, HeaderHeight, Border, Border)).Back(frame).Fill(-1, -1, -1, -1).Inactive();
}

/*
 * Draws four pages of sample parts and hands each to ExpectPicture under its own name. Each test
 * makes a host, builds a page through Stage.Page from the small helpers at the end of the class,
 * and leaves the judgement to the picture. The styles and colours come from SampleLook, so a
 * change there shows up in several pictures at once. The buttons, slider and inputs get null as
 * their handler, because here they are only looked at.
 */
using static Trailvex.Engine.Tests.SampleLook;

namespace Trailvex.Engine.Tests;

/// <summary>The parts that the game's screens are made of, in their states.</summary>
public class PartPictures
{
    /// <summary>
    /// The note beside each sample is plain text and does not follow the style, so it has to be
    /// changed by hand along with a size. In the last text, 150% of Body's 18 is 27 and -4 makes
    /// 14; the align tag stands after the break so that it moves the second line.
    /// </summary>
    [Fact]
    public void Type()
    {
        using var host = new TestHost();
        Stage.Page(() => Ui.Column(
            Sample("5'12\"", Display, "Display 92"),
            Sample("Find run", Hero, "Hero 50"),
            Sample("Screen title", Title, "Title 36"),
            Sample("Section", Heading, "Heading 26"),
            Sample("Row label", RowLabel, "Label 21"),
            Sample("Body text for stories and hints.", Body, "Body 18"),
            Sample("CAPTION", Cap, "Cap 15"),
            Ui.Text(
                "<b>Bold</b>, <i>slanted</i>, <u>underlined</u>, <s>struck</s>, <color=#A93A1C>coral</color>, "
                + "<size=150%>large</size> and <size=-4>small</size>.<br><align=Right>To the right",
                Body)
        ).Padding(20, 20).Gap(6));
        host.ExpectPicture("engine/type");
    }

    [Fact]
    public void Buttons()
    {
        using var host = new TestHost();
        // The first row shows one style three times: at rest, pressed through Sunk, and with an
        // outline. The disabled look is made by style and text colour alone; that button's
        // Interactable is not touched. Widths of 0 leave the sharing to the row, in which each
        // Press is flexible.
        Stage.Page(() => Ui.Column(
            Ui.Row(Press("Claim", Main), Press("Claim", Main)
                .With<Element, Sunk>(out _), Press("Claim", Main).With<Element, Outline>(ring => (ring.Color, ring.Distance) = (Ink, 4))).Gap(16).Size(0, 76),
            Ui.Row(Press("Share", Second), Press("Watch", Bonus, Card), Press("Delete", Deleting, Card)).Gap(16).Size(0, 76),
            Ui.Row(Press("Exit", OnNight, Paper), Press("Claim", Disabled, OffText)).Back(new(Night, 22)).Padding(12, 12).Gap(16).Size(0, 100),
            Ui.Button(null, Ui.Image().Set(image => image.Sprite = Chevron), Ui.Text("Find run", Hero with { Size = 40 })).Back(Main).Gap(8).Size(0, 100)
        ).Padding(20, 20).Gap(20));
        host.ExpectPicture("engine/buttons");
    }

    [Fact]
    public void Parts()
    {
        using var host = new TestHost();
        // The values sit where drawing is delicate: a full ring beside a partial one, and a meter
        // at 0.02, where the filled part is narrower than the rounded end of its track. One input
        // is empty and shows its hint, the other has text and a different edge colour.
        Stage.Page(() => Ui.Column(
            Ui.Row(
                Ring(0.4f, Sky, "2"), Ring(1, Teal, "5"),
                Ui.Layer(Ui.Image().Set(image => image.Sprite = Check).Size(36, 36).Place(Align.Center), Bar(FillMethod.Clockwise, 1, Teal).Fill())
                    .Size(72, 72),
                Ui.Column(Meter(0.75f, Mint), Meter(0.5f, Foe), Meter(0.02f, Sun)).Back(new(Night, 16)).Padding(14, 12).Gap(10).Flex()).Gap(16),
            Ui.Row(
                Ui.Text("2,480", Heading with { Color = Paper }).Back(Chip).Padding(18, 8),
                Ui.Image().Set(image => (image.Sprite, image.Color) = (Check, Card)).Back(new(Teal, 24)).Padding(10, 10).Size(48, 48),
                Ui.Layer(Ui.Text("1", Cap with { Color = Card }).Back(new(Berry, 16, Paper, 3)).Padding(11, 7).Place(Align.TopRight, 10, 10))
                    .Back(Panel)
                    .Size(72, 72),
                Ui.Slider(null, 0, 1).Set(slider => slider.Value = 0.6f).Flex()).Gap(16),
            Ui.Row(
                Ui.Input(null, "Name", RowLabel).Back(new(Card, 16, SandEdge, 3)).Flex(),
                Ui.Input(null, "", RowLabel).Back(new(Card, 16, Teal, 3)).Set(field => field.Text = "K7M2").Flex()).Gap(16).Size(0, 72),
            Ui.Row(Ring(0.7f, Teal, "7"), Ui.Column(Ui.Text("DAILY TASK", Cap with { Color = Teal }), Ui.Text("Defeat 10 enemies", RowLabel)).Gap(4).Flex())
                .Back(Toast).Padding(16, 16).Gap(16)
        ).Padding(20, 20).Gap(24));
        host.ExpectPicture("engine/parts");
    }

    [Fact]
    public void Effects()
    {
        using var host = new TestHost();
        // The first row tests masks and fading. The clipped shape cuts a square at its rounded
        // corner; the hole of 90 in a square of 130 leaves a rim of 20 on every side; the two
        // squares of 90 in a box of 130 overlap by 50, where the group's alpha of 0.5 shows its
        // effect on stacked shapes. The three names differ in length to pass through the stages of
        // Named, and the long centred text has to end after its second line.
        Stage.Page(() => Ui.Column(
            Ui.Row(
                Ui.Shape(new(Sky, 40)).Clip().Size(130, 130).Holding(Ui.Shape(new(Coral)).Size(100, 100).Place(Align.BottomRight)),
                Ui.Shape(new(Color.Clear, 40)).Set(hole => hole.Mask = MaskMode.Outside).Size(90, 90)
                    .Holding(Ui.Shape(new(Night.WithAlpha(0.8f))).Size(130, 130).Place(Align.Center)),
                Ui.Layer(Ui.Shape(new(Sun, 20)).Size(90, 90).Place(Align.TopLeft), Ui.Shape(new(Teal, 20)).Size(90, 90).Place(Align.BottomRight))
                    .Size(130, 130).With<Element, CanvasGroup>(group => group.Alpha = 0.5f)).Gap(36),
            Ui.Row(
                Ui.Shape(new(Color.White, new(40, 0, 40, 0), Gradient: new(Mint, Teal))).Size(90, 90),
                Ui.Shape(Main).Size(70, 70).Set(shape => shape.Transform.Rotation = 20),
                Ui.Text("38", Hero with { Color = Sun }).With<Element<Label>, Outline>(line => (line.Color, line.Width) = (Night, 5)),
                Pictured(ImageType.Filled).Set(image => (image.Fill, image.FillAmount) = (FillMethod.Clockwise, 0.7f)),
                Pictured(ImageType.Tiled), Pictured(ImageType.Sliced)).Gap(9).Size(0, 100),
            Ui.Layer(Road(12, Card, 0), Road(4, InkSoft, 14), Road(12, Coral, 0).Set(road => road.Fill = 0.4f)).Size(0, 110),
            Named("Wren"), Named("Bartholomew of Mill Lane"), Named("Bartholomew the Lamplighter of the Old Weir"),
            Ui.Text(
                "In the middle: a long story that needs three lines but is given only two of them, so that its end is left to the reader, who will not mind.",
                Body with { Align = Align.Center }).Set(label => label.MaxLines = 2),
            Ui.Text("Up <sprite=1> and <color=#A93A1C>done <sprite=0></color> in a line", Body)
                .Set(label => label.Sprites = new() { Sprites = [Check, Chevron] })
        ).Padding(20, 20).Gap(20));
        host.Step();
        host.ExpectPicture("engine/effects");
    }

    /// <summary>
    /// Sets the note in the Small style, so that it stays readable beside any sample.
    /// </summary>
    private static Element Sample(string text, TextStyle style, string note) => Ui.Row(Ui.Text(text, style), Ui.Text(note, Small)).Gap(10);

    /// <summary>
    /// Returns a flexible button, so buttons in one row share its width. Without an ink the text
    /// takes the colour Ink.
    /// </summary>
    private static Element Press(string text, ShapeStyle style, Color? ink = null) =>
        Ui.Button(null, Ui.Text(text, ButtonText with { Color = ink ?? Ink })).Back(style).Flex();

    /// <summary>
    /// Fills a share from 0 to 1 of an image that has no sprite, starting as the fill method says.
    /// Meter uses it from the left and Ring clockwise, so a change here alters both.
    /// </summary>
    private static Element Bar(FillMethod from, float share, Color color) =>
        Ui.Image().Set(image => (image.Type, image.Fill, image.FillAmount, image.Color) = (ImageType.Filled, from, share, color));

    /// <summary>
    /// The track's corner value of 10 is half the height of 20, which rounds its ends fully. The
    /// width of 0 is left to the column around it.
    /// </summary>
    private static Element Meter(float share, Color color) => Ui.Layer(Bar(FillMethod.Left, share, color).Fill()).Back(new(PineUp, 10)).Size(0, 20);

    /// <summary>
    /// Returns the typed element so that a caller can go on setting image properties, as the filled
    /// sample does with its method and amount.
    /// </summary>
    private static Element<Image> Pictured(ImageType type) => Ui.Image().Set(image => (image.Sprite, image.Type) = (Tile, type)).Size(70, 70);

    /// <summary>
    /// Lines made here run through the same points, so the page can stack them: a broad one, a
    /// dotted one above it, and a coral one filled to 0.4 on top.
    /// </summary>
    private static Element<PolyLine> Road(float width, Color color, float dots) => Ui.New<PolyLine>("Road").Set(road =>
    {
        // X runs from -236 to 59 * 8 - 236 = 236, centred on 0. The sine reaches 59 * 0.15 = 8.85
        // radians, about 1.4 waves, and swings 40 up and down; with a line width of 12 that stays
        // within the 110 given to the layer.
        road.Points = [.. Enumerable.Range(0, 60).Select(i => new System.Numerics.Vector2(i * 8 - 236, MathF.Sin(i * 0.15f) * 40))];
        (road.Width, road.Color, road.DotGap) = (width, color, dots);
    });

    /// <summary>A name beside a button: it shrinks a little, then it is cut.</summary>
    private static Element Named(string name) => Ui.Row(
        Ui.Text(name, Heading).Set(label => (label.AutoSize, label.MaxLines) = (new(21, 26), 1)).Flex(),
        Ui.Button(null, Ui.Text("Invite", ButtonText)).Back(Main).Size(130, 48)).Gap(12);

    /// <summary>
    /// The order matters, as later children lie above earlier ones: a full sand track, the coloured
    /// share over it, then the text. A share of 0.4 covers 144 degrees.
    /// </summary>
    private static Element Ring(float share, Color color, string text) =>
        Ui.Layer(Bar(FillMethod.Clockwise, 1, Sand).Fill(), Bar(FillMethod.Clockwise, share, color).Fill(), Ui.Text(text, Heading).Place(Align.Center))
            .Size(72, 72);

    /// <summary>Draws its button in the pressed state.</summary>
    private sealed class Sunk : Component
    {
        /// <summary>
        /// Awake looks for the Shape on its own object, so this component must be added after the
        /// button has one. The value 4 is also what PointerTests expects of a button held down.
        /// </summary>
        protected override void Awake() => GetComponent<Shape>()!.Sink = 4;
    }
}

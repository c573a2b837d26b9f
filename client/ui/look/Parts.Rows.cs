namespace Trailvex.Client.UI;

/// <summary>List rows and their contents.</summary>
public static partial class Parts
{
    public static Element<Label> Heading(string text) => Ui.Text(text, Look.Heading);

    /// <summary>A card with an optional picture at the left, a stretching middle, and an optional value or button at the right.</summary>
    /// <param name="look">A card style of <see cref="Look"/>; <see cref="Look.Card"/> when null.</param>
    public static Element Row(Element? start, Element middle, Element? end = null, ShapeStyle? look = null)
    {
        Element?[] parts = [start, middle.Flex(), end];
        return Ui.Row([.. parts.OfType<Element>()]).AlignTo(Align.Left).Back(look ?? Look.Card).Padding(16, 12).Gap(16).Size(0, 96);
    }

    /// <summary>Adds the yellow outline that marks a card with a reward to claim. It starts disabled.</summary>
    public static E ClaimOutline<E>(this E card, out Outline outline) where E : Element
    {
        card.With(out outline);
        (outline.Color, outline.Enabled) = (Palette.Sun, false);
        return card;
    }

    /// <summary>A check mark for the corner of a picture.</summary>
    public static Element CheckDisc() =>
        Ui.Layer(Icon("check", Palette.Card, 26).Place(Align.Center)).Back(new(Palette.Teal, 22, Palette.Card, 3)).Size(44, 44);

    /// <summary>A name with a second line below it.</summary>
    public static Element Texts(Element name, Element note) => Ui.Column(name, note).Gap(2);

    /// <summary>A single-line label that shrinks to 80 % before it is truncated.</summary>
    public static Element<Label> Name(string text, TextStyle? style = null)
    {
        var full = style ?? Look.Label;
        return Ui.Text(text, full).Set(label => (label.AutoSize, label.MaxLines) = (new(full.Size * 0.8f, full.Size), 1));
    }

    /// <summary>A picture on a tinted, rounded square.</summary>
    /// <param name="picture">A path under art/, such as "runners/wren".</param>
    public static Element<Image> Tile(string picture, Color? tint = null, float size = 72) =>
        Ui.Image($"art/{picture}").Back(new(tint ?? Palette.Sand, 16)).Clip().Size(size, size);

    /// <summary>A round, framed picture. <paramref name="picture"/> starts inactive.</summary>
    public static Element RoundPicture(Color ground, out Image picture, float ring = 8)
    {
        const float Round = 1000; // a corner radius large enough to make any square a circle
        var drawing = Ui.Layer(Ui.Shape(new(Color.Clear, Round, Palette.Paper, ring)).Fill()).Back(new(ground)).To<Image>().Fill().Inactive().As(out picture);
        return Ui.Layer(drawing).Back(new(Color.Clear, Round)).Clip();
    }

    /// <summary>A line between the rows of one card.</summary>
    public static Element Divider() => Ui.Shape(new(Palette.Sand)).Size(0, 2);

    /// <summary>A grey block shown in place of a row that is loading.</summary>
    public static Element Placeholder(float height = 96) => Ui.Shape(Look.Well).Size(0, height);

    /// <summary>The empty state of a list: a picture, a sentence and an optional button.</summary>
    /// <param name="picture">A path under art/.</param>
    /// <param name="button">A call to action, such as "Add a friend".</param>
    public static Element Empty(string picture, string sentence, Element? button = null)
    {
        Element?[] parts = [Ui.Image($"art/{picture}").Size(160, 160), Ui.Text(sentence, Look.Body.On(Palette.InkSoft).At(Align.Center)).Size(420, 0), button];
        return Ui.Column([.. parts.OfType<Element>()]).AlignTo(Align.Top).Gap(16).Padding(20, 32);
    }
}

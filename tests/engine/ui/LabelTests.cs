/*
 * Checks how text with tags is read, measured, broken into lines and searched for a caret
 * position. Most tests make a label through Show and read its measurements; two go below the
 * label, to Markup.Read for the spans and to TextLayout for the lines. The host field has to exist
 * before a label is made, and it is new for each test.
 */
using System.Numerics;
using static Trailvex.Engine.Tests.SampleLook;

namespace Trailvex.Engine.Tests;

public sealed class LabelTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// A tag that is read vanishes even if its name or value is unknown, or if it closes something
    /// that was never opened. A "&lt;" that starts no complete tag, as in "&lt;3" or an unclosed
    /// "&lt;b", stays as text. All three kinds of line break end up as a single "\n".
    /// </summary>
    [Theory]
    [InlineData("a <b>bold</b> word", "a bold word")]
    [InlineData("one<br>two\r\nthree\nfour", "one\ntwo\nthree\nfour")]
    [InlineData("<b><i>cross</b>wise</i>", "crosswise")]
    [InlineData("<nonsense=3>gone</nonsense>", "gone")]
    [InlineData("1 < 2 and 3 > 2, <3", "1 < 2 and 3 > 2, <3")]
    [InlineData("<color=nocolour>x</color></size>", "x")]
    [InlineData("<sprite=7>x<sprite name=none>", "x")]
    [InlineData("<b", "<b")]
    [InlineData("", "")]
    public void Tags_are_not_shown(string text, string visible) => Assert.Equal(visible, Show(text).VisibleText);

    [Fact]
    public void Tags_change_only_what_they_enclose()
    {
        Label.DefineStyle("Loud", "<b><color=#FF0000>", "</color></b>");
        // Body has size 18, so +2 gives 20, while 50% gives 9: it counts from the style's 18 and
        // not from the surrounding 20. Closing the inner size returns to 20. The last tag is never
        // closed and so holds to the end of the text.
        var spans = Markup.Read("<size=+2>a<size=50%>b</size>c</size><style=Loud>d</style><alpha=#80>e</alpha><i>f", Body, null, plain: false);
        Assert.Equal("a20 b9 c20 d18 e18 f18", string.Join(' ', spans.Select(span => $"{span.Text}{span.Size}")));
        Assert.Equal("d", Assert.Single(spans, span => span.Color == new Color(1, 0, 0)).Text);
        Assert.Equal("d", Assert.Single(spans, span => span.Font == ShippedFonts.Get(FontWeight.Bold)).Text);
        Assert.Equal("e", Assert.Single(spans, span => span.Alpha < 1).Text);
        Assert.Equal("f", Assert.Single(spans, span => span.Slanted).Text);
    }

    /// <summary>
    /// The escaped name sits between real tags, so the cases also show that escaping does not
    /// disturb the markup around it.
    /// </summary>
    [Theory]
    [InlineData("<b>Wren</b>")]
    [InlineData("<sprite=0> <br> </b>")]
    [InlineData("I <3 running")]
    public void A_players_own_words_show_as_they_stand(string name) => Assert.Equal($"{name}!", Show($"<i>{Label.Escape(name)}</i>!").VisibleText);

    [Fact]
    public void Pictures_stand_in_the_line()
    {
        var sheet = new SpriteSheet { Sprites = [Check, Chevron] };
        var plain = Show("up ");
        var label = Show("up <sprite=1>");
        // The sheet arrives after the text, so the width read below must already include the
        // picture. Index 1 picks the second sprite.
        label.Sprites = sheet;
        Assert.InRange(label.PreferredWidth - plain.PreferredWidth, 20, 35);
        Assert.Equal(plain.PreferredHeight, label.PreferredHeight);
    }

    /// <summary>A long name shrinks by up to a fifth, then ends in an ellipsis.</summary>
    [Theory]
    [InlineData("Wren", 21, false)]
    [InlineData("Bartholomew", 17.5, false)]
    [InlineData("Bartholomew the Lamplighter", 16.5, true)]
    [InlineData("Bo Lamplighterson", 16.5, true)]
    public void A_long_name_shrinks_and_is_cut(string name, double size, bool isCut)
    {
        var label = Show(name);
        (label.AutoSize, label.MaxLines, label.Style) = (new(16.5f, 21), 1, RowLabel);
        var layout = label.Arrange(new(110, 30));
        Assert.Single(layout.Lines);
        Assert.Equal(isCut, layout.IsCramped);
        Assert.InRange(layout.Width, isCut ? 90 : 0, 110);
        // A line is as high as its font size times the style's LineHeight, so dividing gives back
        // the size that AutoSize chose, here between 16.5 and 21.
        Assert.Equal(size, layout.Lines[0].Height / RowLabel.LineHeight, 0.6);
    }

    /// <summary>
    /// A limit of 0 means any number of lines. The empty line between two breaks counts as a line,
    /// hence 3 in the last case.
    /// </summary>
    [Theory]
    [InlineData("one two three", 60, 0, 3)]
    [InlineData("Donaudampfschiff", 60, 0, 3)] // a word longer than a line is broken mid-word
    [InlineData("one two three", 60, 2, 2)]
    [InlineData("one\n\ntwo", 500, 0, 3)]
    public void Lines_break_between_words(string text, float width, int most, int lines)
    {
        var layout = new TextLayout(Markup.Read(text, Body, null, plain: false), Body, new(width, float.PositiveInfinity, most));
        Assert.Equal(lines, layout.Lines.Count);
        Assert.All(layout.Lines, line => Assert.InRange(line.Width, 0, width));
    }

    [Fact]
    public void Tabular_figures_have_equal_widths()
    {
        var style = Body with { TabularFigures = true };
        Assert.Equal(Show("111", style).PreferredWidth, Show("808", style).PreferredWidth);
        // Guards the check above: if the font's ordinary figures were equally wide, it would pass
        // without proving anything.
        Assert.NotEqual(Show("111", Body).PreferredWidth, Show("808", Body).PreferredWidth);
    }

    [Fact]
    public void The_caret_goes_where_the_finger_points()
    {
        var label = Show("<b>wrap me here");
        // As plain text the "<b>" is three ordinary characters, so each index in Text has a caret
        // place of its own. The width of 80 forces a wrap, which the last check sees as a lower Y.
        label.IsPlain = true;
        label.Transform.SizeDelta = new(80, 60);
        for (var i = 0; i <= label.Text.Length; i++)
        {
            var caret = label.CaretBefore(i);
            Assert.Equal(i, label.IndexAt(caret.Center + new Vector2(0.1f, 0)));
        }
        Assert.True(label.CaretBefore(label.Text.Length).Y < label.CaretBefore(0).Y);
    }

    /// <summary>
    /// Each missing character is named once, in order of first appearance. The shirt is a surrogate
    /// pair in a C# string and must come back whole; the line break is not reported.
    /// </summary>
    [Fact]
    public void Characters_without_a_glyph_are_named() => Assert.Equal("漢🎽", Label.MissingCharacters("Zoë läuft 漢 漢 🎽 5′\n"));

    private static Label Show(string text, TextStyle? style = null)
    {
        var label = new SceneObject("Text").AddComponent<Label>();
        (label.Style, label.Text) = (style ?? Body, text);
        return label;
    }
}

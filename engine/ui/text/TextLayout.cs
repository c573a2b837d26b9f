/*
 * Turns formatted spans into glyphs grouped in lines, all measured once when the object is built.
 * The constructor runs Shape for each span, then Break, then Cut, and the order matters: Break
 * needs the complete glyph list, Cut needs the lines, and the total size is summed from what Cut
 * leaves. A line holds no glyphs but a range of indices into the shared glyph list, and each glyph
 * refers to its span by index, so removing glyphs anywhere but at the tail would shift the lines
 * behind them.
 */
namespace Trailvex.Engine;

/// <summary>Text broken into lines, ready to be drawn from the top left corner of its room.</summary>
internal sealed partial class TextLayout
{
    /// <summary>The space on each side of an inline sprite, as a share of the font size.</summary>
    private const float SpriteMargin = 0.14f;

    private readonly List<PlacedGlyph> glyphs;
    private readonly List<TextLine> lines = new(1);
    private readonly IReadOnlyList<TextSpan> spans;
    private readonly TextStyle style;
    private readonly float scale;

    /// <param name="scale">Multiplies all font sizes.</param>
    public TextLayout(IReadOnlyList<TextSpan> spans, TextStyle style, TextLimits limits, float scale = 1)
    {
        (this.spans, this.style, this.scale) = (spans, style, scale);
        var length = 0;
        foreach (var span in spans)
            length += span.Text.Length;
        glyphs = new(length);
        for (var i = 0; i < spans.Count; i++)
            Shape(i);
        Break(limits.Width);
        Cut(limits);
        foreach (var line in lines)
        {
            Width = Math.Max(Width, line.Width);
            Height += line.Height;
        }
    }

    public float Width { get; }
    public float Height { get; }
    public IReadOnlyList<TextLine> Lines => lines;

    /// <summary>Whether a word had to be broken or text was truncated.</summary>
    public bool IsCramped { get; private set; }

    /// <summary>Whether no line was wrapped, so that more width would change nothing.</summary>
    public bool IsUnbroken { get; private set; } = true;

    /// <summary>The width of the widest word; any narrower box has to break it.</summary>
    public float WidestWord
    {
        get
        {
            // Spaces and line ends close a word without counting, while a LineBreak.After glyph
            // such as a hyphen still belongs to the word it closes. After Cut only the remaining
            // glyphs are measured, ellipsis included.
            float widest = 0, word = 0;
            foreach (var glyph in glyphs)
            {
                if (glyph.Break is LineBreak.None or LineBreak.After)
                    widest = Math.Max(widest, word += glyph.Advance);
                if (glyph.Break != LineBreak.None)
                    word = 0;
            }
            return widest;
        }
    }

    private void Shape(int index)
    {
        var span = spans[index];
        var size = span.Size * scale;
        if (span.Sprite is { } sprite)
        {
            // The width follows the sprite's proportions, and a sprite height below 1 counts as 1
            // to avoid dividing by zero. At size 20, with ascent plus descent of 1.2, a square
            // sprite is 22.8 wide; margins of 2.8 on each side make the advance 28.4.
            var height = size * (span.Font.Ascent + span.Font.Descent) * 0.95f;
            var width = height * sprite.Size.X / Math.Max(1, sprite.Size.Y);
            glyphs.Add(new(0, 0, index, width + 2 * SpriteMargin * size, 0, 0, LineBreak.After));
            return;
        }
        var spacing = span.Spacing * size;
        var text = span.Text;
        var start = 0;
        // The bound includes text.Length because a final newline leaves start there: "a\n" gives a
        // glyph and a Line glyph, and Break then adds an empty second line. Empty text adds no
        // glyph.
        while (start <= text.Length)
        {
            var end = text.IndexOf('\n', start);
            if (end < 0)
                end = text.Length;
            if (end > start)
            {
                var line = start == 0 && end == text.Length ? text : text[start..end];
                // Clusters count from the start of this piece, so start is added to get an index
                // into the whole span text.
                foreach (var glyph in TextShaper.Shape(span.Font, line, span.Tabular).Glyphs)
                    glyphs.Add(new(glyph.Id, start + glyph.Cluster, index, glyph.Advance * size + spacing, glyph.X * size, glyph.Y * size,
                        BreakAt(line, glyph.Cluster)));
            }
            if (end == text.Length)
                return;
            glyphs.Add(new(0, end, index, 0, 0, 0, LineBreak.Line));
            start = end + 1;
        }
    }

    /// <summary>
    /// A hyphen or dash allows a break only inside a word: "well-known" may wrap after it, but
    /// "-5", "3-4" and " - " may not. Only the same piece is examined, so a hyphen at its very
    /// start or end doesn't qualify.
    /// </summary>
    private static LineBreak BreakAt(string text, int cluster) => text[cluster] switch
    {
        ' ' or '\t' or '\u200B' => LineBreak.Space,
        '-' or '\u2013' or '\u2014' when cluster + 1 < text.Length && char.IsLetter(text[cluster + 1]) && cluster > 0 && text[cluster - 1] != ' ' =>
            LineBreak.After,
        >= '\u2E80' and <= '\u9FFF' or >= '\uAC00' and <= '\uD7A3' => LineBreak.After,
        _ => LineBreak.None,
    };

    /// <summary>
    /// Fills lines greedily. width counts every glyph, ink only up to the last one that isn't a
    /// space, so trailing spaces neither cause a wrap nor widen the line. With room 50 and glyphs
    /// 10 wide, "abc defg" overflows at "e" and wraps after the space, giving a first line of width
    /// 30.
    /// </summary>
    private void Break(float room)
    {
        var start = 0;
        float width = 0, ink = 0;
        var (breakAfter, inkAtBreak) = (-1, 0f);
        for (var i = 0; i < glyphs.Count; i++)
        {
            var glyph = glyphs[i];
            if (glyph.Break == LineBreak.Line)
            {
                AddLine(start, i, ink);
                (start, width, ink, breakAfter) = (i + 1, 0, 0, -1);
                continue;
            }
            width += glyph.Advance;
            if (glyph.Break != LineBreak.Space)
            {
                // The small tolerance absorbs rounding. Requiring i > start leaves at least one
                // glyph on each wrapped line; without it, a glyph wider than the room would never
                // be passed.
                if (width > room + 0.01f && i > start)
                {
                    IsUnbroken = false;
                    // Wrap at the last break opportunity; a word longer than the line is broken mid-word.
                    if (breakAfter < 0)
                    {
                        (breakAfter, inkAtBreak) = (i - 1, ink);
                        IsCramped = true;
                    }
                    AddLine(start, breakAfter + 1, inkAtBreak);
                    // Goes back to the break, so that the glyphs after it are measured again as
                    // part of the next line.
                    i = breakAfter;
                    (start, width, ink, breakAfter) = (i + 1, 0, 0, -1);
                    continue;
                }
                ink = width;
            }
            if (glyph.Break != LineBreak.None)
                (breakAfter, inkAtBreak) = (i, ink);
        }
        // Runs even without glyphs, so there is at least one line, which Cut relies on.
        AddLine(start, glyphs.Count, ink);
    }

    private void AddLine(int start, int end, float width)
    {
        // These are unscaled, as span sizes are; scale is applied once, when the line is added.
        // The first span on the line that has an alignment decides it.
        float size = 0, ascent = 0, descent = 0;
        Align? align = null;
        var last = -1;
        for (var i = start; i < end; i++)
        {
            if (glyphs[i].Span == last)
                continue;
            last = glyphs[i].Span;
            var span = spans[last];
            size = Math.Max(size, span.Size);
            ascent = Math.Max(ascent, span.Font.Ascent * span.Size);
            descent = Math.Max(descent, span.Font.Descent * span.Size);
            align ??= span.Align;
        }
        if (last < 0)
        {
            // An empty line is as high as the text around it.
            var span = start < glyphs.Count ? spans[glyphs[start].Span] : spans.Count > 0 ? spans[^1] : null;
            var font = span?.Font ?? style.Font ?? ShippedFonts.Get(style.Weight);
            size = span?.Size ?? style.Size;
            (ascent, descent) = (font.Ascent * size, font.Descent * size);
        }
        // The text is centred in the line height. Size 20 at 1.25 gives 25; with an ascent of 18
        // and a descent of 6, the base line lies at 0.5 + 18 = 18.5.
        var height = size * style.LineHeight;
        lines.Add(new(start, end, width, height * scale, ((height - ascent - descent) / 2 + ascent) * scale, align ?? style.Align));
    }

    /// <summary>Drops the lines that don't fit and adds an ellipsis.</summary>
    private void Cut(TextLimits limits)
    {
        var fitting = limits.Lines > 0 ? Math.Min(limits.Lines, lines.Count) : lines.Count;
        var height = 0f;
        for (var i = 0; i < fitting; i++)
        {
            height += lines[i].Height;
            // A line may overflow slightly: its glyphs are shorter than the line height.
            if (i > 0 && height > limits.Height + lines[i].Height * 0.2f)
                fitting = i;
        }
        if (fitting == lines.Count)
            return;
        IsCramped = true;
        lines.RemoveRange(fitting, lines.Count - fitting);
        var last = lines[^1];
        // An empty last line falls back to the newline glyph at its start, which exists because
        // another line followed.
        var span = spans[glyphs[Math.Max(last.Start, last.End - 1)].Span];
        var dots = TextShaper.Shape(span.Font, "\u2026", span.Tabular).Glyphs[0];
        var advance = dots.Advance * span.Size * scale;
        var (end, width) = (last.End, 0f);
        // A single line is cut inside a word: a name with a long second word would otherwise lose all of it.
        while (limits.Lines == 1 && end < glyphs.Count && glyphs[end].Break != LineBreak.Line)
            end++;
        for (var i = last.Start; i < end; i++)
            width += glyphs[i].Advance;
        // Makes room for the ellipsis and drops spaces before it. With room 50 and all glyphs 10
        // wide, a single line of "ab cdefg" becomes "ab c…"; if nothing fits, the ellipsis stands
        // alone.
        while (end > last.Start && (width + advance > limits.Width || glyphs[end - 1].Break == LineBreak.Space))
            width -= glyphs[--end].Advance;
        // Read before the removal, which takes this glyph too when the line has been emptied.
        var from = glyphs[Math.Max(last.Start, end - 1)];
        glyphs.RemoveRange(end, glyphs.Count - end);
        glyphs.Add(new(dots.Id, from.Index, from.Span, advance, 0, 0, LineBreak.None));
        lines[^1] = last with { End = end + 1, Width = width + advance };
    }
}

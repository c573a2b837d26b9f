/*
 * Turns a label's source text into spans, each a run of characters or a single sprite with its
 * look. The static Read makes a fresh parser for each call; the private Read walks the source,
 * gathers characters in a buffer and hands tags to Apply. Tags change counters and stacks, and
 * Span reads these when EndSpan flushes the buffer, so pending text must be flushed before the
 * state changes. A style tag feeds its definition back through the private Read, on the same
 * state. The set of reported problems is shared by all parsers.
 */
using System.Globalization;
using System.Text;

namespace Trailvex.Engine;

/// <summary>Parses tagged text into spans. Tags may overlap; unknown tags and missing sprites are omitted and reported once.</summary>
internal sealed class Markup
{
    /// <summary>A zero-width character after a '&lt;' that keeps it from starting a tag.</summary>
    public const char Shield = '\u2060';

    /// <summary>
    /// Ends the recursion of a style whose opening names itself: openings are followed at depths 0
    /// to 7.
    /// </summary>
    private const int DeepestStyle = 8;
    /// <summary>
    /// Keeps the set of reported problems from growing without end; once it is full, new problems
    /// are dropped silently.
    /// </summary>
    private const int MostReports = 500;

    private static readonly HashSet<string> reported = [];

    private readonly TextStyle style;
    private readonly SpriteSheet? sprites;
    private readonly StringBuilder text = new();
    private readonly List<TextSpan> spans = [];
    /// <summary>
    /// Each kind of tag has its own stack, so different kinds may close in any order. The top value
    /// counts; an empty stack leaves the label's own style in force.
    /// </summary>
    private readonly Stack<Color> colors = new();
    private readonly Stack<float> sizes = new();
    private readonly Stack<float> alphas = new();
    private readonly Stack<Align> aligns = new();
    private readonly Stack<Font> fonts = new();
    private readonly Stack<string> styles = new();
    private int bold, slanted, underlined, struck;

    private Markup(TextStyle style, SpriteSheet? sprites)
    {
        this.style = style;
        this.sprites = sprites;
    }

    public static List<TextSpan> Read(string source, TextStyle style, SpriteSheet? sprites, bool plain)
    {
        var markup = new Markup(style, sprites);
        // Plain text becomes one span with its characters unchanged, so a glyph's index in the
        // span is also its index in the source, which caret placement relies on.
        if (plain)
            markup.text.Append(source);
        else
            markup.Read(source, 0);
        markup.EndSpan();
        return markup.spans;
    }

    public static string Escape(string text) => text.Replace("<", $"<{Shield}");

    private void Read(string source, int depth)
    {
        for (var i = 0; i < source.Length; i++)
        {
            var c = source[i];
            if (c == '<' && i + 1 < source.Length && source[i + 1] == Shield)
            {
                text.Append('<');
                i++;
            }
            else if (c == '<' && TagEnd(source, i) is var end and > 0)
            {
                Apply(source[(i + 1)..end], depth);
                // Lands on the closing bracket, which the loop then steps over.
                i = end;
            }
            else if (c == '\r')
            {
                // A lone carriage return and a pair with a line feed both give one line end.
                text.Append('\n');
                if (i + 1 < source.Length && source[i + 1] == '\n')
                    i++;
            }
            else
            {
                text.Append(c);
            }
        }
    }

    /// <summary>A tag starts with a letter, '/' or '#', and ends before the next '&lt;' or line; all else is text.</summary>
    private static int TagEnd(string source, int start)
    {
        if (start + 1 >= source.Length || !(char.IsAsciiLetter(source[start + 1]) || source[start + 1] is '/' or '#'))
            return -1;
        // The search starts after the bracket. For a tag b at 0 it finds '>' at offset 1, so the
        // result is 2 and the caller cuts out characters 1 to 2, exclusive.
        var end = source.AsSpan(start + 1).IndexOfAny('>', '<', '\n');
        return end >= 0 && source[start + 1 + end] == '>' ? start + 1 + end : -1;
    }

    private void Apply(string tag, int depth)
    {
        var closing = tag[0] == '/';
        var body = closing ? tag[1..] : tag;
        // A bare colour such as #ff0000 is read as color=#ff0000, so both forms share one case
        // below.
        if (body.StartsWith('#'))
            body = "color=" + body;
        var cut = body.AsSpan().IndexOfAny('=', ' ');
        var name = (cut < 0 ? body : body[..cut]).TrimEnd('/').ToLowerInvariant();
        var value = cut < 0 ? "" : body[(cut + 1)..].Trim().Trim('"', '\'');
        switch (name)
        {
            case "br":
                // A line end changes no look, so the current span simply continues.
                text.Append('\n');
                return;
            case "sprite":
                AddSprite(value);
                return;
            case "style":
                ApplyStyle(value, closing, depth);
                return;
        }

        EndSpan();
        var known = name switch
        {
            "b" => Count(ref bold, closing),
            "i" => Count(ref slanted, closing),
            "u" => Count(ref underlined, closing),
            "s" => Count(ref struck, closing),
            "color" => closing ? Pop(colors) : Color.TryParse(value, out var color) && Push(colors, color),
            "size" => closing ? Pop(sizes) : TryReadSize(value, out var size) && Push(sizes, size),
            "alpha" => closing ? Pop(alphas) : TryReadAlpha(value, out var alpha) && Push(alphas, alpha),
            "align" => closing ? Pop(aligns) : Enum.TryParse<Align>(value, ignoreCase: true, out var align) && Push(aligns, align),
            "font" => closing ? Pop(fonts) : ShippedFonts.Find(value) is { } font && Push(fonts, font),
            _ => false,
        };
        // False stands for an unknown name and also for a value that can't be read, so both are
        // reported alike.
        if (!known)
            Report($"Unknown mark-up <{tag}>.");
    }

    private void ApplyStyle(string name, bool closing, int depth)
    {
        if (closing)
        {
            // Closes the style opened last, whatever name the tag carries. This needs no depth
            // check: each closing takes a name off the stack, and beyond the limit no opening adds
            // one.
            if (styles.TryPop(out var open) && TextStyles.TryFind(open, out var ending))
                Read(ending.Closing, depth + 1);
        }
        else if (depth < DeepestStyle && TextStyles.TryFind(name, out var definition))
        {
            styles.Push(name);
            Read(definition.Opening, depth + 1);
        }
        else
        {
            Report($"There is no text style '{name}'.");
        }
    }

    private void AddSprite(string value)
    {
        EndSpan();
        var name = value.StartsWith("name=", StringComparison.OrdinalIgnoreCase) ? value[5..].Trim('"', '\'', ' ') : value;
        // A number is tried as a position first, so a sprite whose name is a number can't be
        // reached by name. A position out of range gives null, as does a missing sheet.
        var sprite = int.TryParse(name, CultureInfo.InvariantCulture, out var index)
            ? sprites?.Sprites.ElementAtOrDefault(index)
            : sprites?.Find(name);
        if (sprite == null)
            Report($"There is no picture '{name}' in {(sprites == null ? "a label without sprite sheet" : sprites.Name)}.");
        else
            spans.Add(Span("\uFFFC") with { Sprite = sprite });
    }

    private void EndSpan()
    {
        // Adjacent tags therefore leave no empty spans behind.
        if (text.Length == 0)
            return;
        spans.Add(Span(text.ToString()));
        text.Clear();
    }

    private TextSpan Span(string content)
    {
        // A font tag wins over bold. Bold replaces even the style's own font, but only if the
        // style's weight is below bold.
        var font = fonts.TryPeek(out var named) ? named
            : bold > 0 && style.Weight < FontWeight.Bold ? ShippedFonts.Get(FontWeight.Bold)
            : style.Font ?? ShippedFonts.Get(style.Weight);
        // Colour, alpha and alignment stay null without a tag. The label's colour is then filled
        // in at drawing, so changing it needs no new parse.
        return new(content, font, sizes.TryPeek(out var size) ? size : style.Size,
            colors.TryPeek(out var color) ? color : null, alphas.TryPeek(out var alpha) ? alpha : null, style.Slanted || slanted > 0,
            underlined > 0, struck > 0, style.Spacing, style.TabularFigures, aligns.TryPeek(out var align) ? align : null);
    }

    /// <summary><c>22</c>, <c>+2</c> more than the label's own size, or <c>50%</c> of it.</summary>
    private bool TryReadSize(string value, out float size)
    {
        var share = value.EndsWith('%');
        if (!float.TryParse(share ? value[..^1] : value, CultureInfo.InvariantCulture, out size) || !float.IsFinite(size))
            return false;
        // With a label size of 20, 50% gives 10, +2 gives 22 and a bare 2 gives 2. In a percentage
        // the sign is only part of the number.
        if (share)
            size *= style.Size / 100;
        else if (value[0] is '+' or '-')
            size += style.Size;
        size = Math.Clamp(size, 0, 1000);
        return true;
    }

    private static bool TryReadAlpha(string value, out float alpha)
    {
        // Hexadecimal, with or without '#': 80 is 128, an alpha of about 0.5, while 100 is 256 and
        // refused.
        var valid = int.TryParse(value.TrimStart('#'), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits);
        alpha = bits / 255f;
        return valid && bits is >= 0 and <= 255;
    }

    private static bool Count(ref int depth, bool closing)
    {
        // Stopping at 0 keeps a stray closing tag from cancelling the next opening one.
        depth = Math.Max(0, depth + (closing ? -1 : 1));
        return true;
    }

    private static bool Push<T>(Stack<T> stack, T value)
    {
        stack.Push(value);
        return true;
    }

    private static bool Pop<T>(Stack<T> stack)
    {
        // A closing tag with nothing open is ignored without a report.
        stack.TryPop(out _);
        return true;
    }

    private static void Report(string problem)
    {
        lock (reported)
            if (reported.Count >= MostReports || !reported.Add(problem))
                return;
        // Written after the lock is released, so a slow log doesn't hold up other parsers.
        EngineLog.Write(LogKind.Warning, problem);
    }
}

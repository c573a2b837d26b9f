using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Draws rich text with inline sprites. It wraps at its width, and text that overflows its height ends in an ellipsis.</summary>
public class Label : Graphic, ILayoutElement
{
    private static readonly TextStyle standard = new(18, Color.Black);

    private string text = "";
    private TextStyle style = standard;
    private Vector2 autoSize;
    private int maxLines;
    private bool isPlain;
    private SpriteSheet? sprites;
    private List<TextSpan>? spans;
    private int stylesVersion;
    private (TextLimits Limits, TextLayout Layout) measured, drawn;

    /// <summary>Never null: setting null stores "".</summary>
    public string Text { get => text; set => Rewrite(ref text, value ?? ""); }

    public TextStyle Style
    {
        get => style;
        set
        {
            ArgumentNullException.ThrowIfNull(value);
            // A change of colour alone needs no new text layout.
            if (value != style && value with { Color = style.Color } == style)
                Change(ref style, value);
            else
                Rewrite(ref style, value);
        }
    }

    /// <summary>The colour of the text; tags can change it for parts.</summary>
    public override Color Color { get => style.Color; set => Style = style with { Color = value }; }

    /// <summary>The minimum and maximum font size for fitting the text; (0, 0) disables auto-sizing.</summary>
    public Vector2 AutoSize { get => autoSize; set => Rewrite(ref autoSize, value); }

    /// <summary>0 is without limit.</summary>
    public int MaxLines { get => maxLines; set => Rewrite(ref maxLines, value); }

    /// <summary>The pictures that <c>&lt;sprite=…&gt;</c> shows.</summary>
    public SpriteSheet? Sprites { get => sprites; set => Rewrite(ref sprites, value); }

    /// <summary>Disables mark-up, for text that is being typed.</summary>
    internal bool IsPlain { get => isPlain; set => Rewrite(ref isPlain, value); }

    /// <summary>The text without tags and sprites.</summary>
    internal string VisibleText => string.Concat(Spans.Select(span => span.Sprite == null ? span.Text : ""));

    /// <summary>The width of the widest word; 0 for a text that can shrink or be truncated.</summary>
    public float MinWidth => IsAutoSized || maxLines > 0 || text.Length == 0 ? 0 : Measure(float.PositiveInfinity).WidestWord + 2 * Inset.X;

    public float PreferredWidth => (text.Length == 0 ? 0 : MathF.Ceiling(Measure(float.PositiveInfinity).Width * 4) / 4) + 2 * Inset.X;
    public float FlexibleWidth => -1;
    public float MinHeight => PreferredHeight;
    public float PreferredHeight => Measure(WrapWidth).Height + 2 * Inset.Y;

    /// <summary>A label is never stretched vertically, so its background hugs the text.</summary>
    public float FlexibleHeight => 0;

    /// <summary>Escapes mark-up, for text that a player wrote.</summary>
    public static string Escape(string text) => Markup.Escape(text);

    /// <summary>The characters that the shipped fonts lack, each once.</summary>
    public static string MissingCharacters(string text)
    {
        using var font = new SKFont(ShippedFonts.Get(FontWeight.Regular).Typeface);
        var missing = text.EnumerateRunes().Where(rune => !System.Text.Rune.IsControl(rune) && !font.ContainsGlyph(rune.Value));
        return string.Concat(missing.Distinct());
    }

    /// <summary>Makes <c>&lt;style=name&gt;</c> stand for other tags.</summary>
    public static void DefineStyle(string name, string opening, string closing) => TextStyles.Define(name, opening, closing);

    public void CalculateLayoutInputHorizontal() { }
    public void CalculateLayoutInputVertical() { }

    /// <summary>The caret's rectangle before a character of a plain text, in local space.</summary>
    internal Rect CaretBefore(int index)
    {
        var rect = Inside(Transform.Rect);
        var layout = Arrange(rect.Size);
        var caret = layout.CaretBefore(index, rect.Width);
        return new(rect.X + caret.X, rect.YMax - TopOf(layout, rect.Height) - caret.YMax, 0, caret.Height);
    }

    /// <summary>The caret index in a plain text for a point in local space.</summary>
    internal int IndexAt(Vector2 local)
    {
        var rect = Inside(Transform.Rect);
        var layout = Arrange(rect.Size);
        return layout.IndexAt(new(local.X - rect.X, rect.YMax - TopOf(layout, rect.Height) - local.Y), rect.Width, text.Length);
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        if (text.Length == 0)
            return;
        var layout = Arrange(rect.Size);
        layout.Draw(canvas, new(rect.X, rect.Y + TopOf(layout, rect.Height)), rect.Width, style.Color, Tint);
    }

    /// <summary>Thickens the letters by a line of this width; the text itself is drawn over it.</summary>
    internal void DrawOutline(SKCanvas canvas, Rect rect, float width, Color color)
    {
        if (text.Length == 0)
            return;
        var inner = Inside(rect);
        var layout = Arrange(inner.Size);
        layout.DrawOutline(canvas, new(inner.X, inner.Y + TopOf(layout, inner.Height)), inner.Width, width, color);
    }

    /// <summary>Letters may stick out of a tight box.</summary>
    protected internal override Rect DrawnArea(Rect rect)
    {
        if (text.Length == 0)
            return default;
        rect = Inside(rect);
        var layout = Arrange(rect.Size);
        var excess = Math.Max(0, Math.Max(layout.Width - rect.Width, layout.Height - rect.Height));
        return rect.Expand(excess + style.Size * 0.35f);
    }

    private List<TextSpan> Spans
    {
        get
        {
            if (spans != null && stylesVersion == TextStyles.Version)
                return spans;
            stylesVersion = TextStyles.Version;
            Forget();
            return spans = Markup.Read(text, style, sprites, isPlain);
        }
    }

    private bool IsAutoSized => autoSize.Y > 0;

    /// <summary>An auto-sized text is measured without wrapping.</summary>
    private float WrapWidth => IsAutoSized || Transform.Size.X <= 0 ? float.PositiveInfinity : Transform.Size.X - 2 * Inset.X;

    private float TopOf(TextLayout layout, float height) => (height - layout.Height) * (1 - style.Align.ToPivot().Y);

    private TextLayout Measure(float width)
    {
        var limits = new TextLimits(width, float.PositiveInfinity, maxLines);
        var content = Spans;
        if (measured.Layout != null && Serves(measured, limits))
            return measured.Layout;
        measured = (limits, new(content, style, limits, IsAutoSized ? autoSize.Y / style.Size : 1));
        return measured.Layout;
    }

    /// <summary>The text layout for a box of this size. A zero width gives a single line.</summary>
    internal TextLayout Arrange(Vector2 size)
    {
        var limits = new TextLimits(size.X > 0 ? size.X : float.PositiveInfinity, size.Y > 0 ? size.Y : float.PositiveInfinity, maxLines);
        var content = Spans;
        if (drawn.Layout != null && (drawn.Limits == limits || !IsAutoSized && Serves(drawn, limits)))
            return drawn.Layout;
        if (measured.Layout != null && !IsAutoSized && Serves(measured, limits))
            drawn = (limits, measured.Layout);
        else
            drawn = (limits, IsAutoSized ? Shrink(content, limits) : new(content, style, limits));
        return drawn.Layout;
    }

    /// <summary>Whether a cached layout is still valid for other limits.</summary>
    private static bool Serves((TextLimits Limits, TextLayout Layout) known, TextLimits limits) =>
        known.Limits.Lines == limits.Lines && !known.Layout.IsCramped && known.Layout.Height <= limits.Height + 0.01f
        && (known.Limits.Width == limits.Width || known.Layout.IsUnbroken && known.Layout.Width <= limits.Width + 0.01f);

    private TextLayout Shrink(List<TextSpan> content, TextLimits limits)
    {
        const float Step = 0.5f;
        var (smallest, largest) = (Math.Min(autoSize.X, autoSize.Y), autoSize.Y);
        var layout = new TextLayout(content, style, limits, largest / style.Size);
        var (low, high) = (0, (int)MathF.Ceiling((largest - smallest) / Step));
        if (!layout.IsCramped && layout.Height <= limits.Height + 0.01f)
            return layout;
        while (low < high)
        {
            var middle = (low + high) / 2;
            layout = new(content, style, limits, Math.Max(smallest, largest - Step * middle) / style.Size);
            if (layout.IsCramped || layout.Height > limits.Height + 0.01f)
                low = middle + 1;
            else
                high = middle;
        }
        return new(content, style, limits, Math.Max(smallest, largest - Step * low) / style.Size);
    }

    private void Rewrite<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        spans = null;
        Forget();
        SetDirty();
        LayoutPass.MarkDirty(Transform);
    }

    private void Forget()
    {
        measured.Layout?.Release();
        drawn.Layout?.Release();
        (measured, drawn) = (default, default);
    }
}

/*
 * Runs HarfBuzz over a text and keeps the result, measured in fractions of the font size, so that
 * one entry serves every size. Shape looks the text up by font, figure style and content, and
 * calls ShapeAnew only on a miss. Both the cache and the shaping are under one lock.
 */
using HarfBuzz = HarfBuzzSharp;

namespace Trailvex.Engine;

/// <summary>Shapes text into glyphs, and caches the most recent texts.</summary>
internal static class TextShaper
{
    private const int MostRemembered = 4096;

    private static readonly HarfBuzz.Feature[] plain = [];
    private static readonly HarfBuzz.Feature[] tabular = [new(HarfBuzz.Tag.Parse("tnum"), 1)];
    private static readonly Dictionary<(Font, bool, string), ShapedText> known = [];

    public static ShapedText Shape(Font font, string text, bool tabularFigures)
    {
        lock (known)
        {
            var key = (font, tabularFigures, text);
            if (known.TryGetValue(key, out var shaped))
                return shaped;
            // A full cache is emptied entirely; no order of use is tracked.
            if (known.Count >= MostRemembered)
                known.Clear();
            return known[key] = ShapeAnew(font, text, tabularFigures ? tabular : plain);
        }
    }

    private static ShapedText ShapeAnew(Font font, string text, HarfBuzz.Feature[] features)
    {
        using var buffer = new HarfBuzz.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        // Overrides the guessed direction, so that glyphs come in ascending text order, as
        // TextLayout expects.
        buffer.Direction = HarfBuzz.Direction.LeftToRight;
        font.Shaper.Shape(buffer, features);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var glyphs = new ShapedGlyph[infos.Length];
        var unit = 1f / font.UnitsPerEm;
        // After shaping, Codepoint holds the glyph's id. Y is negated because HarfBuzz counts
        // upwards. With 1000 units per em, an advance of 600 becomes 0.6, or 12 at size 20.
        for (var i = 0; i < glyphs.Length; i++)
            glyphs[i] = new((ushort)infos[i].Codepoint, (int)infos[i].Cluster,
                places[i].XAdvance * unit, places[i].XOffset * unit, -places[i].YOffset * unit);
        return new(glyphs);
    }
}

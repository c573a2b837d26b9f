namespace Trailvex.Engine;

/// <summary>The glyphs of a text and their places for a size of 1, kerning included.</summary>
internal sealed record ShapedText(ShapedGlyph[] Glyphs);

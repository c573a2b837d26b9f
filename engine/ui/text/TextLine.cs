namespace Trailvex.Engine;

/// <param name="Start">First glyph.</param>
/// <param name="End">One past the last glyph.</param>
/// <param name="BaseLine">From the top of the line.</param>
internal readonly record struct TextLine(int Start, int End, float Width, float Height, float BaseLine, Align Align);

namespace Trailvex.Engine;

/// <param name="Index">Of its first character in the span.</param>
internal readonly record struct PlacedGlyph(ushort Id, int Index, int Span, float Advance, float X, float Y, LineBreak Break);

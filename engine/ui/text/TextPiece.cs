using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>The part of a span that stands in one line.</summary>
internal sealed record TextPiece(int Span, SKTextBlob? Blob, Rect Box, float BaseLine, float Size);

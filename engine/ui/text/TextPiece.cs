using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>The part of a span that is on one line.</summary>
internal sealed record TextPiece(int Span, SKTextBlob? Blob, Rect Box, float BaseLine, float Size);

using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <param name="Tone">The one colour of an icon; none for art with several.</param>
internal sealed record SvgPicture(SKPicture Picture, Vector2 Size, Color? Tone);

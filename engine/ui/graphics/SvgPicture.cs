using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <param name="Tone">The colour of a single-colour icon; null for art with several.</param>
internal sealed record SvgPicture(SKPicture Picture, Vector2 Size, Color? Tone);

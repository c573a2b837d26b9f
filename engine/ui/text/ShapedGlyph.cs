namespace Trailvex.Engine;

/// <param name="Cluster">Index of its first character in the text.</param>
internal readonly record struct ShapedGlyph(ushort Id, int Cluster, float Advance, float X, float Y);

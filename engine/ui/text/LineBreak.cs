namespace Trailvex.Engine;

/// <summary>What may or must happen after a glyph. Spaces at the end of a line take no room.</summary>
internal enum LineBreak { None, After, Space, Line }

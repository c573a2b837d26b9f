namespace Trailvex.Engine;

/// <summary>The line break opportunity after a glyph. Trailing spaces have no width.</summary>
internal enum LineBreak { None, After, Space, Line }

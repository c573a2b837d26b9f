namespace Trailvex.Engine;

/// <summary>The room for a text. An unlimited size is infinite; an unlimited line count is 0.</summary>
internal readonly record struct TextLimits(float Width, float Height, int Lines);

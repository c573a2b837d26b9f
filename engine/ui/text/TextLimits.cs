namespace Trailvex.Engine;

/// <summary>The room for a text: infinite where nothing limits it; 0 lines are without limit.</summary>
internal readonly record struct TextLimits(float Width, float Height, int Lines);

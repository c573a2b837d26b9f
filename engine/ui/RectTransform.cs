namespace Trailvex.Engine;

public sealed class RectTransform : Component;

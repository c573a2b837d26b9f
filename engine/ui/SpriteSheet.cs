namespace Trailvex.Engine;

/// <summary>Named pictures that a label can show inside its text.</summary>
public class SpriteSheet : Asset;

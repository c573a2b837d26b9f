namespace Trailvex.Engine;

/// <summary>Named pictures that a label can show inside its text: <c>&lt;sprite=0&gt;</c> or <c>&lt;sprite name=…&gt;</c>.</summary>
public class SpriteSheet : Asset
{
    public List<Sprite> Sprites = [];

    /// <summary>The sprite with that asset name, or null.</summary>
    public Sprite? Find(string name) => Sprites.Find(sprite => sprite?.Name == name);
}

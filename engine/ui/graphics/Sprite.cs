using System.Numerics;

namespace Trailvex.Engine;

/// <summary>A picture: vector art that stays sharp at every size, or pixels.</summary>
public class Sprite : Asset
{
    /// <summary>In screen units.</summary>
    public Vector2 Size => throw new NotImplementedException();
    /// <summary>The edges that keep their size in a sliced image.</summary>
    public Padding Border { get; set; }

    /// <summary>Reads a png, jpeg, webp or svg file.</summary>
    public static Sprite FromBytes(byte[] file) => throw new NotImplementedException();
}

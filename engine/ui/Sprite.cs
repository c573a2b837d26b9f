using System.Numerics;

namespace Trailvex.Engine;

public class Sprite : Asset
{
    public Vector2 Size => throw new NotImplementedException();
}

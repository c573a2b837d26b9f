using System.Numerics;

namespace Trailvex.Engine;

internal static class AlignExtensions
{
    /// <summary>The place as a pivot or anchor: (0, 0) bottom left to (1, 1) top right.</summary>
    public static Vector2 ToPivot(this Align align) => new((int)align % 3 * 0.5f, 1 - (int)align / 3 * 0.5f);
}

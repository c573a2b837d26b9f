using System.Numerics;

namespace Trailvex.Engine;

/// <summary>A drag handler that leaves other directions to the handlers above it: a slider inside a list.</summary>
internal interface IDragAxis
{
    bool Takes(Vector2 way);
}

namespace Trailvex.Engine;

/// <summary>Siblings are drawn in their order; those with a canvas of higher sorting order come later.</summary>
internal static class DrawOrder
{
    public static IReadOnlyList<SceneObject> Of(IReadOnlyList<SceneObject> siblings)
    {
        for (var i = 0; i < siblings.Count; i++)
            if (siblings[i].Transform.SortingOrder != 0)
                return [.. siblings.OrderBy(sibling => sibling.Transform.SortingOrder)];
        return siblings;
    }
}

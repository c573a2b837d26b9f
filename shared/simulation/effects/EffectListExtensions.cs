namespace OskelShared.Package.Simulation;

internal static class EffectListExtensions
{
    /// <summary>Removes by reference: two contexts of one effect are equal, and the other must keep running.</summary>
    public static bool RemoveSame<T>(this List<T> effects, T effect) where T : class, IEffectContext
    {
        var index = effects.FindIndex(other => ReferenceEquals(other, effect));
        if (index >= 0)
            effects.RemoveAt(index);
        return index >= 0;
    }
}

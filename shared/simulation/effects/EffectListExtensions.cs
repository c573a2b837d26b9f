namespace OskelShared.Package.Simulation;

internal static class EffectListExtensions
{
    /// <summary>Removes this very run of an effect: two runs of one effect are equal, and the other one goes on.</summary>
    public static bool RemoveSame<T>(this List<T> effects, T effect) where T : class, IEffectContext
    {
        var index = effects.FindIndex(other => ReferenceEquals(other, effect));
        if (index >= 0)
            effects.RemoveAt(index);
        return index >= 0;
    }
}

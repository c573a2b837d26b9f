/*
 * Maps scene names to their builder methods. The first Get scans the game's assemblies, and later
 * calls use the same dictionary.
 */
using System.Reflection;

namespace Trailvex.Engine;

/// <summary>The scenes that the game has: static methods marked with <see cref="SceneAttribute"/>.</summary>
internal static class SceneCatalog
{
    /// <summary>
    /// Lazy keeps an exception of its factory, so a duplicate name makes every Get fail, whichever
    /// scene is asked for.
    /// </summary>
    private static readonly Lazy<Dictionary<string, MethodInfo>> builders = new(() =>
    {
        var found = new Dictionary<string, MethodInfo>();
        foreach (var (method, mark) in GameAssemblies.MethodsMarked<SceneAttribute>())
            if (!found.TryAdd(mark.Name, method))
                throw new InvalidOperationException($"Two methods build the scene {mark.Name}: {Describe(found[mark.Name])} and {Describe(method)}.");
        return found;
    });

    /// <summary>
    /// CreateDelegate throws if the method takes parameters or doesn't return an Element.
    /// </summary>
    public static Func<Element> Get(string name) => builders.Value.TryGetValue(name, out var method)
        ? method.CreateDelegate<Func<Element>>()
        : throw new ArgumentException($"There is no scene named {name}.", nameof(name));

    private static string Describe(MethodInfo method) => $"{method.DeclaringType}.{method.Name}";
}

using System.Reflection;

namespace Trailvex.Engine;

/// <summary>The assemblies written on top of the engine.</summary>
internal static class GameAssemblies
{
    private static readonly string engine = typeof(GameAssemblies).Assembly.GetName().Name!;

    /// <summary>All static methods that carry a mark.</summary>
    public static IEnumerable<(MethodInfo Method, T Mark)> MethodsMarked<T>() where T : Attribute =>
        from assembly in All()
        from type in assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where method.IsDefined(typeof(T), inherit: false)
        select (method, method.GetCustomAttribute<T>()!);

    /// <summary>All classes that carry a mark.</summary>
    public static IEnumerable<(Type Type, T Mark)> TypesMarked<T>() where T : Attribute =>
        from assembly in All()
        from type in assembly.GetTypes()
        where type.IsDefined(typeof(T), inherit: false)
        select (type, type.GetCustomAttribute<T>()!);

    /// <summary>Also those that nothing has touched yet.</summary>
    public static HashSet<Assembly> All()
    {
        var found = new HashSet<Assembly>();
        var open = new Queue<Assembly>(AppDomain.CurrentDomain.GetAssemblies());
        while (open.TryDequeue(out var assembly))
        {
            if (assembly.IsDynamic) continue;
            var used = assembly.GetReferencedAssemblies();
            if (!used.Any(name => name.Name == engine) || !found.Add(assembly)) continue;
            foreach (var name in used)
                if (!name.Name!.StartsWith("System", StringComparison.Ordinal)) open.Enqueue(Assembly.Load(name));
        }
        return found;
    }
}

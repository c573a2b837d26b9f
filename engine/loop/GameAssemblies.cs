using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Runtime.Loader;

namespace Trailvex.Engine;

/// <summary>The assemblies written on top of the engine.</summary>
public static class GameAssemblies
{
    private static readonly string engine = typeof(GameAssemblies).Assembly.GetName().Name!;

    /// <summary>The assemblies of the engine's own load context, without the platform's. A second copy of the game may run in the same process.</summary>
    public static IEnumerable<Assembly> Loaded =>
        AssemblyLoadContext.GetLoadContext(typeof(GameAssemblies).Assembly)!.Assemblies.Where(assembly => !IsPlatform(assembly.FullName!));

    /// <summary>An assembly's concrete types, without the far more numerous ones that the compiler generates.</summary>
    public static IEnumerable<Type> TypesIn(Assembly assembly) => ClassTable.Current.In(assembly);

    /// <summary>The concrete classes that derive from a class, directly or not. Loads no other types.</summary>
    public static IEnumerable<Type> SubclassesOf(Type type) => ClassTable.Current.DerivedFrom(type);

    /// <summary>All static methods with the attribute <typeparamref name="T"/>.</summary>
    public static IEnumerable<(MethodInfo Method, T Mark)> MethodsMarked<T>() where T : Attribute =>
        from found in Marked<T>(HandleKind.MethodDefinition)
        let method = (MethodInfo)found.Module.ResolveMethod(found.Token)!
        select (method, method.GetCustomAttribute<T>()!);

    /// <summary>All classes with the attribute <typeparamref name="T"/>.</summary>
    public static IEnumerable<(Type Type, T Mark)> TypesMarked<T>() where T : Attribute =>
        from found in Marked<T>(HandleKind.TypeDefinition)
        let type = found.Module.ResolveType(found.Token)
        select (type, type.GetCustomAttribute<T>()!);

    /// <summary>Finds attributes in assembly metadata: loading thousands of types for reflection would dominate the startup time.</summary>
    private static IEnumerable<(Module Module, int Token)> Marked<T>(HandleKind kind) =>
        All()
            .Append(typeof(GameAssemblies).Assembly)
            .SelectMany(assembly => TokensMarked(assembly, typeof(T).Name, kind).Select(token => (assembly.ManifestModule, token)));

    private static unsafe List<int> TokensMarked(Assembly assembly, string mark, HandleKind kind)
    {
        var found = new List<int>();
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            return found;
        var tables = new MetadataReader(start, length);
        foreach (var handle in tables.CustomAttributes)
        {
            var attribute = tables.GetCustomAttribute(handle);
            if (attribute.Parent.Kind == kind && IsOf(tables, attribute, mark))
                found.Add(MetadataTokens.GetToken(attribute.Parent));
        }
        GC.KeepAlive(assembly);
        return found;
    }

    private static bool IsOf(MetadataReader tables, CustomAttribute attribute, string mark) => attribute.Constructor.Kind switch
    {
        HandleKind.MemberReference => tables.GetMemberReference((MemberReferenceHandle)attribute.Constructor).Parent is { Kind: HandleKind.TypeReference } type
            && tables.StringComparer.Equals(tables.GetTypeReference((TypeReferenceHandle)type).Name, mark),
        // An attribute applied in the assembly that declares it.
        HandleKind.MethodDefinition => tables.GetMethodDefinition((MethodDefinitionHandle)attribute.Constructor).GetDeclaringType() is var own
            && tables.StringComparer.Equals(tables.GetTypeDefinition(own).Name, mark),
        _ => false,
    };

    /// <summary>Includes referenced assemblies that are not loaded yet.</summary>
    public static HashSet<Assembly> All()
    {
        var found = new HashSet<Assembly>();
        var open = new Queue<Assembly>(Loaded);
        while (open.TryDequeue(out var assembly))
        {
            if (assembly.IsDynamic || found.Contains(assembly))
                continue;
            var used = assembly.GetReferencedAssemblies();
            if (!used.Any(name => name.Name == engine))
                continue;
            found.Add(assembly);
            foreach (var name in used)
                if (!IsPlatform(name.Name!))
                    open.Enqueue(Assembly.Load(name));
        }
        return found;
    }

    private static bool IsPlatform(string assemblyName) =>
        assemblyName.StartsWith("System", StringComparison.Ordinal) || assemblyName.StartsWith("Microsoft", StringComparison.Ordinal);
}

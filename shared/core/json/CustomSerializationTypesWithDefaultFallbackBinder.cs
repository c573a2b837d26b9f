using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Runtime.Loader;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Serialization;

namespace OskelShared.Package.Utils;

/// <summary>
/// Turns classes into the type tags of typed JSON and tags back into classes. A tag comes from outside, so it can
/// only name what messages are made of: classes of this module, records of the modules that use it, and the plain
/// kinds of <see cref="WireTypes"/>. Anything else can't be resolved.
/// </summary>
public partial class CustomSerializationTypesWithDefaultFallbackBinder : DefaultSerializationBinder
{
    public const string DefaultCategoryName = "{Default}";

    private static readonly Assembly sharedModule = typeof(BaseJsonObject).Assembly;

    private static readonly Dictionary<Type, SerializedTypeAttribute> CustomNamesByType = UsingModules()
        .SelectMany(module => module.GetTypes())
        .Select(type => (type, name: type.GetCustomAttribute<SerializedTypeAttribute>(false)))
        .Where(entry => entry.name is not null)
        .ToDictionary(entry => entry.type, entry => entry.name!);

    private static readonly Dictionary<(string Category, string Name), Type> TypesByCustomNames =
        CustomNamesByType.ToDictionary(entry => (entry.Value.CategoryName ?? DefaultCategoryName, entry.Value.TypeName), entry => entry.Key);

    private static readonly ConcurrentDictionary<Type, (string? Module, string Name)> names = new();
    private static readonly ConcurrentDictionary<(string? Module, string Name), Type> resolved = new();

    /// <summary>The class's full name and the simple name of its module.</summary>
    public override void BindToName(Type serializedType, out string? assemblyName, out string? typeName) =>
        (assemblyName, typeName) = names.GetOrAdd(serializedType, NameOf);

    public override Type BindToType(string? assemblyName, string typeName)
    {
        if (resolved.TryGetValue((assemblyName, typeName), out var known))
            return known;

        var type = TypesByCustomNames.GetValueOrDefault((assemblyName ?? DefaultCategoryName, typeName))
            ?? (TypeName.TryParse(typeName, out var parsed) ? Find(parsed, assemblyName) : null)
            ?? throw new Newtonsoft.Json.JsonSerializationException($"A message can't name the type '{typeName}, {assemblyName}'.");
        resolved.TryAdd((assemblyName, typeName), type);
        return type;
    }

    private static (string? Module, string Name) NameOf(Type type) => CustomNamesByType.TryGetValue(type, out var custom)
        ? (custom.CategoryName, custom.TypeName)
        : (type.Assembly.GetName().Name, LibraryDetails().Replace(type.FullName!, ""));

    /// <summary>What stands behind the simple name of a library inside generic arguments.</summary>
    [GeneratedRegex(@", Version=[^\]]*")]
    private static partial Regex LibraryDetails();

    private static Type? Find(TypeName name, string? module)
    {
        module = name.AssemblyName?.Name ?? module;
        if (name.IsSZArray)
            return Find(name.GetElementType(), module)?.MakeArrayType();
        if (!name.IsConstructedGenericType)
            return name.IsSimple ? FindSimple(name.FullName, module) : null;

        var definition = FindSimple(name.GetGenericTypeDefinition().FullName, module);
        var arguments = name.GetGenericArguments().Select(argument => Find(argument, null)).ToArray();
        return arguments.Contains(null) ? null : definition?.MakeGenericType(arguments!);
    }

    private static Type? FindSimple(string fullName, string? module)
    {
        if (WireTypes.Find(fullName) is { } plain)
            return plain;
        if (module is null || module == sharedModule.GetName().Name)
            return sharedModule.GetType(fullName);
        return UsingModules()
            .FirstOrDefault(candidate => candidate.GetName().Name == module)?
            .GetType(fullName) is { } type && type.IsSubclassOf(typeof(BaseJsonObject)) ? type : null;
    }

    private static IEnumerable<Assembly> UsingModules() => AssemblyLoadContext.GetLoadContext(sharedModule)!.Assemblies
        .Where(module => module.GetReferencedAssemblies().Any(used => used.Name == sharedModule.GetName().Name))
        .Prepend(sharedModule);
}

using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace OskelShared.Package.Utils;

/// <summary>
/// Maps classes to the type tags of typed JSON and back. A tag is untrusted input, so it is only looked up among the <see cref="WireTypes"/>: it
/// never loads or constructs a type, and is not cached.
/// </summary>
public partial class CustomSerializationTypesWithDefaultFallbackBinder : DefaultSerializationBinder
{
    public const string DefaultCategoryName = "{Default}";

    private static readonly ConcurrentDictionary<Type, (string? Module, string Name)> names = new();
    private static readonly Lazy<Tags> tags = new(() => new(WireTypes.Collect()));

    /// <summary>The types that a tag may name. Collected on first use, which is slow.</summary>
    public static IReadOnlySet<Type> KnownTypes => tags.Value.Types;

    /// <summary>The class's full name and the simple name of its module.</summary>
    public override void BindToName(Type serializedType, out string? assemblyName, out string? typeName) =>
        (assemblyName, typeName) = names.GetOrAdd(serializedType, NameOf);

    public override Type BindToType(string? assemblyName, string typeName) =>
        tags.Value.Find(assemblyName, typeName) ?? throw new JsonSerializationException($"A message can't name the type '{typeName}, {assemblyName}'.");

    private static (string? Module, string Name) NameOf(Type type) => type.GetCustomAttribute<SerializedTypeAttribute>(false) is { } custom
        ? (custom.CategoryName, custom.TypeName)
        : (type.Assembly.GetName().Name, LibraryDetails().Replace(type.FullName!, ""));

    /// <summary>Matches what follows the simple assembly name inside generic arguments.</summary>
    [GeneratedRegex(@", Version=[^\]]*")]
    private static partial Regex LibraryDetails();

    private sealed class Tags(IReadOnlySet<Type> types)
    {
        private readonly Dictionary<(string Module, string Name), Type> asWritten =
            types.ToDictionary(type => NameOf(type) is var (module, name) ? (module ?? DefaultCategoryName, name) : default);

        /// <summary>Other platforms have other names for the core library. A type prints its name without any library.</summary>
        private readonly Dictionary<string, Type> withoutLibraries = types.ToDictionary(type => type.ToString());

        public IReadOnlySet<Type> Types => types;

        public Type? Find(string? module, string name) =>
            asWritten.GetValueOrDefault((module ?? DefaultCategoryName, name))
            ?? (TypeName.TryParse(name, out var parsed) ? withoutLibraries.GetValueOrDefault(WithoutLibraries(parsed)) : null);

        private static string WithoutLibraries(TypeName name) =>
            name.IsSZArray ? WithoutLibraries(name.GetElementType()) + "[]"
            : name.IsConstructedGenericType
                ? $"{name.GetGenericTypeDefinition().FullName}[{string.Join(',', name.GetGenericArguments().Select(WithoutLibraries))}]"
                : name.FullName;
    }
}

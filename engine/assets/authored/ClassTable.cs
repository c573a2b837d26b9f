/*
 * Indexes concrete classes by their own name and by their base's name. The constructor reads every
 * assembly's metadata into rows, and a query resolves only the rows under its key, which is when
 * those classes get loaded.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Trailvex.Engine;

/// <summary>
/// The classes of the engine and of all assemblies that use it, by name. Read from assembly metadata, because loading thousands of types would slow
/// down startup.
/// </summary>
internal sealed class ClassTable
{
    private readonly ILookup<string, Row> byName;
    private readonly ILookup<string, Row> byBase;

    public ClassTable()
    {
        var rows = GameAssemblies.All().Append(typeof(ClassTable).Assembly).SelectMany(Read).ToArray();
        byName = rows.ToLookup(row => row.Name);
        byBase = rows.ToLookup(row => row.BaseName);
    }

    /// <param name="name">Without namespace and type arguments.</param>
    public IEnumerable<Type> Named(string name) => byName[name].Select(row => row.Type);

    /// <summary>
    /// The key is only the base's short name, so the second test removes classes whose base merely
    /// has the same name. Only direct subclasses are found.
    /// </summary>
    public IEnumerable<Type> DerivedFrom(Type type) => byBase[type.Name].Select(row => row.Type).Where(found => found.BaseType == type);

    private static unsafe List<Row> Read(Assembly assembly)
    {
        var rows = new List<Row>();
        // An assembly without raw metadata, such as a dynamic one, adds no classes.
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            return rows;
        var tables = new MetadataReader(start, length);
        foreach (var handle in tables.TypeDefinitions)
        {
            // Static classes are marked abstract as well, so they are left out too.
            var type = tables.GetTypeDefinition(handle);
            // Interfaces are abstract too.
            if ((type.Attributes & TypeAttributes.Abstract) == 0)
                rows.Add(
                    new(tables.GetString(type.Name).Split('`')[0], BaseName(tables, type.BaseType), assembly.ManifestModule, MetadataTokens.GetToken(handle)));
        }
        // The metadata reader works on a bare pointer into the assembly, which must stay loaded
        // until the last row is read.
        GC.KeepAlive(assembly);
        return rows;
    }

    /// <summary>
    /// The base may be in another assembly (a reference) or in this one (a definition). A nil
    /// handle means no base, and a generic base is of neither kind; both give an empty name.
    /// </summary>
    private static string BaseName(MetadataReader tables, EntityHandle type) => type.Kind switch
    {
        HandleKind.TypeReference => tables.GetString(tables.GetTypeReference((TypeReferenceHandle)type).Name),
        HandleKind.TypeDefinition when !type.IsNil => tables.GetString(tables.GetTypeDefinition((TypeDefinitionHandle)type).Name),
        _ => "",
    };

    private readonly record struct Row(string Name, string BaseName, Module Module, int Token)
    {
        /// <summary>
        /// Loads the class from its token, so rows that nobody asks for cost no type loading.
        /// </summary>
        public Type Type => Module.ResolveType(Token);
    }
}

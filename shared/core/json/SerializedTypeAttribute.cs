namespace OskelShared.Package.Utils;

/// <summary>Gives a record class a type tag of its own on the wire.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SerializedTypeAttribute : Attribute
{
    public SerializedTypeAttribute(string name) : this(null, name)
    {
    }

    public SerializedTypeAttribute(string? category, string name)
    {
        CategoryName = category.TrimToNull();
        TypeName = name.TrimToNull() ?? throw new ArgumentException("Type name cannot be null or empty or whitespace!", nameof(name));
    }

    public string? CategoryName { get; }

    public string TypeName { get; }
}

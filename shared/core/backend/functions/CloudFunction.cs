namespace OskelShared.Package.Core;

/// <summary>The untyped base of a cloud function's declaration.</summary>
public abstract class CloudFunction(string name)
{
    /// <summary>The name on the wire.</summary>
    public string Name { get; } = name;

    public override string ToString() => Name;
}

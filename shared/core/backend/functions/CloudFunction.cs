namespace OskelShared.Package.Core;

/// <summary>A function of the game service, whatever its records are.</summary>
public abstract class CloudFunction(string name)
{
    /// <summary>The name on the wire.</summary>
    public string Name { get; } = name;

    public override string ToString() => Name;
}

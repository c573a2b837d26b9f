namespace OskelShared.Package.Core;

/// <summary>Where the editor's menu of value classes lists the class, and under which name.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class VantleDropdownPathAttribute(string? path, string? name = null) : Attribute
{
    public string Path { get; } = path?.Trim().TrimEnd('/') ?? "";

    public string? Name { get; } = name.TrimToNull();
}

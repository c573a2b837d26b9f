namespace OskelShared.Package.Core;

/// <summary>Adds an entry to the context menu of each child.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method, AllowMultiple = true)]
public class MenuGroupContextMenuItemAttribute : Attribute
{
    public string? Path { get; set; }

    public string? Enabled { get; set; }

    public string? Visible { get; set; }

    public string? Action { get; set; }
}

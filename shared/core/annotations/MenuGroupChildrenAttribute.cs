namespace OskelShared.Package.Core;

/// <summary>Names the menu entry of each child.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class MenuGroupChildrenAttribute : Attribute
{
    public string? ChildMenuPath { get; set; }
}

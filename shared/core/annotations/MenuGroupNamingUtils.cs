namespace OskelShared.Package.Core;

public static class MenuGroupNamingUtils
{
    /// <summary>Names the menu group of a trigger list after its size.</summary>
    public const string MenuGroupNameForTriggersList = "@$property.NiceName + \" (\" + $value.Count + \")\"";
}

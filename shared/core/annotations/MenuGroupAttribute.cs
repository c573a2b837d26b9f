namespace OskelShared.Package.Core;

/// <summary>Gathers members in one menu of the editor.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method)]
public class MenuGroupAttribute(string groupId) : Attribute
{
    public string GroupId { get; } = groupId;

    public string? MenuPath { get; set; }

    public float TabWidth { get; set; } = 128;

    public string? TabWidthExpression { get; set; }

    public string? EditorIcon { get; set; }

    /// <summary>Merges the settings of another member's attribute for the same group.</summary>
    public void CombineValuesWith(Attribute other)
    {
        if (other is not MenuGroupAttribute group)
            return;

        TabWidth = Math.Max(TabWidth, group.TabWidth);
        TabWidthExpression ??= group.TabWidthExpression;
    }
}

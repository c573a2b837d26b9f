using System.Reflection;

namespace Trailvex.Client.UI;

/// <summary>Marks the class in which a feature declares its panels: one constant with a <see cref="PanelAttribute"/> for each.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PanelsAttribute : Attribute
{
    /// <summary>The panels of all features, with one entry for each stack that a panel is declared on.</summary>
    public static IEnumerable<(string AssetId, PanelAttribute Declaration)> Declared() =>
        from feature in GameAssemblies.TypesMarked<PanelsAttribute>()
        from constant in feature.Type.GetFields()
        from declaration in constant.GetCustomAttributes<PanelAttribute>()
        select ((string)constant.GetRawConstantValue()!, declaration);
}

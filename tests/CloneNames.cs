using Trailvex.Engine;

namespace Trailvex.Tests;

internal static class CloneNames
{
    /// <summary>The name of the template that the view was copied from.</summary>
    public static string TemplateName(this Component view) => view.Name.Replace("(Clone)", "");
}

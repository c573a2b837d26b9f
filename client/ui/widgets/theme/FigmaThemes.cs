/*
 * Lists the themes and finds one by Name, which is the theme's id, with a warning and null when
 * none matches.
 */
namespace Trailvex.Client.UI;

/// <summary>The themes to choose from, the default one first.</summary>
public class FigmaThemes : Asset, IAuthoredCheck
{
    private static readonly ILog log = LogManager.GetLogger(nameof(FigmaThemes));

    [Authored] internal FigmaThemeRules[] themes = [];

    /// <summary>
    /// Needs at least one theme, or the index throws; Check reports an empty array.
    /// </summary>
    public FigmaThemeRules DefaultTheme => themes[0];

    public static FigmaThemeRules? LookupTheme(FigmaThemes themes, string name) => Array.Find(themes.themes, theme => theme.Name == name);

    public FigmaThemeRules? TryGetTheme(string name)
    {
        var found = LookupTheme(this, name);
        if (found == null)
            log.Warn("FigmaThemes.GetTheme: No theme found with name: " + name);
        return found;
    }

    public IEnumerable<string> Check() => themes.Length > 0 ? [] : ["It needs a theme."];
}

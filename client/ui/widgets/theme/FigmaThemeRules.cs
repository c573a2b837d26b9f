/*
 * Holds one theme's swatches and text styles and finds them by id. The static Lookup methods
 * search the arrays and return null when nothing matches; the TryGet methods call them and add a
 * warning to the log. The presets use the TryGet methods on a theme update and keep their start
 * style when the result is null.
 */
namespace Trailvex.Client.UI;

/// <summary>A theme: its swatches and text styles.</summary>
public class FigmaThemeRules : Asset
{
    private static readonly ILog log = LogManager.GetLogger(nameof(FigmaThemeRules));

    [Authored] internal string id = "";
    [Authored] internal FigmaTypography[] typographies = [];
    [Authored] internal FigmaSwatch[] swatches = [];

    /// <summary>The theme's id, which may differ from its asset's file name.</summary>
    public override string Name { get => id; set => id = value; }

    /// <summary>
    /// If two swatches share an id, the first in the array wins.
    /// </summary>
    public static FigmaSwatch? LookupSwatch(FigmaThemeRules theme, EFigmaSwatches id) => Array.Find(theme.swatches, swatch => swatch.Id == id);

    public static FigmaTypography? LookupTypography(FigmaThemeRules theme, EFigmaTypographies id) =>
        Array.Find(theme.typographies, typography => typography.Id == id);

    public FigmaSwatch? TryGetSwatch(EFigmaSwatches id)
    {
        var found = LookupSwatch(this, id);
        if (found == null)
            log.Warn($"FigmaThemeRules.TryGetSwatch: No swatch was found with name: {id}\n\r");
        return found;
    }

    public FigmaTypography? TryGetTypography(EFigmaTypographies id)
    {
        var found = LookupTypography(this, id);
        if (found == null)
            log.Warn($"FigmaThemeRules.TryGetTypography: No typography was found with name: {id}\n\r");
        return found;
    }
}

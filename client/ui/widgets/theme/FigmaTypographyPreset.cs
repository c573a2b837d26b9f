/*
 * Restyles a label, a text field or both from one typography. Awake looks for the controls that
 * weren't set, and the base class subscribes to theme updates in OnEnable. An update runs
 * ResolveStyle to fill the cached typography, then Redraw to apply it.
 */
namespace Trailvex.Client.UI;

/// <summary>Applies a theme's text style to a label or a text field.</summary>
public class FigmaTypographyPreset : FigmaPreset
{
    private static readonly ILog log = LogManager.GetLogger(nameof(FigmaTypographyPreset));

    internal Label? label;
    internal TextInput? inputField;
    internal FigmaTypography? startTypography;
    internal bool hasOverrideMaterial;
    internal FontMaterial? overrideMaterial;

    private FigmaTypography? cachedTypography;

    private protected override ILog Log => log;

    public override void Redraw()
    {
        // Before the first theme update nothing has been resolved, so the start style fills the
        // cache.
        cachedTypography ??= startTypography;
        UpdateLabel(label, cachedTypography, hasOverrideMaterial ? overrideMaterial : null);
        UpdateInputField(inputField, cachedTypography);
    }

    public static void UpdateLabel(Label? label, FigmaTypography? typography, FontMaterial? overrideMaterial)
    {
        if (!label.Exists())
            return;
        if (typography == null)
        {
            log.Warn("FigmaLabelElement.UpdateLabel: typography is null\n\r");
            return;
        }

        label.Style = typography.Restyle(label.Style);
        // FontSize is the upper limit when autosizing: a minimum of 12 and a size of 18 let text
        // shrink from 18 to 12. The default value replaces a range set by an earlier typography.
        label.AutoSize = typography.AutoSizeFont ? new(typography.FontSizeMin, typography.FontSize) : default;
        overrideMaterial?.ApplyTo(label);
    }

    public static void UpdateInputField(TextInput? inputField, FigmaTypography? typography)
    {
        if (!inputField.Exists())
            return;
        if (typography == null)
            log.Warn("FigmaLabelElement.UpdateInputField: typography is null");
        else
            inputField.TextLabel.Style = typography.Restyle(inputField.TextLabel.Style);
    }

    /// <summary>
    /// Matches by id, so the start typography may belong to a different theme than the new one.
    /// </summary>
    private protected override void ResolveStyle(FigmaThemeRules theme) =>
        cachedTypography = startTypography == null ? null : theme.TryGetTypography(startTypography.Id) ?? startTypography;

    protected override void Awake()
    {
        label ??= GetComponent<Label>();
        inputField ??= GetComponent<TextInput>();
    }

    /// <summary>
    /// OnDisable unsubscribes through current, so it has to run before this clears the field.
    /// </summary>
    protected override void OnDestroy() => (current, label, inputField, startTypography) = (null, null, null, null);
}

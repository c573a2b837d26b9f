namespace Trailvex.Client.UI;

/// <summary>Applies a theme colour to a graphic, keeping the graphic's alpha.</summary>
public class FigmaColorPreset : FigmaPreset
{
    private static readonly ILog log = LogManager.GetLogger(nameof(FigmaColorPreset));

    internal Graphic? graphic;
    internal FigmaSwatch? startSwatch;

    // Typed alternatives to graphic. One that is set moves there when the preset awakes.
    internal Label? label;
    internal Image? image;

    private FigmaSwatch? cachedSwatch;

    private protected override ILog Log => log;

    public override void Redraw() => UpdateGraphic(graphic, cachedSwatch ??= startSwatch);

    public static void UpdateGraphic(Graphic? graphic, FigmaSwatch? swatch)
    {
        if (!graphic.Exists())
            return;
        if (swatch == null)
            log.Warn("FigmaLabelElement.UpdateLabel: swatch is null\n\r");
        else if (swatch.Type == EFigmaSwatchType.Normal)
            graphic.Color = swatch.Color.WithAlpha(graphic.Color.A);
    }

    private protected override void ResolveStyle(FigmaThemeRules theme) =>
        cachedSwatch = startSwatch == null ? null : theme.TryGetSwatch(startSwatch.Id) ?? startSwatch;

    protected override void Awake()
    {
        graphic = label ?? image ?? graphic ?? GetComponent<Graphic>();
        (label, image) = (null, null);
    }
}

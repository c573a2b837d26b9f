namespace Trailvex.Client.UI;

/// <summary>Base of the components that restyle a control each time the theme is updated.</summary>
public abstract class FigmaPreset : Component
{
    protected CurrentFigmaTheme? current;

    private protected abstract ILog Log { get; }

    /// <summary>Applies the style from the last theme update, or the start style before the first.</summary>
    public abstract void Redraw();

    public void OnThemeUpdatedEventHandler(FigmaThemeRules? theme)
    {
        if (theme == null)
            Log.Warn("FigmaLabelElement.OnThemeUpdatedEventHandler: theme is null\n\r");
        else if (current == null)
            Log.Warn("FigmaLabelElement.OnThemeUpdatedEventHandler: current is null\n\r");
        else
        {
            ResolveStyle(theme);
            Redraw();
        }
    }

    private protected abstract void ResolveStyle(FigmaThemeRules theme);

    protected override void Start() => current = CurrentFigmaTheme.Instance;

    protected override void OnEnable()
    {
        current ??= CurrentFigmaTheme.Instance;
        current?.onThemeUpdatedEvent += OnThemeUpdatedEventHandler;
    }

    protected override void OnDisable()
    {
        current?.onThemeUpdatedEvent -= OnThemeUpdatedEventHandler;
    }
}

namespace Trailvex.Client.UI;

/// <summary>Base of what gives a control its look from the theme, each time one is announced.</summary>
public abstract class FigmaPreset : Component
{
    protected CurrentFigmaTheme? current;

    private protected abstract ILog Log { get; }

    /// <summary>Shows the look that was found last, or the one that it starts with.</summary>
    public abstract void Redraw();

    public void OnThemeUpdatedEventHandler(FigmaThemeRules? theme)
    {
        if (theme == null)
            Log.Warn("FigmaLabelElement.OnThemeUpdatedEventHandler: theme is null\n\r");
        else if (current == null)
            Log.Warn("FigmaLabelElement.OnThemeUpdatedEventHandler: current is null\n\r");
        else
        {
            FindLook(theme);
            Redraw();
        }
    }

    private protected abstract void FindLook(FigmaThemeRules theme);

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

namespace Trailvex.Client.UI;

/// <summary>Holds the current theme and raises an event when it is set. A singleton that survives scene changes.</summary>
public class CurrentFigmaTheme : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(CurrentFigmaTheme));

    internal FigmaThemes? themes;
    internal string startingTheme = "";

    public event Action<FigmaThemeRules>? onThemeUpdatedEvent;

    public static CurrentFigmaTheme? Instance { get; private set; }

    public FigmaThemeRules? CurrentRules { get; private set; }

    /// <summary>Selects a theme by name, falling back to the default theme.</summary>
    public bool Set(string name, bool announceEvent)
    {
        CurrentRules = themes!.TryGetTheme(name);
        if (CurrentRules == null)
        {
            log.Info("CurrentFigmaTheme.Set: current not set. using default.\n\r");
            CurrentRules = themes.DefaultTheme;
        }

        if (announceEvent)
            onThemeUpdatedEvent?.Invoke(CurrentRules);
        return CurrentRules != null;
    }

    protected override void Awake()
    {
        if (Instance.Exists())
        {
            SceneObject.Destroy(SceneObject);
            return;
        }

        Instance = this;
        SceneObject.KeepAcrossScenes(SceneObject);
        Set(startingTheme, announceEvent: true);
    }

    protected override void OnDestroy() => (themes, CurrentRules, startingTheme) = (null, null, "");
}

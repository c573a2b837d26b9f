namespace Trailvex.Client.UI;

/// <summary>Knows the theme that the game wears, and tells of it. There is one for the whole run of the program.</summary>
public class CurrentFigmaTheme : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(CurrentFigmaTheme));

    internal FigmaThemes? themes;
    internal string startingTheme = "";

    public event Action<FigmaThemeRules>? onThemeUpdatedEvent;

    public static CurrentFigmaTheme? Instance { get; private set; }

    public FigmaThemeRules? CurrentRules { get; private set; }

    /// <summary>The default theme takes the place of an unknown one.</summary>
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

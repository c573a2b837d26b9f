using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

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

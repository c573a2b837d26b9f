using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>Base of the screens that are shown during a run.</summary>
public abstract class ActiveRunPV : PanelView
{
    /// <summary>Used to look up the screen's controller.</summary>
    internal PanelViewControllerProvider mainProvider = null!;

    internal Label? Time;
    internal Label? CurrentSpeed;
    internal Label? Distance;

    /// <summary>Shown to an indoor runner until the screen has appeared.</summary>
    internal CanvasGroup? StepsModeBanner;

    public abstract void OnPauseRun();
}

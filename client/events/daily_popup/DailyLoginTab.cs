using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The content of one tab of the daily popup. A hidden tab stays active, but is transparent and takes no input.</summary>
public abstract class DailyLoginTab : Component
{
    internal CanvasGroup canvasGroup = null!;

    /// <summary>The popup that has shown this tab last.</summary>
    protected DailyLoginPanelPV view = null!;

    protected bool isShowing;

    /// <summary>Does not wait for the fade.</summary>
    public virtual FrameTask Show(DailyLoginPanelPV view)
    {
        this.view = view;
        SetShowing(true);
        return FrameTask.CompletedTask;
    }

    public virtual void Hide() => SetShowing(false);

    /// <summary>Called when the live events have changed while the tab is shown.</summary>
    public virtual FrameTask ShowGameEvents() => FrameTask.CompletedTask;

    /// <summary>A line for a tab's layout, as in "New tasks in 3h 5m".</summary>
    protected static Element Countdown(string caption, out Label time) =>
        Ui.Row(Ui.Text(caption, Look.Note), Ui.Text("", Look.Body with { Weight = FontWeight.Bold }).As(out time)).AlignTo(Align.Center).Gap(6);

    private void SetShowing(bool showing)
    {
        isShowing = canvasGroup.BlocksRaycasts = showing;
        canvasGroup.Fade(showing);
    }
}

using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>Base of the events panel's tabs: the event's status, its remaining time and the fades. A tab is invisible until it is shown.</summary>
public abstract class EventPanelTab : Component
{
    /// <summary>How far below the top of the screen the banner ends and the paper sheet begins.</summary>
    internal const float SheetTop = 330;

    private const string eventOngoingStatus = "EVENT ONGOING";
    private const string eventFinishedStatus = "EVENT FINISHED";
    private const float FadeSeconds = 0.1f;

    internal CanvasGroup canvasGroup = null!;
    internal Label statusText = null!;
    internal Label timeRemainingText = null!;
    internal SceneObject timeBadge = null!;

    protected GameEventDetail eventDetail = null!;
    protected GetGameEventLeaderboardResponse? leaderboardResponse;
    protected GameEventLeaderboardEntryDetail? currentPlayer;

    /// <summary>The remaining time is written once and doesn't count down.</summary>
    public virtual FrameTask Show(
        GameEventDetail eventDetail, GetGameEventLeaderboardResponse? leaderboardResponse, GameEventLeaderboardEntryDetail? currentPlayer)
    {
        (this.eventDetail, this.leaderboardResponse, this.currentPlayer) = (eventDetail, leaderboardResponse, currentPlayer);
        var eventFinished = EventsController.IsEventFinished(eventDetail);
        SetTimeRemaining(eventFinished, eventFinished ? "" : EventsController.FormatTimeRemaining(eventDetail.EndTimeUtc));
        return FrameTask.CompletedTask;
    }

    public virtual void Hide() => Fade(isVisible: false);

    public virtual void SetTimeRemaining(bool eventFinished, string timeRemaining)
    {
        statusText.Text = eventFinished ? eventFinishedStatus : eventOngoingStatus;
        timeRemainingText.Text = timeRemaining;
        timeBadge.SetActive(!eventFinished);
    }

    protected override void OnEnable()
    {
        Tween.Kill(canvasGroup);
        (canvasGroup.BlocksRaycasts, canvasGroup.Alpha) = (false, 0);
    }

    protected void FadeIn() => Fade(isVisible: true);

    private protected static Element TimeChip(out Label text) =>
        Ui.Row(Parts.Icon("clock", Palette.Sun, 28), Ui.Text("", Look.Title.On(Palette.Paper)).As(out text))
            .AlignTo(Align.Left).Back(new(Palette.Night, 12)).Padding(14, 0).Gap(10).Size(0, 60);

    /// <summary>The bar, the banner with status and time, and a sheet whose top is left free for the tab toggles.</summary>
    private protected Element Frame(Element title, Element barButton, Element banner, Element page)
    {
        var status = Ui.Text("", Look.Cap.On(Palette.Sun) with { Size = Look.Body.Size }).As(out statusText).Back(new(Palette.Night, 12)).Padding(14, 8);
        var time = TimeChip(out timeRemainingText);
        timeBadge = time.Object;
        return Ui.Layer(
            banner.Size(540, 260).Place(Align.Top, 0, -Parts.BarHeight),
            Ui.Column(status, time).AlignTo(Align.TopLeft).Gap(12).Place(Align.TopLeft, 20, -Parts.BarHeight - 30),
            Ui.Layer(page.Fill(0, 104)).Back(Look.Sheet).Fill(0, SheetTop),
            Ui.Row(Ui.Space(72), title.Flex(), barButton).AlignTo(Align.Left).Padding(20, 0).Gap(16).Size(540, Parts.BarHeight).Place(Align.Top)
        ).With(out canvasGroup);
    }

    private void Fade(bool isVisible)
    {
        canvasGroup.BlocksRaycasts = isVisible;
        Tween.Kill(canvasGroup);
        canvasGroup.TweenAlpha(isVisible ? 1 : 0, FadeSeconds);
    }
}

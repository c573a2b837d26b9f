/*
 * Fills the leaderboard tab with the player's score, the participant count and the ranked rows.
 * Show lets the base class store its arguments, rebuilds the pooled rows through
 * leaderboardListHandler, scrolls to the local player's row and only then fades the tab in.
 * EntriesToShow reads the fields that base.Show has set, so it must run after that call. Hide
 * closes the rows' menus and fades out, but leaves the rows spawned until the next Show.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>The ranks of the event, scrolled to the local player. Without a leaderboard the player stands alone.</summary>
public class EventPanelLeaderboardTab : EventPanelTab, ILayout<EventPanelLeaderboardTab>
{
    internal EventsLeaderboardListHandler leaderboardListHandler = null!;
    internal ScrollView scrollRect = null!;
    internal Label titleText = null!;
    internal Label participantsText = null!;
    internal Label myScoreText = null!;

    public static Element Layout(EventPanelLeaderboardTab v)
    {
        var rows = Ui.Scroll(out var content, Ui.Column().Padding(20, 8).Gap(12)).As(out v.scrollRect).Fill().With(out v.leaderboardListHandler);
        (v.leaderboardListHandler.ContentRoot, v.leaderboardListHandler.template) = (content, Ui.Template<EventsLeaderboardListItem>());
        var figures = Ui.Row(
            Ui.Text("", Look.Heading).As(out v.myScoreText).Flex(),
            Parts.Icon("friends", Palette.InkSoft, 28),
            Ui.Text("", Look.Label.On(Palette.InkSoft)).As(out v.participantsText)
        ).AlignTo(Align.Left).Padding(24, 0).Gap(10).Size(0, 66);
        return v.Frame(
            Parts.Title("").As(out v.titleText),
            Parts.IconButton("share", v.OnShareButtonClicked, Look.QuietOnNight).Name("Share"),
            Ui.Image("art/events/leaderboard-banner"),
            Ui.Column(figures, Ui.Layer(rows).Flex()));
    }

    public override async FrameTask Show(
        GameEventDetail eventDetail, GetGameEventLeaderboardResponse? leaderboardResponse, GameEventLeaderboardEntryDetail? currentPlayer)
    {
        // Has to come before base.Show, which overwrites this.eventDetail and would make the two
        // ids equal. A repeat for the same event without a response keeps the count already on
        // screen.
        if (eventDetail.ContextId != this.eventDetail?.ContextId)
            participantsText.Text = "1"; // until the new event's leaderboard has arrived
        await base.Show(eventDetail, leaderboardResponse, currentPlayer);
        (titleText.Text, myScoreText.Text) = (eventDetail.Name ?? "", $"Your Score {eventDetail.Score}");
        if (leaderboardResponse != null)
            participantsText.Text = $"{leaderboardResponse.TotalParticipantCount}";
        leaderboardListHandler.DespawnAll();
        foreach (var entry in EntriesToShow())
            leaderboardListHandler.CreateOrUpdateFromPool(entry);
        // Runs after the rows are spawned, since it looks among them. If none belongs to the local
        // player, nothing is scrolled.
        if (leaderboardListHandler.GetPlayer() is { } ownRow)
            ScrollRectUtility.CenterInScrollView(ownRow.Transform, scrollRect);
        FadeIn();
    }

    public override void Hide()
    {
        leaderboardListHandler.CloseContextMenus();
        base.Hide();
    }

    public void OnShareButtonClicked() => DeviceSharing.ShareScreenshot(
        "Look where I stand in Trailvex", $"That's my rank. Come and take it. {DeviceSharing.Tags}", null, RewardsController.Instance.ShareURL);

    /// <summary>
    /// Other players need a score above 0 and a name, but the local player's entry passes
    /// regardless: of two entries with score 0, only the player's own is kept. A response whose
    /// entry list is null gives no rows, unlike a missing response, which gives one row at rank 1.
    /// </summary>
    private IEnumerable<GameEventLeaderboardEntryDetail> EntriesToShow()
    {
        var player = PlayerController.Instance;
        if (leaderboardResponse == null)
            return [new() { DisplayName = player.CurrentDisplayName, TitlePlayerId = player.Id!, Rank = 1, Score = eventDetail.Score }];
        return (leaderboardResponse.LeaderboardEntries ?? [])
            .Where(entry => (entry.Score > 0 && !string.IsNullOrEmpty(entry.DisplayName)) || entry.TitlePlayerId == player.Id)
            .OrderBy(entry => entry.Rank);
    }
}

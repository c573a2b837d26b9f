using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The player's score on a bar that ends at the event's last tier, with a marker for each tier.</summary>
public class EventProgressBar : ListHandler, ILayout<EventProgressBar>
{
    private const float TweenSeconds = 5;

    internal Image pointsMeterFill = null!;
    internal Label pointsText = null!;

    public static Element Layout(EventProgressBar v) => Ui.Column(
        Ui.Row(Ui.Text("SCORE", Look.Cap.On(Palette.Mist)).Flex(), Ui.Text("", Look.Hero.On(Palette.Paper)).As(out v.pointsText)).AlignTo(Align.Left),
        Ui.Layer(v.Track(Palette.PineUp, Ui.Template<EventProgressBarTierItem>()).Fill(0, 28, 22, 52)).Size(0, 96)
    ).Back(Look.NightCard).Padding(24, 12);

    /// <summary>The same bar for a toast: smaller markers, without the scores that they need.</summary>
    public static Element ToastLayout(Element heading, out EventProgressBar bar)
    {
        var meter = Ui.Layer().Size(0, 34).With(out bar);
        bar.Track(Palette.Sand, Ui.Template<EventProgressBarTierItem>(EventProgressBarTierItem.SmallLayout)).Fill(0, 9, 16, 9)
            .Transform.SetParent(meter.Transform, keepWorldPlacement: false);
        return Ui.Column(Ui.Row(heading.Flex(), Ui.Text("", Look.Heading).As(out bar.pointsText)).AlignTo(Align.Left), meter).Gap(4);
    }

    public void Setup(GameEventDetail eventDetail)
    {
        SetupMarkers(eventDetail);
        pointsText.Text = $"{eventDetail.Score}";
        pointsMeterFill.FillAmount = FillOf(eventDetail);
    }

    /// <summary>Counts the score from one value to the other while the meter moves to the event's score.</summary>
    public void SetupAndTween(GameEventDetail eventDetail, int oldValue, int newValue)
    {
        SetupMarkers(eventDetail);
        var shown = oldValue;
        Tween.To(() => shown, value => pointsText.Text = $"{shown = value}", newValue, TweenSeconds).SetTarget(pointsText);
        pointsMeterFill.TweenFill(FillOf(eventDetail), TweenSeconds);
    }

    private static float FillOf(GameEventDetail eventDetail) =>
        eventDetail.ScoreBasedRewards is [.., var last] ? (float)eventDetail.Score / last.ScoreRequiredToClaim : 0;

    private Element Track(Color color, EventProgressBarTierItem marker)
    {
        var markers = Ui.Layer().Fill();
        (ContentRoot, template) = (markers.Transform, marker);
        spawningMode = SpawningMode.Top; // every fill starts at the left, so lower tiers must be drawn over higher ones
        return Ui.Layer(Parts.Bar(Palette.Sun, out pointsMeterFill, 16, color).Fill(), markers);
    }

    private void SetupMarkers(GameEventDetail eventDetail)
    {
        Tween.Kill(pointsText);
        Tween.Kill(pointsMeterFill);
        DespawnAll();
        for (var i = 0; i < eventDetail.ScoreBasedRewards.Count; i++)
            ((EventProgressBarTierItem)CreateOrUpdateFromPool()).Setup(eventDetail, i);
    }
}

/*
 * Draws one tier of the score bar as an overlay that spans the whole bar. Both layouts build the
 * same parts through Marker, and Setup then places the badge and the coloured fill as shares of
 * the last tier's score. With tiers at 100, 250 and 500 and a score of 180, the second item puts
 * its badge at 0.5 and fills to 0.36, while the first fills only to its own 0.2.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>One tier on the score bar: its badge, and the bar up to it in the tier's colour. It is as large as the whole bar.</summary>
public class EventProgressBarTierItem : ListItem, ILayout<EventProgressBarTierItem>
{
    internal Image fill = null!;
    internal Image badge = null!;
    internal Label badgeNumberOff = null!;
    internal Label badgeNumberOn = null!;
    internal Label pointsLabel = null!;

    /// <summary>An outline for the labels. Neither layout applies it.</summary>
    internal FontMaterial blackOutlineMaterial = Assets.Get<FontMaterial>("materials/BlackOutline");

    public static Element Layout(EventProgressBarTierItem v) => v.Marker(48, Look.Label);

    public static Element SmallLayout(EventProgressBarTierItem v)
    {
        var marker = v.Marker(32, Look.Small);
        // Setup writes to this label whichever layout was used, so it is built and switched off
        // instead of being left out.
        v.pointsLabel.SceneObject.SetActive(false);
        return marker;
    }

    public static float Remap(float oldValue, float oldMin, float oldMax, float newMin, float newMax) =>
        (oldValue - oldMin) * (newMax - newMin) / (oldMax - oldMin) + newMin;

    public void Setup(GameEventDetail eventDetail, int i)
    {
        var tier = eventDetail.ScoreBasedRewards[i];
        var (score, required, max) = (eventDetail.Score, tier.ScoreRequiredToClaim, eventDetail.ScoreBasedRewards[^1].ScoreRequiredToClaim);
        pointsLabel.Text = $"{required}";
        badgeNumberOff.Text = badgeNumberOn.Text = $"{i + 1}";
        // Exactly one of the two numbers is active. A score equal to the requirement counts as
        // reached.
        badgeNumberOff.SceneObject.SetActive(score < required);
        badgeNumberOn.SceneObject.SetActive(score >= required);
        badge.Sprite = EventsController.GetIconForTier(score, tier);
        // By its anchor, because the bar's width isn't known before the first layout.
        badge.Transform.AnchorMin = badge.Transform.AnchorMax = new(ShareOf(required), 0.5f);
        fill.Color = EventsController.GetColorForTier(tier);
        // The fill stops at this tier's own requirement. The check for 0 matters when max is 0:
        // ShareOf would return 1 and show a full bar to a player without points.
        fill.FillAmount = score == 0 ? 0 : ShareOf(Math.Min(score, required));

        // Remap would divide by zero for a max of 0, so every share is then 1, the bar's end.
        float ShareOf(int points) => max > 0 ? Remap(points, 0, max, 0, 1) : 1;
    }

    private Element Marker(float size, TextStyle style)
    {
        var number = style.At(Align.Center) with { Weight = FontWeight.Bold };
        return Ui.Layer(
            Parts.Bar(Palette.Sun, out fill, 16, Color.Clear).Fill(),
            Ui.Layer(
                Ui.Text("", number.On(Palette.Mist)).As(out badgeNumberOff).Fill(),
                Ui.Text("", number.On(Palette.Ink)).As(out badgeNumberOn).Fill(),
                Ui.Text("", number.On(Palette.Paper) with { Size = Look.Small.Size }).As(out pointsLabel).Size(72, 24).Place(Align.Bottom, 0, -28)
            ).To<Image>().As(out badge).Size(size, size).Place(Align.Center)
        ).Fill();
    }
}

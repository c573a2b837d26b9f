/*
 * Builds a statistic's card, with icon and value above the name. Card does the work and stores the
 * parts in the item's fields, while the methods named after positions supply only the radii.
 * ProfilePVC makes a template from each of these and picks one by place.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

// One layout for each position in the statistics grid; they differ in which corner is rounded.
public partial class StatisticsListItem
{
    /// <summary>
    /// Used for the one corner that lies at the grid's own corner; the others get Inner.
    /// </summary>
    private const float Outer = 22;
    private const float Inner = 10;

    internal static Element TopLeft(StatisticsListItem v) => Card(v, new(Outer, Inner, Inner, Inner));
    internal static Element TopRight(StatisticsListItem v) => Card(v, new(Inner, Outer, Inner, Inner));
    internal static Element Middle(StatisticsListItem v) => Card(v, Inner);
    /// <summary>
    /// The radii run clockwise from the top left, so bottom left is the fourth.
    /// </summary>
    internal static Element BottomLeft(StatisticsListItem v) => Card(v, new(Inner, Inner, Inner, Outer));
    internal static Element BottomRight(StatisticsListItem v) => Card(v, new(Inner, Inner, Outer, Inner));

    private static Element Card(StatisticsListItem v, Corners corners) => Ui.Column(
        Ui.Row(
            Ui.Image().As(out v.Image).Set(picture => picture.Color = Palette.Teal).Size(30, 30),
            Parts.Name("", Look.Title).As(out v.NumericValue).Set(value => value.Sprites = Trends()).Flex()
        ).AlignTo(Align.Left).Gap(12),
        Parts.Name("", Look.Cap).As(out v.StatisticName)
    ).Gap(10).Padding(20, 22).Back(Look.Card with { Radius = corners });

    /// <summary>
    /// Each card gets a new sheet, with the up arrow first.
    /// </summary>
    private static SpriteSheet Trends() => new() { Sprites = [Assets.Get<Sprite>("art/icons/trendUp"), Assets.Get<Sprite>("art/icons/trendDown")] };
}

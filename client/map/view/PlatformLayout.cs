/*
 * Builds the element tree of one map platform and fills in the item component that goes with it.
 * Build picks the item type, figure size and extra parts from the platform's runtime type.
 * Obstacle and Treasure wrap the shared Platform method, which stacks the ring, uncleared and
 * cleared looks as layers and shows one or another by alpha. Offsets count from the centre of the
 * element, with y pointing up.
 */
using System.Numerics;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>The look of a platform: a disc for the pin, and a figure next to it.</summary>
internal sealed class PlatformLayout(MapPlan.Place place, float figureSize)
{
    private const float DiscSize = 112;

    /// <summary>How far the middle of a drawing lies above the ground that it stands on, as a share of its height.</summary>
    private const float DiscRise = 0.125f;

    /// <inheritdoc cref="DiscRise"/>
    private const float FigureRise = 0.33f;

    /// <summary>The middle of the figure, from the middle of the disc, with y pointing up.</summary>
    private Vector2 FigureOffset => new(place.FigureAt.X - place.At.X, place.At.Y - place.FigureAt.Y + figureSize * FigureRise);

    public static Element Build(MapNode_Platform platform, MapPlan.Place place, out MapNodeItem_Platform item)
    {
        // The number is the side of the figure, which also decides its lift: 232 * 0.33 is about
        // 77 for a stronghold, 124 * 0.33 about 41 for a barricade. A type without an arm throws,
        // so a new kind of platform needs one here.
        var element = platform switch
        {
            MapNode_Platform_Obstacle_Barricade => new PlatformLayout(place, 124).Obstacle<MapNodeItem_Platform_Obstacle_Barricade>("Barricade"),
            MapNode_Platform_Obstacle_Stronghold => new PlatformLayout(place, 232).Obstacle<MapNodeItem_Platform_Obstacle_Stronghold>("Stronghold"),
            MapNode_Platform_Treasure => new PlatformLayout(place, 104).Treasure(),
            MapNode_Platform_Spawn => new PlatformLayout(place, 112).Platform("Start", out MapNodeItem_Platform_Spawn _),
            _ => throw new InvalidOperationException($"A {platform.GetType().Name} has no look."),
        };
        // The arms create different item types, so the shared base is read back from the built
        // object.
        item = element.Object.GetComponent<MapNodeItem_Platform>()!;
        return element;
    }

    /// <summary>
    /// The lift is 112 * 0.125 = 14, which leaves the element's centre on the ground under the
    /// disc.
    /// </summary>
    private static Element<Image> Disc(string picture) => Ui.Image($"art/map/{picture}").Size(DiscSize, DiscSize).Place(Align.Center, 0, DiscSize * DiscRise);

    private static Element Group(float alpha, out CanvasGroup group, params Element[] content)
    {
        var element = Ui.Layer(content).Fill().With(out group);
        group.Alpha = alpha;
        return element;
    }

    private Element Obstacle<T>(string name) where T : MapNodeItem_Platform_Obstacle, new()
    {
        // The figure's middle plus half its size gives its top edge. With a figure of 232 placed
        // level with the disc, that is 76.56 + 116 = 192.56, and the price chip is centred 14
        // higher.
        var top = FigureOffset + new Vector2(0, figureSize / 2);
        var price = Parts.ChipText().WithSprites("Pulse").Back(Look.NightChip).Padding(12, 6).Place(Align.Center, top.X, top.Y + 14);
        // Starts inactive, so it takes activation, not a change of alpha, to show it.
        var mark = Ui.Layer(Ui.Text("!", Look.Strong.On(Palette.Card)).Place(Align.Center)).Back(new(Palette.Berry, 20, Palette.Card, 3)).Size(40, 40)
            .Place(Align.Center, FigureOffset.X + figureSize * 0.3f, FigureOffset.Y + figureSize * 0.1f).Inactive();
        var glow = Glow(Palette.Coral);
        var element = Platform(name, out T item, [price], [mark, glow]);
        (item.pulsePriceText, item.claimableMark, item.glowVfx) = (price.Component, mark.Object, glow.Component);
        return element;
    }

    private Element Treasure()
    {
        var glow = Glow(Palette.Sun);
        // Brings its own disc because it is drawn over both looks and has to cover them once its
        // alpha rises from 0.
        var open = Group(0, out var claimable, Disc("platform"), Figure(Assets.Get<Sprite>("art/map/chest-open")));
        var element = Platform("Treasure", out MapNodeItem_Platform_Treasure item, [], [open, glow]);
        (item.claimableGroup, item.glowVfx) = (claimable, glow.Component);
        return element;
    }

    /// <param name="whileUncleared">Goes with the uncleared look.</param>
    /// <param name="above">Is drawn over both looks.</param>
    private Element Platform<T>(string name, out T item, Element[]? whileUncleared = null, Element[]? above = null) where T : MapNodeItem_Platform, new()
    {
        // A platform starts uncleared, whatever its state, until the item changes the alphas.
        // Without a cleared figure the normal one is drawn again, but clearedIcon below still
        // receives the null.
        var element = Ui.Layer(
        [
            Group(0, out var border, Disc("platform-ring")),
            Group(1, out var uncleared, [Disc("platform"), Figure(place.Figure), .. whileUncleared ?? []]),
            Group(0, out var cleared, Disc("platform-cleared"), Figure(place.ClearedFigure ?? place.Figure)),
            .. above ?? [],
        ]).Size(DiscSize, 72).Name(name).With(out item);
        (item.borderGroups, item.unclearedGroup, item.clearedGroup) = ([border], uncleared, cleared);
        (item.StoryData, item.defaultIcon, item.clearedIcon) = (place.Story, place.Figure, place.ClearedFigure);
        // The handler binds to the item that With has just handed out, so it can only be attached
        // after the layer is built.
        return element.OnClick(item.OnTap);
    }

    private Element<Image> Figure(Sprite sprite) =>
        Ui.Image().Set(image => image.Sprite = sprite).Size(figureSize, figureSize).Place(Align.Center, FigureOffset.X, FigureOffset.Y);

    /// <summary>One burst of sparks, not a stream: a map at rest draws nothing.</summary>
    private Element<ParticleEffect> Glow(Color color) => Ui.Layer().Size(1, 1).Place(Align.Center, FigureOffset.X, FigureOffset.Y).To<ParticleEffect>()
        .Set(effect => effect.Style = new([color, Palette.Paper], Size: 20, Burst: 14, Life: 0.9f, Speed: 140, Picture: Assets.Get<Sprite>("art/map/glow")));
}

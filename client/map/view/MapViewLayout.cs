/*
 * Turns a plan into one element of the scenery's size, with paths, milestones and platforms
 * stacked over the picture. Platforms are registered in the view first, because each path looks up
 * its two ends there, and each path then sets its milestones along the line just made. The two
 * lists gather elements on the way and are read only when the layers are joined, so an instance
 * serves a single build. Plan points have y pointing down and lines have it pointing up, so y
 * changes sign at each crossing.
 */
using System.Numerics;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Builds a map view from a <see cref="MapPlan"/>: one item for each element of the map's content.</summary>
internal sealed class MapViewLayout(PathroverMapView view, MapPlan plan)
{
    private const int PointsPerBend = 8;

    /// <summary>A path ends this far before the middle of its platform; the pin's last move covers the rest.</summary>
    private const float LastStep = 20;

    private readonly List<Element> paths = [];
    private readonly List<Element> milestones = [];

    /// <exception cref="InvalidOperationException">A story doesn't fit its platform, or a path doesn't join two platforms.</exception>
    public static Element Build(PathroverMapView view, string planId) => new MapViewLayout(view, Assets.Get<MapPlan>(planId)).Build();

    /// <summary>Puts the middle of the element at a point of the plan.</summary>
    private static Element At(Element element, Vector2 point)
    {
        // The plan point (100, 250) becomes the offset (100, -250), and the pivot of one half puts
        // the element's middle there instead of a corner.
        element.Place(Align.TopLeft, point.X, -point.Y).Transform.Pivot = new(0.5f);
        return element;
    }

    /// <summary>A Catmull-Rom spline through the points, in a line's own space, where y points up.</summary>
    private static List<Vector2> Curve(List<Vector2> through)
    {
        List<Vector2> points = [];
        for (var i = 0; i + 1 < through.Count; i++)
        {
            // The curve needs a neighbour on either side of the stretch from b to c. At the ends
            // the index is clamped, so the first or last point is its own neighbour; with just two
            // points the samples then lie on a straight line.
            var (a, b, c, d) = (through[Math.Max(i - 1, 0)], through[i], through[i + 1], through[Math.Min(i + 2, through.Count - 1)]);
            for (var step = 0; step < PointsPerBend; step++)
            {
                var t = (float)step / PointsPerBend;
                // At t = 0 this is b, and it nears c as t nears 1, so the curve meets the given
                // points. The steps stop at 7/8 because the next stretch begins with c itself.
                points.Add(b + (c - a + (2 * a - 5 * b + 4 * c - d + (3 * (b - c) + d - a) * t) * t) * t / 2);
            }
        }
        var end = through[^1];
        // From (0, 0) to (100, 0) the last samples lie at about 79.7 and 91.6. The second is
        // within 20 of the end and goes, and a point at 80 closes the line. At least one sample
        // must lie further off than 20, as it gives the direction for that point.
        points.RemoveAll(point => Vector2.Distance(point, end) <= LastStep);
        points.Add(end + Vector2.Normalize(points[^1] - end) * LastStep);
        return points.ConvertAll(point => point with { Y = -point.Y });
    }

    /// <summary>
    /// The line ignores raycasts so that it doesn't take taps or drags. A positive down shifts it
    /// towards the bottom, which the shadow uses.
    /// </summary>
    private static Element<PolyLine> Line(List<Vector2> points, Color color, float width, float down = 0) =>
        Ui.Layer().Size(1, 1).Place(Align.TopLeft, 0, -down).To<PolyLine>()
            .Set(line => (line.Points, line.Color, line.Width, line.RaycastTarget) = (points, color, width, false));

    private Element Build()
    {
        (view.data, view.title, view.mapPinPrefab) = (plan.Map, plan.Title, Ui.Template<PlayerPin>());
        var elements = plan.Map.elementsDict.Values;
        // Sorting by y puts lower platforms later in the layer, over those behind them. ToList
        // matters: AddPlatform registers items as it runs, and a lazy query would leave them
        // unregistered when AddPath looks for them.
        var platforms = elements.OfType<MapNode_Platform>().OrderBy(platform => plan.Platforms[platform.ElementId].At.Y).Select(AddPlatform).ToList();
        foreach (var connection in elements.OfType<PlatformConnection>())
            AddPath(connection);
        var size = plan.Scenery.Size;
        return Ui.Layer([Ui.Image().Set(image => image.Sprite = plan.Scenery).Fill(), .. paths, .. milestones, .. platforms])
            .Size(size.X, size.Y).Place(Align.TopLeft);
    }

    private T Register<T>(T item, MapElement element) where T : MapElementItem
    {
        (item.Id, item.data, item.view) = (element.ElementId, element, view);
        view.elementsDict.Add(item.Id, item);
        return item;
    }

    private Element AddPlatform(MapNode_Platform platform)
    {
        var place = plan.Platforms[platform.ElementId];
        var element = PlatformLayout.Build(platform, place, out var item);
        // Registering comes first, so the item has its data when the story is checked. A mismatch
        // stops the whole build.
        if (!Register(item, platform).VerifyStoryDataCompatibleWithThisNode(place.Story, out var problem, out _))
            throw new InvalidOperationException($"{plan.Name}, {platform.ElementId}: {problem}");
        return At(element, place.At);
    }

    private void AddPath(PlatformConnection connection)
    {
        var (start, end) = (PlatformItem(connection.StartPlatform), PlatformItem(connection.EndPlatform!.ElementId));
        var bends = plan.Bends.GetValueOrDefault(connection.ElementId) ?? [];
        var points = Curve([plan.Platforms[start.Id].At, .. bends, plan.Platforms[end.Id].At]);

        // A player walks the first path of a platform; the others are drawn as side tracks.
        var isMain = start.data!.ConnectionsFrom[0] == connection;
        var line = isMain ? Line(points, Palette.Paper, 24) : Line(points, Palette.Paper.WithAlpha(0.55f), 7);
        // Starts empty and lies last among the lines, so the progress that the connector fills in
        // covers the track.
        var fill = Line(points, Palette.Coral, 12).Set(drawn => drawn.Fill = 0);
        Element[] lines = isMain
            ? [Line(points, Palette.Night.WithAlpha(0.2f), 24, down: 5), line, Line(points, Palette.SandEdge, 7).Set(dots => dots.DotGap = 17), fill]
            : [line.Set(dots => dots.DotGap = 15), fill];
        paths.Add(Ui.Layer(lines).Size(1, 1).Place(Align.TopLeft).Name("Path").With(out PlatformConnector connector));

        Register(connector, connection);
        (connector.lineRenderer, connector.fillRenderer, connector.customCurve) = (line.Component, fill.Component, bends.Count > 0);
        (connector.startPlatform, connector.endPlatform) = (start, end);
        // Asked once the renderers and both ends are set, but before either platform lists the
        // connector.
        if (connector.ShowBrokenPoints)
            throw new InvalidOperationException($"{plan.Name}, {connection.ElementId}: The path ends where it starts.");
        start.connectorsFrom.Add(connector);
        end.connectorsTo.Add(connector);
        // Comes after the renderer is assigned, since each milestone takes its position from it.
        foreach (var milestone in connection.Milestones)
            AddMilestone(milestone, connector, isMain);
    }

    private void AddMilestone(MapNode_Milestone milestone, PlatformConnector connector, bool isOnMainPath)
    {
        var hasReward = milestone is MapNode_Milestone_Collectable;
        // A gift measures 52 on the main path and 31.2 on a side track.
        var size = (hasReward ? 52 : 34) * (isOnMainPath ? 1 : 0.6f);
        var element = Ui.Layer(
            Ui.Image(hasReward ? "art/map/milestone-gift" : "art/map/milestone-empty").Fill().With(out CanvasGroup uncleared),
            Ui.Image("art/map/milestone-full").Fill().With(out CanvasGroup cleared)).Size(size, size).Name("Milestone");
        var item = hasReward ? element.Object.AddComponent<MapNodeItem_Milestone_Collectable>() : element.Object.AddComponent<MapNodeItem_Milestone>();

        // Adding the item first makes the count its number on the path, starting at 1. On a path
        // four milestone spacings long, the second gets 2 / 4 = 0.5. Milestones must therefore
        // come in path order.
        connector.milestones.Add(Register(item, milestone));
        (item.connector, item.percent) = (connector, connector.milestones.Count * MapNode_Milestone.MilesPerMilestone / connector.data!.Miles);
        (item.unclearedGroup, item.clearedGroup, cleared.Alpha) = (uncleared, cleared, 0);
        // The point comes in the line's space, so y is turned back for At, which expects plan
        // points.
        var point = connector.lineRenderer.PointAt(item.percent);
        milestones.Add(At(element, point with { Y = -point.Y }));
    }

    private MapNodeItem_Platform PlatformItem(string id) => (MapNodeItem_Platform)view.elementsDict[id];
}

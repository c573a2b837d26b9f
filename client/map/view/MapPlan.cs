using System.Numerics;

namespace Trailvex.Client.Map;

/// <summary>Where the elements of a map stand in its scenery. Points count from the scenery's top left corner, with y pointing down.</summary>
public class MapPlan : Asset, IAuthoredCheck
{
    public PathroverMap Map = null!;

    /// <summary>The map's name for players.</summary>
    public string Title = "";

    /// <summary>As wide as the screen and as high as the map.</summary>
    public Sprite Scenery = null!;

    /// <summary>By element id.</summary>
    public Dictionary<string, Place> Platforms = [];

    /// <summary>The points that a path curves through between its platforms, by element id. A path without any is straight.</summary>
    public Dictionary<string, List<Vector2>> Bends = [];

    public IEnumerable<string> Check() =>
    [
        .. Map.elementsDict.Values.OfType<MapNode_Platform>().Where(platform => !Platforms.ContainsKey(platform.ElementId))
            .Select(platform => $"The platform {platform.ElementId} has no place."),
        .. Platforms.Keys.Concat(Bends.Keys).Where(id => !Map.elementsDict.ContainsKey(id)).Select(id => $"The map has no element {id}."),
    ];

    public class Place
    {
        /// <summary>Where the pin stands.</summary>
        public Vector2 At;

        /// <summary>The obstacle, chest or signpost of the platform.</summary>
        public Sprite Figure = null!;

        public Sprite? ClearedFigure;

        /// <summary>The middle of the figure's base: beside or behind the pin, which would hide it otherwise.</summary>
        public Vector2 FigureAt;

        public PlatformStoryData? Story;
    }
}

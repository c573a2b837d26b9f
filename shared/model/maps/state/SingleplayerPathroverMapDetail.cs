/*
 * Holds the state of a map in play: its times, its player and the graph of elements that starts at
 * RootNode. Two values are derived on first use and then kept: the index of elements by id and the
 * game data for ContentId. Setting RootNode or ContentId drops the value derived from it, and the
 * next read derives it again.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The map that a player is on, as the backend keeps it.</summary>
public class SingleplayerPathroverMapDetail : BaseJsonObject, ISingleplayerMapContext
{
    private string contentId = "";
    private PathroverMap? content;
    /// <summary>
    /// A flag of its own, because a null content can mean not looked up as well as not found.
    /// </summary>
    private bool contentLookedUp;
    private MapPlatformNodeDetail? rootNode;
    private Dictionary<string, MapElementDetail>? nodeMap;

    public string InstanceId { get; set; } = "";
    public DateTimeOffset StartTime { get; set; }
    public DateTimeOffset EndTime { get; set; }
    public SingleplayerPathroverMapPlayerDetail? Player { get; set; }

    public string ContentId
    {
        get => contentId;
        set
        {
            contentId = value;
            content = null;
            contentLookedUp = false;
        }
    }

    /// <summary>The root of the tree of elements.</summary>
    public MapPlatformNodeDetail? RootNode
    {
        get => rootNode;
        set
        {
            rootNode = value;
            // The index is dropped when the root is replaced, not when elements are linked later,
            // so complete the graph before NodeMap is first read.
            nodeMap = null;
        }
    }

    /// <summary>Every element that can be reached from the root, by id.</summary>
    [JsonIgnore]
    public Dictionary<string, MapElementDetail> NodeMap
    {
        get
        {
            if (nodeMap is null)
            {
                nodeMap = [];
                RootNode?.MapElementToDictionary(nodeMap);
            }
            return nodeMap;
        }
    }

    [JsonIgnore]
    public PathroverMap? Content
    {
        get
        {
            if (!contentLookedUp)
            {
                content = SharedGameDataControllerProvider.Instance.Get<PathroverMap>(ContentId);
                // Set after the call, so a lookup that throws is tried again, while a null result
                // is kept.
                contentLookedUp = true;
            }
            return content;
        }
    }

    [JsonIgnore] public string TheMapId => ContentId;
    [JsonIgnore] public PathroverMap? TheMap => Content;

    IMapPlayerContext? ISingleplayerMapContext.Player => Player;
    /// <summary>
    /// The cast throws if the root is not a spawn node; a null root stays null.
    /// </summary>
    IMapSpawnNodeContext? ISingleplayerMapContext.RootNode => (IMapSpawnNodeContext?)RootNode;

    public IMapElementContext? GetMapElement(string id) => NodeMap.GetValueOrDefault(id);

    /// <summary>
    /// Null both for an unknown id and for an element of another type.
    /// </summary>
    public Telement? GetMapElement<Telement>(string id) where Telement : class, IMapElementContext => GetMapElement(id) as Telement;
}

/*
 * Builds the map on which the state tests run and stands in for the client's map controller. The
 * platforms exist first; the constructor then joins them with paths, places the player and
 * registers the matching content. Path lengths live in that content and are found through equal
 * ids, so both sides must be built together. The map registers itself as the one current
 * controller, so map elements queue their actions here. Since that registration is static, a map
 * must be disposed before another is used.
 */
namespace OskelShared.Tests;

/// <summary>
/// A map with a fork: start —2 miles→ barricade —1 mile→ treasure, and start → stronghold. The player has run 1.5 km
/// of the first path.
/// </summary>
internal sealed class TravelledMap : IClientPathroverMapsController, IDisposable
{
    private readonly TestContent content;

    public TravelledMap()
    {
        var definition = new PathroverMap { Id = "map" };
        Detail = new SingleplayerPathroverMapDetail { InstanceId = "run", ContentId = "map", RootNode = Start };
        Detail.Player = new() { MapDetail = Detail, CurrentMapElementId = "first", PreviousMapElementId = "start", TotalDistance = new DistanceValue(1.5f) };

        // These calls need Detail, which the paths point back to, and the definition, to which
        // they add their lengths.
        First = Connect("first", 2, Start, Barricade);
        Second = Connect("second", 1, Barricade, Treasure);
        Fork = Connect("fork", 1, Start, Stronghold);
        First.Distance = new DistanceValue(1.5f);
        Milestone = new() { ElementId = "milestone", PathDetail = First, CanCollectReward = true, Reward = new PlayerExpRunReward { Quantity = 10 } };
        // The key must equal the milestone's own ElementId.
        First.Milestones["milestone"] = Milestone;
        // The chosen paths lead to the treasure. The fork stays unchosen, which keeps the
        // stronghold off the way ahead.
        Start.ChosenPath = First;
        Barricade.ChosenPath = Second;
        // The platforms were created by their property initializers, before Detail existed, so
        // they get their link to it here.
        foreach (var platform in new MapPlatformNodeDetail[] { Start, Barricade, Treasure, Stronghold })
            platform.MapDetail = Detail;

        content = new TestContent(definition);
        ClientPathroverMapsControllerProvider.Instance = this;

        // Enters the path in the definition and at both of its ends, so that it can be followed
        // from either platform.
        PlatformConnectionDetail Connect(string id, float miles, MapPlatformNodeDetail from, MapPlatformNodeDetail to)
        {
            definition.elementsDict[id] = new PlatformConnection { ElementId = id, Miles = miles };
            var path = new PlatformConnectionDetail { ElementId = id, MapDetail = Detail, FromNode = from, ToNode = to };
            from.PathsFrom.Add(path);
            to.PathsTo.Add(path);
            return path;
        }
    }

    public SingleplayerPathroverMapDetail Detail { get; }
    public MapSpawnPlatformNodeDetail Start { get; } = new() { ElementId = "start" };
    /// <summary>
    /// One point of health is left, so the barricade is uncleared but a single hit is enough. Each
    /// list holds one reward, which the tests count.
    /// </summary>
    public MapBarricadeObstaclePlatformNodeDetail Barricade { get; } =
        new() { ElementId = "barricade", Health = 1, StartingHealth = 3, Rewards = [new PlayerExpRunReward()], AdRewards = [new PlayerExpRunReward()] };
    public MapTreasurePlatformNodeDetail Treasure { get; } = new()
    {
        ElementId = "treasure",
        RewardOptions = { ["coins"] = new CurrencyRunReward { Quantity = 200 } },
    };
    public MapStrongholdObstaclePlatformNodeDetail Stronghold { get; } = new() { ElementId = "stronghold", Health = 5 };
    public PlatformConnectionDetail First { get; }
    public PlatformConnectionDetail Second { get; }
    public PlatformConnectionDetail Fork { get; }
    public MapCollectableMilestoneNodeDetail Milestone { get; }

    /// <summary>What has been queued for the backend.</summary>
    public List<string> Queued { get; } = [];

    /// <summary>
    /// Every read gives a new stub, but they all write to the same list, so no action is lost
    /// between reads.
    /// </summary>
    IClientMapActionQueueManager IClientPathroverMapsController.ActionQueue => Stub.Of<IClientMapActionQueueManager>(new Queue(Queued));

    public void Dispose()
    {
        // Takes the controller out of its static place, so that later tests do not queue actions
        // on a finished map.
        ClientPathroverMapsControllerProvider.Instance = null;
        content.Dispose();
    }

    /// <summary>
    /// Turns each action into a readable line and completes at once, so awaiting callers go
    /// straight on. The flush argument is ignored.
    /// </summary>
    private sealed class Queue(List<string> queued)
    {
        public FrameTask EnqueueSelectTreasure(string element, string option, bool flush) => Add($"choose {option} at {element}");
        public FrameTask EnqueueSetPath(string element, bool flush) => Add($"take {element}");
        public FrameTask EnqueueUpdateLastSeenState(string element, bool flush) => Add($"seen {element}");
        public FrameTask EnqueueCollectMilestone(string path, string milestone, bool flush) => Add($"collect {milestone} on {path}");
        public FrameTask EnqueueClaimClearNode(string element, bool flush) => Add($"claim {element}");
        public FrameTask EnqueueUseItem(string element, string item, bool flush) => Add($"use {item} at {element}");
        public FrameTask EnqueueClaimAdReward(string element, bool flush) => Add($"claim ad bonus of {element}");

        private FrameTask Add(string action)
        {
            queued.Add(action);
            return FrameTask.CompletedTask;
        }
    }
}

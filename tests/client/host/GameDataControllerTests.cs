/*
 * Checks how GameDataController finds loaded content by id and type, tries a failed load again and
 * releases cached assets. Assets.Store is static, so the constructor points it at the test's own
 * content folder, and Dispose puts the former store back before that folder is disposed. Tests
 * that load content add the assets first, then create the controller and a TestGame around it, and
 * step the game's host until the load has ended.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

public sealed class GameDataControllerTests : IDisposable
{
    private readonly ContentFolder content = new();
    private readonly AssetStore before = Assets.Store;

    public GameDataControllerTests() => Assets.Store = content.Store;

    public void Dispose()
    {
        Assets.Store = before;
        content.Dispose();
    }

    [Fact]
    public void Content_is_found_by_its_id_and_its_kind()
    {
        // SameId repeats the id and type of First, and NoId has no id. Neither turns up in the
        // list at the end, so the first asset with an id wins and one without an id is left out.
        content
            .Add("a/First.json", """{ "$type": "GameDataTag", "$labels": ["game-data"], "id": "1" }""")
            .Add("b/SameId.json", """{ "$type": "GameDataTag", "$labels": ["game-data"], "id": "1" }""")
            .Add("c/NoId.json", """{ "$type": "GameDataTag", "$labels": ["game-data"] }""")
            .Add("d/Coins.json", """{ "$type": "VirtualCurrency", "$labels": ["game-data"], "id": "2" }""");
        var data = new GameDataController();
        using var game = new TestGame(data);

        game.Host.Run(data.LoadGameDataOperation.RunningTask!.AsFrameTask());

        Assert.Equal("First", data.Get<GameDataTag>("1")!.Name);
        // Asking by the base type GameData finds the VirtualCurrency, while GameDataTag with the
        // same id gives null rather than a failed cast.
        Assert.Equal("Coins", data.Get<GameData>("2")!.Name);
        Assert.Null(data.Get<GameDataTag>("2"));
        Assert.Null(data.Get<GameDataTag>("3"));
        Assert.Null(data.Get<GameDataTag>(null));
        Assert.Equal(["First", "Coins"], data.GetAllOfType<GameData>().Select(asset => asset.Name));
    }

    [Fact]
    public void A_failed_load_is_tried_again_by_the_next_start()
    {
        content.Add("Broken.json", """{ "$type": "GameDataTag", "$labels": ["game-data"], "nonsense": 1 }""");
        var data = new GameDataController();
        using var game = new TestGame(data);
        var first = Assert.Single(data.CreateOperations());
        first.Run();
        // Stepping only until the task completes leaves its exception unthrown, so that the test
        // can look at the faulted state.
        game.Host.StepUntil(() => first.RunningTask!.IsCompleted);
        Assert.True(first.RunningTask!.IsFaulted);

        var second = Assert.Single(data.CreateOperations());

        Assert.NotSame(first, second);
        // The second operation has not failed, so asking again must return it instead of starting
        // another load.
        Assert.Same(second, Assert.Single(data.CreateOperations()));
    }

    [Fact]
    public void References_are_released_with_the_registry()
    {
        var data = new GameDataController();
        using var game = new TestGame(data);
        var reference = new Reference();

        data.RegisterGameDataAssetRefForCleanupLater(reference);
        data.Initialize();
        game.Host.Run(data.Dispose());
        // The second disposal must find nothing left to release, which keeps the count at one.
        game.Host.Run(data.Dispose());

        Assert.Equal(1, reference.Releases);
        Assert.Same(data, SharedGameDataControllerProvider.Instance);
    }

    [Fact]
    public void Portraits_and_run_graphs_are_released_with_the_registry()
    {
        content
            .Add("Face.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8"/></svg>""")
            .Add("Graph.json", """{ "$type": "RunGraph" }""")
            .Add("Intro.json", """{ "$type": "IntroObjective", "$labels": ["game-data"], "id": "1", "PortraitReference": "Face" }""")
            .Add("Mission.json", """{ "$type": "ContentDefinition", "$labels": ["game-data"], "id": "2", "GraphReferences": ["Graph"] }""");
        var data = new GameDataController();
        using var game = new TestGame(data);
        game.Host.Run(data.LoadGameDataOperation.RunningTask!.AsFrameTask());
        // Both references are taken before the disposal, because their caches are examined after
        // it.
        var (portrait, graph) = (data.Get<BaseObjective>("1")!.PortraitReference!, data.Get<ContentDefinition>("2")!.GraphReferences[0]);
        game.Host.Run(portrait.LoadCached());
        game.Host.Run(graph.LoadCached());

        game.Host.Run(data.Dispose());

        Assert.Null(portrait.Cached);
        Assert.Null(graph.Cached);
    }

    private sealed class Reference : IGameDataAssetReferenceCached
    {
        public int Releases;

        public FrameTask ReleaseCached()
        {
            Releases++;
            return default;
        }
    }
}

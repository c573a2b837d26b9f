/*
 * Exercises the loading, activation and unloading of scenes on a TestHost whose frames the tests
 * step by hand. Two static builders are registered under scene names, and the tests load them
 * through Scenes by those names. Actor keeps a log of life-cycle messages that Take hands over,
 * which shows whether a scene has woken. That log and the list of preparations are static, so they
 * outlive a single test.
 */
namespace Trailvex.Engine.Tests;

public sealed class SceneTests : IDisposable
{
    private static readonly List<string> prepared = [];
    private readonly TestHost host = new();

    /// <summary>
    /// Discards what an earlier test left in the shared log.
    /// </summary>
    public SceneTests() => Actor.Take();

    public void Dispose() => host.Dispose();

    [Scene("Hall")]
    private static Element Hall()
    {
        var root = new SceneObject("hall");
        root.AddComponent<Actor>();
        return new(root);
    }

    [Scene("Broken")]
    private static Element Broken() => throw new FormatException("no such wall");

    [BeforeFirstScene(2)]
    private static void Second() => prepared.Add("second");

    [BeforeFirstScene(1)]
    private static void First() => prepared.Add("first");

    [Fact]
    public void Held_scenes_stay_dormant_until_they_are_allowed()
    {
        var load = Scenes.LoadAsync("Hall", activate: false);
        host.Step(frames: 3);
        // A held load stops at 0.9, however many frames pass; activation brings the rest.
        Assert.Equal(0.9f, load.Progress);
        Assert.False(load.IsDone);
        Assert.False(Scenes.IsLoaded("Hall"));
        Assert.Equal("", Actor.Take());
        load.AllowActivation = true;
        host.Step();
        Assert.True(load.IsDone);
        Assert.Equal("Hall", Scenes.Active);
        Assert.Equal("Hall Awake, Hall OnEnable", Actor.Take());
    }

    [Fact]
    public void Of_two_copies_the_older_one_goes_first_and_kept_objects_stay()
    {
        var old = Scenes.LoadAsync("Hall");
        host.Run(Wait(old));
        var kept = new SceneObject("kept", SceneObject.Find("Hall")!.Transform);
        SceneObject.KeepAcrossScenes(kept);
        // Made while the older copy is the only scene, so it disappears with that copy at the
        // first unload.
        var loose = new SceneObject("loose");
        host.Run(Wait(Scenes.LoadAsync("Hall")));
        Scenes.SetActive("Hall");
        Assert.Equal(2, SceneObject.FindAll<Actor>().Count);

        host.Run(Scenes.UnloadAsync("Hall"));
        Assert.True(Scenes.IsLoaded("Hall"));
        Assert.False(loose.Exists());
        Assert.Same(kept, SceneObject.Find("kept"));
        Assert.Equal("Hall", Scenes.Active);
        // The handle stands for the older copy alone, so it is refused although a scene named Hall
        // is still loaded.
        Assert.Throws<ArgumentException>(() => Scenes.UnloadAsync(old));
        host.Run(Scenes.UnloadAsync("Hall"));
        Assert.Throws<ArgumentException>(() => Scenes.UnloadAsync("Hall"));
        Assert.Null(SceneObject.FindAny<Actor>());
        Assert.True(kept.Exists());
    }

    [Fact]
    public void A_dormant_scene_can_be_given_up()
    {
        var load = Scenes.LoadAsync("Hall", activate: false);
        host.Step(frames: 2);
        Scenes.UnloadAsync(load);
        // Permission that comes after the unload must wake nothing.
        load.AllowActivation = true;
        host.Step(frames: 2);
        Assert.False(Scenes.IsLoaded("Hall"));
        Assert.Equal("", Actor.Take());
    }

    [Fact]
    public void A_missing_scene_is_named_and_a_broken_one_fails_its_load()
    {
        Assert.Contains("Cellar", Assert.Throws<ArgumentException>(() => Scenes.LoadAsync("Cellar")).Message);
        using var log = new EngineLogTail();
        Assert.Throws<FormatException>(() => host.Run(Wait(Scenes.LoadAsync("Broken"))));
        Assert.Contains("no such wall", Assert.Single(log.Texts));
    }

    [Fact]
    public void Preparations_run_once_in_order_before_the_first_scene()
    {
        // Other tests load scenes too and may already have filled the static list.
        prepared.Clear();
        Scenes.LoadAsync("Hall");
        Scenes.LoadAsync("Hall");
        // No frame was stepped, so the preparations ran inside LoadAsync. They follow the
        // attribute's number, not the order of declaration, and the second load adds nothing.
        Assert.Equal(["first", "second"], prepared);
    }

    private static async FrameTask Wait(SceneLoad load) => await load;
}

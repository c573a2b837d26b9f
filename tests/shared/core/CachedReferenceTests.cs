/*
 * Tests typed asset references against a content folder whose store replaces the global
 * Assets.Store while a test runs. xUnit creates a new instance per test, so each one starts with
 * its own host, registry and folder. A load does not finish until the host runs or steps, which
 * lets the tests look at the state between its start and its end.
 */
namespace OskelShared.Tests;

public sealed class CachedReferenceTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly TestContent registry = new();
    /// <summary>
    /// Field initializers run before the constructor body, so this holds the earlier store and not
    /// the one of content.
    /// </summary>
    private readonly AssetStore before = Assets.Store;
    private readonly ContentFolder content = new ContentFolder()
        .Add("a.json", """{ "$type": "GameDataTag", "id": "a" }""")
        .Add("b.json", """{ "$type": "GameDataTag", "id": "b" }""")
        .Add("sun.svg", """<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4"><rect width="4" height="4"/></svg>""")
        .Add("moon.svg", """<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4"><circle r="2"/></svg>""");

    public CachedReferenceTests() => Assets.Store = content.Store;

    public void Dispose()
    {
        // The global goes back first, so it no longer refers to content's store when content is
        // disposed.
        Assets.Store = before;
        registry.Dispose();
        host.Dispose();
        content.Dispose();
    }

    [Fact]
    public void Callers_share_one_load_until_the_asset_is_released()
    {
        var reference = new GameDataTagAssetReference("a");
        Assert.Empty(registry.References);

        var first = reference.LoadCached();
        var second = reference.LoadCached();
        // Both loads are still pending here, as the host has not run yet.
        Assert.Null(reference.Cached);
        Assert.Same(host.Run(first), host.Run(second));
        Assert.Equal("a", reference.Cached!.Id);
        Assert.Same(reference, Assert.Single(registry.References));

        host.Run(reference.ReleaseCached());
        Assert.Null(reference.Cached);
        // Releasing with nothing cached must complete quietly. The load after it adds a second
        // registry entry to the one left by the shared load, hence the count of 2.
        host.Run(reference.ReleaseCached());
        host.Run(reference.LoadCached());
        Assert.Equal(2, registry.References.Count);
    }

    [Fact]
    public void A_release_waits_for_the_running_load()
    {
        var reference = new GameDataTagAssetReference("a");
        var load = reference.LoadCached();
        var release = reference.ReleaseCached();
        Assert.False(release.IsCompleted);
        host.Run(release);
        Assert.Equal("a", host.Run(load).Id);
        Assert.False(reference.Handle.IsValid);
    }

    [Fact]
    public void A_failed_load_is_reported_each_time_and_can_be_released()
    {
        var reference = new GameDataTagAssetReference("missing");
        Assert.ThrowsAny<Exception>(() => host.Run(reference.LoadCached()));
        Assert.ThrowsAny<Exception>(() => host.Run(reference.LoadCached()));

        // The file now exists but holds unfinished JSON, so the load still fails. The release that
        // waits for it must complete normally, and the error comes out of the load alone.
        content.Add("missing.json", "{");
        var load = reference.LoadCached();
        host.Run(reference.ReleaseCached());
        Assert.ThrowsAny<Exception>(() => host.Run(load));
        Assert.False(reference.Handle.IsValid);
    }

    [Fact]
    public void Progress_ends_at_one()
    {
        var reference = new GameDataTagAssetReference("a");
        var progress = new List<float>();
        host.Run(reference.LoadCached(progress.Add));
        Assert.Equal(1, progress[^1]);

        progress.Clear();
        host.Run(reference.LoadCached(progress.Add));
        // The list was cleared, so this proves that a cached asset reports a single value, 1.
        Assert.Equal([1], progress);
    }

    [Fact]
    public void Several_assets_are_used_together_and_at_once_when_loaded()
    {
        GameDataTagAssetReference a = new("a"), b = new("b");
        host.Run(a.LoadCached());
        var calls = new List<string>();

        (a, b).LoadAndThen((first, second) => calls.Add(first.Id + second.Id));
        Assert.Empty(calls);
        host.StepUntil(() => calls.Count > 0);
        (a, b).LoadAndThen((first, second) => calls.Add(second.Id + first.Id));
        // The first callback had to wait for b. The second ran inside its own call, with no host
        // step in between.
        Assert.Equal(["ab", "ba"], calls);
    }

    [Fact]
    public void An_image_shows_the_sprite_it_was_asked_for_last()
    {
        var image = new SceneObject("picture").AddComponent<Image>();
        SpriteAssetReference sun = new("sun"), moon = new("moon");
        host.Run(moon.LoadCached());

        sun.LoadAndAssignSprite(image);
        moon.LoadAndAssignSprite(image);
        Assert.Same(moon.Cached, image.Sprite);
        host.StepUntil(() => sun.Cached is not null);
        // One more step lets a late assignment from the finished sun load run, which must not
        // replace the moon.
        host.Step();
        Assert.Same(moon.Cached, image.Sprite);
    }
}

/*
 * Checks when AssetStore loads, shares, enables, disables and destroys assets. The turns field
 * installs itself as the synchronisation context, so work posted by a load runs only when a test
 * calls Next or Run; the tests with a TestHost let its frames drive the load instead. A handle
 * stands for one use of an asset, and releasing the last use disables the asset but keeps the
 * object. The tests see this in Lamp's Calls list, which records the callbacks in order.
 */
namespace Trailvex.Engine.Tests;

public sealed class AssetLifeTests : IDisposable
{
    private readonly ContentFolder content = new();
    private readonly AssetStore before = Assets.Store;
    private readonly Turns turns = new();

    /// <summary>
    /// The global store and the synchronisation context outlive a test, so both are put back.
    /// </summary>
    public void Dispose()
    {
        Assets.Store = before;
        turns.Dispose();
        content.Dispose();
    }

    private AssetStore Store => content.Store;

    [Fact]
    public void A_load_is_valid_at_once_and_done_in_the_next_turn()
    {
        content.Add("A.json", """{ "$type": "Lamp" }""");
        var reference = new AssetReference<Lamp>("A");
        // The reference has not been loaded, so its handle is not valid and asking for its state
        // throws.
        Assert.Throws<InvalidOperationException>(() => reference.Handle.IsDone);

        var handle = Store.LoadAsync<Lamp>("A");
        Assert.Equal((true, false, AssetStatus.None, null), (handle.IsValid, handle.IsDone, handle.Status, handle.Result));
        turns.Next();
        Assert.Equal((true, AssetStatus.Succeeded, "A"), (handle.IsDone, handle.Status, handle.Result!.Name));

        // An asset that is already loaded is returned synchronously.
        Assert.Same(handle.Result, Store.LoadAsync<Lamp>("A").Result);
    }

    [Fact]
    public void The_last_release_disables_and_a_new_load_gives_the_same_object()
    {
        content.Add("A.json", """{ "$type": "Lamp", "Next": "B" }""")
            .Add("B.json", """{ "$type": "Lamp", "Next": "A" }""")
            .Add("P.json", """{ "$type": "Post", "Lamp": "B" }""");
        // Two loads of A are two uses, and both have to be released before A can be disabled.
        var first = Loaded<Lamp>("A");
        var second = Loaded<Lamp>("A");
        var post = Loaded<Post>("P");
        var (a, b) = (first.Result!, first.Result!.Next!);

        Store.Release(first);
        Store.Release(second);
        Assert.False(first.IsValid);
        Assert.Throws<InvalidOperationException>(() => Store.Release(first));
        // The post still uses B, and through it A.
        Assert.DoesNotContain("disable", a.Calls);

        Store.Release(post);
        // Only the post kept the two lamps in use. That A and B refer to each other does not hold
        // them.
        Assert.Equal(["load with a lamp", "enable", "disable"], a.Calls);
        Assert.Equal(a.Calls, b.Calls);

        // The object was kept, so it is enabled again but gets no second "load with" entry.
        Assert.Same(a, Loaded<Lamp>("A").Result);
        Assert.Equal(["load with a lamp", "enable", "disable", "enable"], a.Calls);

        Store.Close();
        Assert.Equal(["disable", "destroy"], b.Calls[^2..]);
    }

    [Fact]
    public void A_reference_loads_once_until_released()
    {
        content.Add("A.json", """{ "$type": "Lamp", "Spare": "B" }""").Add("B.json", """{ "$type": "Lamp" }""");
        var spare = Store.Get<Lamp>("A").Spare;
        Assert.Equal((true, "B", false), (spare.HasId, spare.AssetId, spare.Handle.IsValid));

        var handle = spare.LoadAsync();
        // A repeated load of the same reference adds no further use: one Release ends it, and
        // another one throws.
        spare.LoadAsync();
        turns.Next();
        Assert.Same(Store.Get<Lamp>("B"), handle.Result);

        spare.Release();
        Assert.False(spare.Handle.IsValid);
        Assert.False(handle.IsValid);
        Assert.Throws<InvalidOperationException>(spare.Release);
    }

    [Fact]
    public void A_reference_tries_again_after_a_failed_load()
    {
        content.Add("A.json", """{ "$type": "Lamp", "Label": 1 }""");
        // The reference is made by hand and not read from a file, so it is this setting that leads
        // it to the test's folder.
        Assets.Store = Store;
        var reference = new AssetReference<Lamp>("A");
        reference.LoadAsync();
        turns.Next();
        Assert.Equal((AssetStatus.Failed, null), (reference.Handle.Status, reference.Handle.Result));

        content.Add("A.json", """{ "$type": "Lamp", "Label": "whole" }""");
        // A failed load needs no Release first; this call starts a new one, which reads the mended
        // file.
        reference.LoadAsync();
        turns.Next();
        Assert.Equal("whole", reference.Handle.Result!.Label);
    }

    [Fact]
    public void A_load_that_was_released_before_its_turn_leaves_nothing_in_use()
    {
        content.Add("A.json", """{ "$type": "Lamp" }""");
        var handle = Store.LoadAsync<Lamp>("A");
        // Taken before the release, which makes the handle invalid. A waiter is then cancelled and
        // not left waiting.
        var awaiter = handle.GetAwaiter();

        Store.Release(handle);
        turns.Next();

        Assert.Throws<TaskCanceledException>(() => awaiter.GetResult());
    }

    [Fact]
    public void Labels_are_united_and_each_asset_comes_once_by_id()
    {
        content.Add("b/Two.json", """{ "$type": "Lamp", "$labels": ["day", "night"] }""").Add("a/One.json", """{ "$type": "Lamp", "$labels": ["night"] }""")
            .Add("c/Three.json", """{ "$type": "Lamp" }""").Add("d/Four.json", """{ "$type": "Lamp", "$labels": ["day"] }""");

        // Two carries both labels but comes once, and the result is sorted by id, whatever the
        // order of labels or files.
        var all = Store.LoadAllAsync<Lamp>("day", "night");
        turns.Run(all.Load.Task);
        Assert.Equal(["a/One", "b/Two", "d/Four"], all.Result!.Select(lamp => lamp.AssetId));

        // Taken out of the result first, because Release makes the handle invalid.
        var one = all.Result![0];
        Store.Release(all);
        Assert.Equal("disable", one.Calls[^1]);
    }

    [Fact]
    public void When_one_of_many_is_broken_the_load_names_it_and_keeps_none()
    {
        content.Add("A.json", """{ "$type": "Lamp", "$labels": ["day"] }""").Add("B.json", """{ "$type": "Lamp", "$labels": ["day"], "Label": 1 }""")
            .Add("C.json", """{ "$type": "Lamp", "$labels": ["day"], "Hours": 1 }""");

        var all = Store.LoadAllAsync<Lamp>("day");
        var task = all.Load.Task;
        // Run waits for the end of the task without throwing its exception, so the failure can be
        // examined below.
        turns.Run(task);

        Assert.Equal(AssetStatus.Failed, all.Status);
        Assert.Contains("B.json:1: Label", task.Exception!.InnerException!.Message);
        Assert.Contains("C.json:1: Hours", task.Exception!.InnerException!.Message);
        // There is no "disable" in the list, so the failed load did not enable A and take it back.
        // Next is null here, which leaves the text after "load with " empty.
        Assert.Equal(["load with ", "enable"], Loaded<Lamp>("A").Result!.Calls);
        Store.Release(all);

        // The mended files carry no labels, yet the load below finds three assets: the labels the
        // store read earlier still count.
        content.Add("B.json", """{ "$type": "Lamp" }""").Add("C.json", """{ "$type": "Lamp" }""");
        var again = Store.LoadAllAsync<Lamp>("day");
        turns.Run(again.Load.Task);
        Assert.Equal(3, again.Result!.Count);
    }

    [Fact]
    public void A_large_load_spans_frames_and_shares_its_assets_with_other_loads()
    {
        // The lamps form a ring in which 2999 points back to 0000. With four digits the order by
        // id equals the order by number, so index 2999 of the result is the lamp "2999".
        for (var i = 0; i < 3000; i++)
            content.Add(
                $"{i:D4}.json",
                $$"""
                { "$type": "Lamp", "$labels": ["all"], "Next": "{{(i + 1) % 3000:D4}}",
                  "Oil": { "$type": "SumAmount", "Parts": [{ "$type": "FixedAmount" }] } }
                """);
        // Runs to its end first, so the single turn below belongs to the large load and the
        // request for one lamp comes in after it has begun.
        turns.Run(Store.InitializeAsync().Load.Task);

        var all = Store.LoadAllAsync<Lamp>("all");
        turns.Next();
        var lamp = Loaded<Lamp>("2999");
        Assert.Equal("0000", lamp.Result!.Next!.Name);
        turns.Run(all.Load.Task);

        Assert.Same(lamp.Result, all.Result![2999]);
    }

    [Fact]
    public void A_service_reads_the_same_content_without_pictures()
    {
        content.Add("P.json", """{ "$type": "Sign", "Picture": "art/Arrow", "Height": 4 }""").Add("art/Arrow.sketch", "->");

        Assert.Equal("->", Store.Get<Sign>("P").Picture!.Lines);
        // A second store over the same folder: with dataOnly it leaves Picture null but still
        // reads Height.
        var sign = new AssetStore(content.Path, dataOnly: true).Get<Sign>("P");
        Assert.Equal((null, 4), (sign.Picture, sign.Height));
    }

    [Fact]
    public void An_instance_of_a_layout_is_given_back_once()
    {
        using var host = new TestHost();
        var notice = host.Run(Store.InstantiateAsync("ui/tests/Notice"));
        Assert.Same(notice, SceneObject.Find("Notice(Clone)"));

        Store.ReleaseInstance(notice);
        // The instance is gone only once a frame has passed, so the step must come before the
        // check.
        host.Step();

        Assert.False(notice.Exists());
        Assert.Throws<ArgumentException>(() => Store.ReleaseInstance(notice));
    }

    [Fact]
    public void Progress_is_told_once_a_frame_and_ends_at_one()
    {
        content.Add("A.json", """{ "$type": "Lamp" }""");
        using var host = new TestHost();
        var told = new List<float>();

        host.Run(Store.LoadAsync<Lamp>("A").WithProgress(told.Add));

        Assert.Equal([0, 1], told);
    }

    /// <summary>
    /// Loads an asset and runs turns until the load has ended. The handle counts as a use that the
    /// caller has to release. A failed load does not throw here but leaves Result null.
    /// </summary>
    private AssetHandle<T> Loaded<T>(string id) where T : EngineObject
    {
        var handle = Store.LoadAsync<T>(id);
        turns.Run(handle.Load.Task);
        return handle;
    }
}

/// <summary>
/// The name given here is the id that the test passes to InstantiateAsync; no file is added for it.
/// </summary>
[Template("ui/tests/Notice")]
public class Notice : Component, ILayout<Notice>
{
    public static Element Layout(Notice v) => Ui.Layer();
}

public class Sign : Asset
{
    public int Height;
    public Sketch? Picture;
}

public class Sketch : Asset
{
    public string Lines = "";
}

/// <summary>
/// Lets a file that is not JSON become an asset: the whole text goes into Lines, and a reference
/// such as "art/Arrow" leaves out the ending.
/// </summary>
public class SketchImporter : AssetImporter
{
    public override IReadOnlyList<string> Endings => [".sketch"];
    public override Type AssetType => typeof(Sketch);
    public override Asset Import(string path) => new Sketch { Lines = File.ReadAllText(path) };
}

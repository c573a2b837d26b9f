/*
 * Pins down how DataNodes keeps values by path and tells listeners of them: when a write notifies,
 * in which order and with which value, and what comes of missing paths, wrong types and failing
 * listeners. Except for the allocation test, the tests use one path and let listeners add to a
 * list, which is then the record of the calls. xUnit creates the class anew for each test, so
 * store and list start empty.
 */
using Trailvex.Client.Datastore;

namespace Trailvex.Client.Tests;

public class DataStoreTests
{
    private const string Path = "panels.current";

    private readonly DataNodes store = new();
    private readonly List<string> heard = [];

    [Fact]
    public void Value_types_notify_at_every_write_and_references_only_when_the_object_changes()
    {
        var text = "home";
        store.AddListener(Path, Hear);

        Assert.Equal(2, PassesOf(() => store.Set(Path, 5), () => store.Set(Path, 5)));
        Assert.Equal(1, PassesOf(() => store.Set(Path, text), () => store.Set(Path, text)));
        // The copy has the same letters but is another object, and that is enough to notify: texts
        // are compared by reference, not by content.
        Assert.Equal(1, PassesOf(() => store.Set(Path, new string(text))));
        // Written as object, even the same reference notifies twice, so the static type of the
        // write counts and not just the value.
        Assert.Equal(2, PassesOf(() => store.Set(Path, (object)text), () => store.Set(Path, (object)text)));
        Assert.Equal(1, PassesOf(() => store.Set<string?>(Path, null), () => store.Set<string?>(Path, null)));

        int PassesOf(params Action[] writes)
        {
            heard.Clear();
            foreach (var write in writes)
                write();
            return heard.Count;
        }
    }

    [Fact]
    public void Adding_a_listener_with_init_calls_all_listeners_and_creates_the_path()
    {
        store.AddListener<int>(Path, value => heard.Add($"first {value}"));
        store.AddListener<bool?>(Path, value => heard.Add($"second {value.HasValue}"), init: true);

        // The init call goes to both listeners although nothing was written, so each gets the
        // default of its own type: 0 for int, null for bool?.
        Assert.Equal(["first 0", "second False"], heard);
        Assert.True(store.Has(Path));
        Assert.Null(store.Get(Path));
        // The path exists by now but holds null, which still yields the fallback.
        Assert.Equal(1.5f, store.GetOrDefault(Path, 1.5f));
        Assert.False(store.Has("another"));
    }

    [Fact]
    public void Removing_an_equal_delegate_removes_every_registration_of_it()
    {
        store.AddListener(Path, Hear);
        store.AddListener(Path, Hear);
        store.Set(Path, true);
        Assert.Equal(2, heard.Count);

        // A new delegate of the same method and target equals the registered ones, so this one
        // call takes both away.
        store.RemoveListener(Path, new Action(Hear));
        store.Set(Path, true);

        Assert.Equal(2, heard.Count);
        Assert.False(store.HasListener(Path, Hear));
    }

    [Fact]
    public void Listeners_may_subscribe_unsubscribe_and_write_during_a_notification()
    {
        store.AddListener<int>(Path, Once);
        store.AddListener<int>(Path, value => heard.Add($"after {value}"));
        store.AddListener<int>(Path, value =>
        {
            if (value == 1)
                store.Set(Path, 2);
            heard.Add($"last {value}");
        });

        // The nested write of 2 finishes its whole pass before the outer pass goes on. The outer
        // pass then gives the newly added listener the value stored by now, so that listener hears
        // 2 twice and never 1.
        store.Set(Path, 1);

        // Removing the first listener shifts the second into its slot, so the second misses value 1 and only receives the nested write.
        Assert.Equal(["once 1", "after 2", "last 2", "new 2", "last 1", "new 2"], heard);

        void Once(int value)
        {
            heard.Add($"once {value}");
            store.RemoveListener<int>(Path, Once);
            store.AddListener<int>(Path, later => heard.Add($"new {later}"));
        }
    }

    [Fact]
    public void An_error_of_a_listener_reaches_the_writer_as_it_is()
    {
        var error = new InvalidOperationException("a screen is broken");
        store.AddListener<int>(Path, _ => throw error);
        store.AddListener(Path, Hear);

        Assert.Same(error, Assert.Throws<InvalidOperationException>(() => store.Set(Path, 7)));

        // The value is stored before the listeners run, and the exception ends the pass, so the
        // second listener hears nothing.
        Assert.Empty(heard);
        Assert.Equal(7, store.Get<int>(Path));
    }

    [Fact]
    public void A_value_of_another_type_is_refused_and_kept()
    {
        store.AddListener<string>(Path, heard.Add);

        Assert.Throws<ArgumentException>(() => store.Set(Path, 3));

        Assert.Throws<InvalidCastException>(() => store.Get<string>(Path));
        // The fallback stands in for a missing value only; a stored int that is read as a float
        // still throws.
        Assert.Throws<InvalidCastException>(() => store.GetOrDefault(Path, 1f));
        Assert.Equal(3, store.Get<int?>(Path));
    }

    [Fact]
    public void A_number_listener_reads_an_enumeration_as_Get_does()
    {
        store.AddListener<int>(Path, value => heard.Add($"{value}"));
        store.Set(Path, DayOfWeek.Friday);
        Assert.Equal([$"{store.Get<int>(Path)}"], heard);
    }

    [Fact]
    public void A_removed_path_forgets_its_listeners()
    {
        store.AddListener(Path, Hear);

        store.Remove(Path);
        // This write creates the path anew, without the listener that went with the old one.
        store.Set(Path, 1);

        Assert.Empty(heard);
        Assert.Throws<KeyNotFoundException>(() => store.Notify("unknown"));
        Assert.Throws<ArgumentNullException>(() => store.Get(null!));
    }

    [Fact]
    public void Reading_and_telling_listeners_allocate_nothing()
    {
        var sum = 0f;
        store.Set("pace", PaceValue.FromKilometersPerHour(10f));
        store.Set("flag", true);
        store.Set("tab", DayOfWeek.Friday);
        store.AddListener<PaceValue>("pace", pace => sum += pace.KilometersPerHour);
        store.AddListener<bool?>("flag", flag => sum += flag == true ? 1 : 0);
        // One round before the measurement keeps one-time allocations out of the count.
        ReadAll();

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
            ReadAll();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void ReadAll()
        {
            sum += store.Get<PaceValue>("pace").KilometersPerHour + (store.GetOrDefault("flag", false) ? 1 : 0);
            // The path "nothing" is never set, so this also covers a read that finds no value.
            sum += (int)store.Get<DayOfWeek>("tab") + (store.Get<string>("nothing")?.Length ?? 0);
            store.Notify("pace");
            store.Notify("flag");
        }
    }

    private void Hear() => heard.Add("");
}

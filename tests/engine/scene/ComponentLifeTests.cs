/*
 * Pins down the life cycle of scene objects and their components: callback order, activation,
 * deferred destruction, routines, lookup and messages. Most tests build objects that carry an
 * Actor, step the host and compare the text from Actor.Take with the expected order. Because Take
 * also empties the shared story, each comparison covers just what happened since the one before.
 */
namespace Trailvex.Engine.Tests;

public sealed class ComponentLifeTests : IDisposable
{
    private readonly TestHost host = new();

    /// <summary>
    /// The story is static, so entries left by an earlier test are dropped first.
    /// </summary>
    public ComponentLifeTests() => Actor.Take();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Steps_come_in_order_parents_before_children()
    {
        var parent = new SceneObject("a");
        parent.SetActive(false);
        parent.AddComponent<Actor>();
        new SceneObject("b", parent.Transform).AddComponent<Actor>();
        // Components added to an inactive object do not wake yet.
        Assert.Equal("", Actor.Take());

        parent.SetActive(true);
        // Each object wakes and is enabled completely before its child begins. The steps of a
        // frame work the other way: both objects finish Start before either gets Update.
        Assert.Equal("a Awake, a OnEnable, b Awake, b OnEnable", Actor.Take());
        host.Step();
        Assert.Equal("a Start, b Start, a Update, b Update, a LateUpdate, b LateUpdate", Actor.Take());
        parent.SetActive(false);
        Assert.Equal("a OnDisable, b OnDisable", Actor.Take());
        host.Step();
        Assert.Equal("", Actor.Take());
        parent.SetActive(true);
        // Switching on again repeats OnEnable but neither Awake nor Start.
        Assert.Equal("a OnEnable, b OnEnable", Actor.Take());
        host.Step();
        Assert.Equal("a Update, b Update, a LateUpdate, b LateUpdate", Actor.Take());

        SceneObject.Destroy(parent);
        // Destroy only marks the object. It lives through one more frame with its updates, and at
        // the end both objects are disabled before either gets OnDestroy.
        Assert.Equal("", Actor.Take());
        Assert.True(parent.Exists());
        host.Step();
        Assert.Equal("a Update, b Update, a LateUpdate, b LateUpdate, a OnDisable, b OnDisable, a OnDestroy, b OnDestroy", Actor.Take());
        Assert.False(parent.Exists());
    }

    [Fact]
    public void An_object_that_was_never_active_gets_neither_Awake_nor_OnDestroy()
    {
        var o = new SceneObject("a");
        o.SetActive(false);
        o.AddComponent<Actor>();
        SceneObject.Destroy(o);
        host.Step();
        Assert.False(o.Exists());
        Assert.Equal("", Actor.Take());
    }

    /// <summary>
    /// Disabling and enabling a does not move it behind b, which kept running in the meantime.
    /// </summary>
    [Fact]
    public void Updates_keep_the_order_of_first_activation()
    {
        var a = new SceneObject("a").AddComponent<Actor>();
        var b = new SceneObject("b").AddComponent<Actor>();
        host.Step();
        a.Enabled = false;
        host.Step();
        a.Enabled = true;
        Actor.Take();
        host.Step();
        Assert.Equal("a Update, b Update, a LateUpdate, b LateUpdate", Actor.Take());
        Assert.True(b.IsActiveAndEnabled);
    }

    [Fact]
    public void A_component_may_switch_itself_off_while_it_wakes()
    {
        var o = new SceneObject("a");
        o.SetActive(false);
        var actor = o.AddComponent<Actor>();
        o.AddComponent<Actor>();
        // The first actor switches the object off during its own Awake, so it gets no OnEnable and
        // the second actor is not woken at all.
        actor.Acts["Awake"] = () => o.SetActive(false);
        o.SetActive(true);
        host.Step();
        Assert.Equal("a Awake", Actor.Take());
        o.SetActive(true);
        // The first actor has already had its Awake and gets just OnEnable; the second now gets
        // both.
        Assert.Equal("a OnEnable, a Awake, a OnEnable", Actor.Take());
    }

    /// <summary>
    /// b wakes inside the call that adds it, and its Start still comes before the first Update of
    /// the frame.
    /// </summary>
    [Fact]
    public void A_component_created_in_Start_starts_in_the_same_frame()
    {
        new SceneObject("a").AddComponent<Actor>().Acts["Start"] = () => new SceneObject("b").AddComponent<Actor>();
        Actor.Take();
        host.Step();
        Assert.Equal("a Start, b Awake, b OnEnable, b Start, a Update, b Update, a LateUpdate, b LateUpdate", Actor.Take());
    }

    [Fact]
    public void A_failing_component_is_logged_with_its_path_and_stops_nobody()
    {
        using var log = new EngineLogTail();
        var parent = new SceneObject("a");
        new SceneObject("b", parent.Transform).AddComponent<Actor>().Acts["Update"] = () => throw new FormatException("bad day");
        new SceneObject("c").AddComponent<Actor>();
        host.Step();
        // The failure gives exactly one entry, which names the object by its path, and c is still
        // updated.
        var entry = Assert.Single(log.Texts);
        Assert.Contains("a/b", entry);
        Assert.Contains("bad day", entry);
        Assert.Contains("c Update", Actor.Take());
    }

    /// <summary>
    /// The first step records both names. Stopping one routine makes it leave through its finally
    /// block, so the second step gives "end of stopped" and "left". Switching the object off ends
    /// the other one without a further "left".
    /// </summary>
    [Fact]
    public void A_routine_ends_with_its_objects_activity()
    {
        var story = new List<string>();
        var actor = new SceneObject("a").AddComponent<Actor>();
        var stopped = actor.StartRoutine(token => Work("stopped", token));
        var left = actor.StartRoutine(token => Work("left", token));
        host.Step();
        actor.StopRoutine(stopped);
        // Stopping null is allowed and does nothing.
        actor.StopRoutine(null);
        host.Step();
        Assert.False(stopped.IsRunning);
        Assert.True(left.IsRunning);
        actor.SceneObject.SetActive(false);
        // IsRunning is false as soon as the object is inactive, without waiting for a step.
        Assert.False(left.IsRunning);
        host.Step(frames: 2);
        Assert.Equal(["stopped", "left", "end of stopped", "left", "end of left"], story);
        var error = Assert.Throws<InvalidOperationException>(() => actor.StartRoutine(token => Work("late", token)));
        Assert.Contains("a is not active", error.Message);

        async FrameTask Work(string name, CancellationToken token)
        {
            try
            {
                while (true)
                {
                    await FrameTask.NextFrame(token);
                    story.Add(name);
                }
            }
            finally
            {
                story.Add($"end of {name}");
            }
        }
    }

    [Fact]
    public void A_destroyed_object_is_found_nowhere_and_takes_no_changes()
    {
        var actor = new SceneObject("a") { Tag = "hero" }.AddComponent<Actor>();
        var token = actor.DestroyToken;
        Assert.Same(actor.SceneObject, SceneObject.FindByTag("hero"));
        SceneObject.Destroy(actor.SceneObject);
        host.Step();
        Assert.True(token.IsCancellationRequested);
        // The token can still be asked for after destruction and is then already cancelled.
        Assert.True(actor.DestroyToken.IsCancellationRequested);
        Assert.Null(SceneObject.Find("a"));
        Assert.Null(SceneObject.FindAny<Actor>(includeInactive: true));
        Actor.Take();
        // Changes to a destroyed object are ignored without an exception. AddComponent still
        // returns a component, but one that does not exist, and no callback follows.
        actor.SceneObject.SetActive(false);
        actor.SceneObject.SetActive(true);
        actor.Enabled = true;
        Assert.False(actor.SceneObject.AddComponent<Actor>().Exists());
        host.Step();
        Assert.Equal("", Actor.Take());
    }

    [Fact]
    public void A_single_component_can_go()
    {
        var o = new SceneObject("a");
        var first = o.AddComponent<Actor>();
        var second = o.AddComponent<Actor>();
        SceneObject.Destroy(first);
        host.Step();
        Assert.Same(second, o.GetComponent<Actor>());
        Assert.False(first.Exists());
        // The transform cannot be removed on its own.
        Assert.Throws<ArgumentException>(() => SceneObject.Destroy(o.Transform));
    }

    [Fact]
    public void Calls_from_another_thread_are_refused()
    {
        var o = new SceneObject("a");
        // Run passes the exception of the pool thread on to the test. The call is refused before
        // it changes anything, so the object stays active.
        var error = Assert.Throws<InvalidOperationException>(() => host.Run(Task.Run(() => o.SetActive(false)).AsFrameTask()));
        Assert.Contains("main thread", error.Message);
        Assert.True(o.ActiveSelf);
    }

    [Fact]
    public void Components_are_found_up_down_and_by_interface()
    {
        var top = new SceneObject("top");
        var actor = top.AddComponent<Actor>();
        var middle = new SceneObject("middle", top.Transform);
        var low = new SceneObject("low", middle.Transform);
        var sleeper = low.AddComponent<Sleeper>();
        Assert.Same(actor, low.GetComponentInParent<Actor>());
        Assert.Same(sleeper, top.GetComponentInChildren<IDisposable>());
        Assert.Equal("top/middle/low", low.Path);
        middle.SetActive(false);
        // The object low is itself still switched on, but its parent is not, so it counts as
        // inactive and is found only on request.
        Assert.Null(top.GetComponentInChildren<IDisposable>());
        Assert.Equal([sleeper], top.GetComponentsInChildren<Sleeper>(includeInactive: true));
        // Putting an object under its own descendant would close a circle.
        Assert.Throws<ArgumentException>(() => top.Transform.SetParent(low.Transform));
    }

    [Fact]
    public void Every_listener_gets_a_focus_change_even_when_one_throws()
    {
        var heard = new List<bool>();
        // The failing listener is subscribed first, so the ones after it are reached only if its
        // exception is contained.
        Device.App.FocusChanged += _ => throw new FormatException();
        Device.App.FocusChanged += heard.Add;
        var sleeper = new SceneObject("a").AddComponent<Sleeper>();
        host.SetFocus(false);
        host.SetFocus(true);
        Assert.Equal([false, true], heard);
        // The component hears of the same changes through its callback, which appends "False" and
        // then "True".
        Assert.Equal("FalseTrue", sleeper.Heard);
    }

    /// <summary>
    /// A missing method or a missing object leaves the text undelivered without an exception, so
    /// Heard holds just the first one.
    /// </summary>
    [Fact]
    public void A_text_reaches_the_method_of_the_named_object()
    {
        var sleeper = new SceneObject("Receiver").AddComponent<Sleeper>();
        SceneObject.SendText("Receiver", "Hear", "hello");
        SceneObject.SendText("Receiver", "Nothing", "ignored with a warning");
        SceneObject.SendText("Nobody", "Hear", "ignored with a warning");
        Assert.Equal("hello", sleeper.Heard);
    }

    /// <summary>
    /// Implements IDisposable so that the search by interface has something to find.
    /// </summary>
    private sealed class Sleeper : Component, IDisposable
    {
        public string Heard { get; private set; } = "";
        public void Dispose() { }
        protected override void OnApplicationFocus(bool focused) => Heard += focused;
        /// <summary>
        /// Called by its name through SendText, even though it is private, so renaming it would
        /// break the delivery.
        /// </summary>
        private void Hear(string text) => Heard += text;
    }
}

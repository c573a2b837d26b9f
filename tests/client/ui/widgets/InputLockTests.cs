/*
 * Checks the ways to hold back input: the event manager's counted lock, the two lock classes, and
 * a blocker that leaves one rectangle open. Each test puts its widgets on a fresh stage and reads
 * the outcome from the event system's Enabled flag, the stage's logged errors, or clicks that the
 * host refuses.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class InputLockTests : IDisposable
{
    private readonly WidgetStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Input_stays_locked_until_every_lock_is_released()
    {
        var events = new List<string>();
        var manager = stage.Events.SceneObject.AddComponent<UIEventManager>();
        // The static and the instance call add to the same count, so after two locks a single
        // Unlock still leaves input off.
        UIEventManager.LockCurrent();
        manager.Lock();
        manager.Unlock();
        Assert.False(stage.Events.Enabled);
        UIEventManager.UnlockCurrent();
        Assert.True(stage.Events.Enabled);
        // The count is already zero, so this only logs an error. The Lock that follows must still
        // turn input off, which would fail if the count had sunk to -1.
        manager.Unlock();
        Assert.Contains(stage.Errors, text => text.EndsWith("Unlock called too many times!"));
        manager.Lock();
        Assert.False(stage.Events.Enabled);

        SceneObject.Destroy(manager.SceneObject);
        stage.Host.Step();
        UIEventManager.LockCurrent(); // does nothing without a manager
    }

    [Fact]
    public void Both_locks_raise_events_only_for_the_first_lock_and_the_last_unlock()
    {
        var events = new List<string>();
        var (count, set) = (new CountLock(), stage.Add<SetLock>());
        // The handlers record IsLocked as it is during the event: CountLock raises its events
        // before the state changes, SetLock after it.
        count.OnLocked.AddListener(() => events.Add($"count on {count.IsLocked}"));
        count.OnUnlocked.AddListener(() => events.Add($"count off {count.IsLocked}"));
        set.OnLocked.AddListener(() => events.Add($"set on {set.IsLocked}"));
        set.OnUnlocked.AddListener(() => events.Add($"set off {set.IsLocked}"));

        count.Lock();
        count.Lock();
        count.Unlock();
        count.Unlock();
        // The result tells whether the set changed: a second "a" and the unknown "c" give false,
        // while null counts as a key of its own. As null is still held when "a" goes, only the
        // last Unlock raises the event.
        Assert.Equal(
            [true, false, true, true, false, true],
            [set.Lock("a"), set.Lock("a"), set.Lock(null), set.Unlock("a"), set.Unlock("c"), set.Unlock(null)]);
        Assert.Equal(["count on False", "count off True", "set on True", "set off False"], events);
    }

    [Fact]
    public void A_blocker_leaves_one_rectangle_free()
    {
        var pressed = new List<string>();
        foreach (var (name, x) in (ReadOnlySpan<(string, float)>)[("Left", -150), ("Middle", 0), ("Right", 150)])
        {
            var button = stage.Add<Button>(it => it.SceneObject.AddComponent<Shape>(), name);
            button.Transform.AnchoredPosition = new(x, 0);
            button.OnClick.AddListener(() => pressed.Add(name));
        }

        var blocker = stage.Add<UIRectBlockerView>(width: 540, height: 1170);
        blocker.Show(stage.Canvas.Transform.Find("Middle"));
        stage.Host.Click("Middle");
        Assert.Contains("is covered by Canvas/UIRectBlockerView/blocker/leftBlocker", Assert.ThrowsAny<Exception>(() => stage.Host.Click("Left")).Message);
        Assert.Contains("is covered by", Assert.ThrowsAny<Exception>(() => stage.Host.Click("Right")).Message);
        // Without a target no rectangle stays free, so even the middle button is covered.
        blocker.Show(null);
        Assert.Contains("is covered by", Assert.ThrowsAny<Exception>(() => stage.Host.Click("Middle")).Message);
        blocker.Dismiss();
        stage.Host.Click("Left");
        Assert.Equal(["Middle", "Left"], pressed);
    }
}

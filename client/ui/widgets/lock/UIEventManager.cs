/*
 * Turns the object's EventSystem off while at least one lock is outstanding. Lock and Unlock only
 * count in inputLock, whose events fire on the first lock and the last unlock and reach
 * EnableInput through the listeners added in Awake. Awake must therefore run before the first
 * lock.
 */
namespace Trailvex.Client.UI;

/// <summary>Disables the event system on its object while input is locked.</summary>
public class UIEventManager : Component, IUIEventManager
{
    private readonly CountLock inputLock = new();
    private EventSystem? eventSystem;

    /// <summary>The most recently created instance, which may have been destroyed.</summary>
    public static UIEventManager? Current { get; private set; }

    /// <summary>
    /// Goes straight to the counter of Current, so an override of Lock is not run. Without a living
    /// instance it does nothing.
    /// </summary>
    public static void LockCurrent()
    {
        if (Current.Exists())
            Current.inputLock.Lock();
    }

    public static void UnlockCurrent()
    {
        if (Current.Exists())
            Current.inputLock.Unlock();
    }

    public static bool IsPointerOverUI() => EventSystem.Current is { IsPointerOverUi: true };

    public virtual void Lock() => inputLock.Lock();
    public virtual void Unlock() => inputLock.Unlock();

    protected override void Awake()
    {
        eventSystem = GetComponent<EventSystem>();
        Current = this;
        inputLock.OnUnlocked.AddListener(OnUnlock);
        inputLock.OnLocked.AddListener(OnLock);
    }

    private void OnLock() => EnableInput(false);
    private void OnUnlock() => EnableInput(true);

    private void EnableInput(bool on)
    {
        if (eventSystem.Exists())
            eventSystem.Enabled = on;
    }
}

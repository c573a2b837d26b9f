namespace Trailvex.Client.UI;

/// <summary>Locks player input. Calls nest: every lock needs its own unlock.</summary>
public interface IUIEventManager
{
    void Lock();
    void Unlock();
}

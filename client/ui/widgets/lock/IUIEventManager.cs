namespace Trailvex.Client.UI;

/// <summary>Keeps the player from touching anything. Every lock needs its own unlock.</summary>
public interface IUIEventManager
{
    void Lock();
    void Unlock();
}

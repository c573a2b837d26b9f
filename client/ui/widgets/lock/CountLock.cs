using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Locked as long as anybody holds it. Both events are raised before the state changes.</summary>
public class CountLock
{
    private int count;

    public BoundEvent OnLocked { get; } = new();
    public BoundEvent OnUnlocked { get; } = new();
    public bool IsLocked => count != 0;
    public bool IsUnlocked => count == 0;

    public void Lock()
    {
        if (count == 0)
            OnLocked.Invoke();
        count++;
    }

    public void Unlock()
    {
        if (count < 1)
        {
            EngineLog.Write(LogKind.Error, "Unlock called too many times!");
            return;
        }

        if (count == 1)
            OnUnlocked.Invoke();
        count--;
    }
}

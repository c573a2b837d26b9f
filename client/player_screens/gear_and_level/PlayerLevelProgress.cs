using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>How far a player is towards the next level, for every bar that shows it.</summary>
public class PlayerLevelProgress : Component
{
    /// <summary>Raised with the new value when it differs from the old one.</summary>
    public event Action<float>? OnProgressValueUpdated;

    /// <summary>From 0 to 1 for display; other values are kept as they are.</summary>
    public float ProgressValue
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            NotifyProgressValueUpdated();
        }
    }

    public void NotifyProgressValueUpdated() => OnProgressValueUpdated?.Invoke(ProgressValue);
}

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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Datastore;

/// <summary>A test of values in the global data store, to be combined freely.</summary>
public abstract class Condition
{
    public abstract bool Evaluate();

    /// <summary>Calls back whenever the answer may have changed.</summary>
    public abstract void AddListeners(Action callback);

    public abstract void RemoveListeners(Action callback);
}

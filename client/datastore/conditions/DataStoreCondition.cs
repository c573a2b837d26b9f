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

/// <summary>A test of one path: by itself, whether its flag is set.</summary>
public abstract class DataStoreCondition : Condition
{
    public string path = "";

    public override bool Evaluate() => DataStore.Get<bool>(path);
    public override void AddListeners(Action callback) => DataStore.AddListener(path, callback);
    public override void RemoveListeners(Action callback) => DataStore.RemoveListener(path, callback);
}

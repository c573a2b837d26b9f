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

/// <summary>One observable value of a data store, whatever its type.</summary>
public interface IDataNode
{
    object? Data { get; set; }

    void AddListener<T>(Action<T> listener);
    void RemoveListener<T>(Action<T> listener);
    bool HasListener<T>(Action<T> listener);
    void AddListener(Action listener);
    void RemoveListener(Action listener);
    bool HasListener(Action listener);

    /// <summary>Those of now, in the order of their registration.</summary>
    List<Delegate> GetAllListeners();

    void NotifyListeners();
    Type GetDataType();
}

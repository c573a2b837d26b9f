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

/// <summary>Shows its object while a flag is set. Until the flag is written the object stays as it is.</summary>
public class IsChildActiveVB : DataStoreViewBinding
{
    public string path = "";

    /// <summary>Shows it while the flag is not set.</summary>
    public bool reverseLogic;

    protected override void Start() => Follow<bool>(path, flag => SceneObject.SetActive(flag != reverseLogic), init: false);
}

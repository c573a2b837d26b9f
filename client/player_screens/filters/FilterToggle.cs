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

/// <summary>Lets a switch turn a filter on and off.</summary>
public class FilterToggle : Component
{
    internal FilterView? filterView;
    internal IFilter filter = null!;

    public void OnToggle(bool on) => filterView!.Switch(filter, on);

    protected override void Awake() => filterView ??= SceneObject.GetComponentInParent<FilterView>();
}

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

/// <summary>Lets a switch choose the order of a list.</summary>
public class SortToggle : Component
{
    internal Toggle? toggle;
    internal FilterView? filterView;
    internal ISorter sorter = null!;

    public void OnToggle(bool on)
    {
        if (on)
            filterView!.sorter = sorter;
        if (toggle!.Group is { AnyTogglesOn: false })
            filterView!.RemoveSort();
    }

    protected override void Awake()
    {
        toggle ??= GetComponent<Toggle>();
        filterView ??= SceneObject.GetComponentInParent<FilterView>();
    }
}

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

/// <summary>Turns its wheel for as long as it is seen.</summary>
public class LoadingSpinnerRoot : Component
{
    internal RectTransform LoadingWheel = null!;

    private Tween? spinner;

    protected override void OnEnable() => spinner = UI.LoadingWheel.Turn(LoadingWheel);

    protected override void OnDisable()
    {
        spinner?.Kill();
        spinner = null;
    }
}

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

/// <summary>Passes on that a finger has come down, or has gone up.</summary>
public class PointerEventTrigger : Component, IPointerDownHandler, IPointerUpHandler
{
    public BoundEvent PointerDownAction { get; } = new();
    public BoundEvent PointerUpAction { get; } = new();

    public void OnPointerDown(PointerEvent e) => PointerDownAction.Invoke();
    public void OnPointerUp(PointerEvent e) => PointerUpAction.Invoke();
}

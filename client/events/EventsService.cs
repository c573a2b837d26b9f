using Trailvex.Client.Datastore;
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

namespace Trailvex.Client.Events;

/// <summary>Makes the backend calls of the live events.</summary>
public class EventsService : GameService<EventsService>
{
    public FrameTask<GetGameEventsResponse> GetGameEvents() => CallFunction(GameEventFunctions.GetGameEvents, new GetGameEventsRequest());

    public FrameTask<ExecuteGameEventCustomActionResponse> ExecuteCustomAction(
        GameEvent gameEvent, GameEventCustomAction customAction, Dictionary<string, IValue?> parameterValues)
    {
        var request = new ExecuteGameEventCustomActionRequest { GameEventId = gameEvent.Id, CustomActionId = customAction.ActionId };
        foreach (var (name, value) in parameterValues)
            if (value != null)
                request.WriteValue(name, value);
        return CallFunction(GameEventFunctions.ExecuteCustomActionOnGameEvent, request);
    }
}

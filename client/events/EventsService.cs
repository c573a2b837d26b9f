using Trailvex.Client.Host;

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

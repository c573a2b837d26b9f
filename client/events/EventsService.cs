namespace Trailvex.Client;

/// <summary>Makes the backend calls of the live events.</summary>
public partial class EventsService : GameService<EventsService>
{
    public FrameTask<GetGameEventsResponse> GetGameEvents() => CallFunction<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest());
}

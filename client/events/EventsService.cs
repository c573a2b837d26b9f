/*
 * Wraps each backend function for live events in a method that fills a request object and returns
 * the task of CallFunction, keeping no state of its own. Caching is left to EventsController,
 * whose Fetch awaits GetGameEvents; calling that method directly leaves the cache and its
 * listeners untouched.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Events;

/// <summary>Makes the backend calls of the live events.</summary>
public class EventsService : GameService<EventsService>
{
    public FrameTask<GetGameEventsResponse> GetGameEvents() => CallFunction(GameEventFunctions.GetGameEvents, new GetGameEventsRequest());

    public FrameTask<GetGameEventLeaderboardResponse> GetGameEventLeaderboard(string gameEventId) =>
        CallFunction(GameEventFunctions.GetGameEventLeaderboard, new GetGameEventLeaderboardRequest { GameEventId = gameEventId });

    /// <param name="eventTaskContextId">Null for a reward of the event itself.</param>
    public FrameTask<ClaimEventRewardsResponse> ClaimGameEventRewards(string eventContextId, string rewardEntryId, string? eventTaskContextId = null) =>
        CallFunction(
            GameEventFunctions.ClaimGameEventRewards,
            new ClaimEventRewardsRequest { EventContextId = eventContextId, EventTaskContextId = eventTaskContextId, RewardEntryId = rewardEntryId },
            actOnce: true);

    /// <summary>
    /// Pass an empty dictionary for an action without parameters, because the loop throws on null.
    /// </summary>
    public FrameTask<ExecuteGameEventCustomActionResponse> ExecuteCustomAction(
        GameEvent gameEvent, GameEventCustomAction customAction, Dictionary<string, IValue?> parameterValues)
    {
        var request = new ExecuteGameEventCustomActionRequest { GameEventId = gameEvent.Id, CustomActionId = customAction.ActionId };
        // A null value is left out of the request: of a = 1 and b = null, only a is written.
        foreach (var (name, value) in parameterValues)
            if (value != null)
                request.WriteValue(name, value);
        return CallFunction(GameEventFunctions.ExecuteCustomActionOnGameEvent, request);
    }
}

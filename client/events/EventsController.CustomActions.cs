using Trailvex.Client.Host;

namespace Trailvex.Client.Events;

public partial class EventsController
{
    /// <summary>Runs a game event's custom action on the backend and merges its changes into the cache. A request error is logged and thrown.</summary>
    public async FrameTask<ExecuteGameEventCustomActionResponse> ExecuteCustomAction(
        GameEvent gameEvent, GameEventCustomAction customAction, Dictionary<string, IValue?> parameterValues)
    {
        try
        {
            var answer = await EventsService.Instance.ExecuteCustomAction(gameEvent, customAction, parameterValues);
            UpdateCachedGameEventsAndPlayerVariables(answer.UpdatedGameEvents, answer.PlayerVariableValues);
            log.Info("Successfully executed custom action and updated cached event details.");
            return answer;
        }
        catch (RequestErrorException e)
        {
            MarkStale(); // the action may have happened, although its answer is lost
            var name = AssetNameOf(gameEvent);
            switch (e.ErrorCode)
            {
                case PlayFabErrorCode.ContentNotFound:
                    log.Error($"Game event \"{name}\" with id {gameEvent.Id} not recognized by the server.", e);
                    break;
                case PlayFabErrorCode.EventNotFound:
                    log.Warn($"Game event \"{name}\" with id {gameEvent.Id} is not currently an active game event according to the server.", e);
                    break;
                case PlayFabErrorCode.ActionGroupNotFound:
                    log.Error($"The server did not execute custom action \"{customAction.ActionName}\" for game event \"{name}\": {e.Message}", e);
                    break;
                default:
                    log.Error(
                        $"The server encountered an error while attempting to execute custom action \"{customAction.ActionName}\" for game event "
                        + $"\"{name}\"",
                        e);
                    break;
            }

            throw;
        }
    }

    /// <summary>An event's own <c>Name</c> is a rules value, not a text.</summary>
    private static string AssetNameOf(GameData gameEvent) => gameEvent.Name;
}

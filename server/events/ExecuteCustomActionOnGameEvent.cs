/*
 * Lets a client fire one of the custom actions that an event's content defines. Run finds the
 * action in the content and the player's open instance of the event, then fires the action's
 * trigger with the request's parameters stacked around it. ParametersOf checks those parameters
 * against the declared ones before anything is stacked, so a refusal leaves no parameters behind.
 * The answer carries the updated event and the player's variables.
 */
namespace Trailvex.Server;

internal sealed class ExecuteCustomActionOnGameEvent()
    : PlayerFunction<ExecuteGameEventCustomActionRequest, ExecuteGameEventCustomActionResponse>(GameEventFunctions.ExecuteCustomActionOnGameEvent)
{
    /// <summary>A length limit, because actions may store their parameters.</summary>
    private const int LongestText = 256;

    public override async FrameTask<ExecuteGameEventCustomActionResponse> Run(Call call, ExecuteGameEventCustomActionRequest request)
    {
        var content = call.World.Content.Get<GameEvent>(request.GameEventId)
            ?? throw new Refusal(PlayFabErrorCode.ContentNotFound, "Event not found.");
        // An action that clients may not execute gets the same refusal as an unknown id.
        var action = content.CustomActions.Find(action => action.ActionId == request.CustomActionId && action.ClientAllowedToExecute)
            ?? throw new Refusal(PlayFabErrorCode.ActionGroupNotFound, "There is no such action.");
        // Must come before Current is read, or a window that began since the player was last seen
        // would be missing.
        await call.Player.Events.OpenDue();
        var gameEvent = call.Player.Events.Current.FirstOrDefault(gameEvent => gameEvent.ContentId == content.Id && gameEvent.IsOpen)
            ?? throw new Refusal(PlayFabErrorCode.EventNotFound, "The event is not active.");
        if (action.RefusedOnceATaskIsClaimed && gameEvent.HasClaimedATaskReward)
            throw new Refusal(PlayFabErrorCode.ActionGroupNotFound, "A task reward has been claimed already.");

        // Pushed here and not in an awaited helper: the parameters are async-local and would not flow back.
        CustomActionParameters.StackParameters(ParametersOf(action, request));
        // The try starts after the push, so the finally block removes exactly what was pushed,
        // even if the trigger throws.
        try
        {
            if (action.Trigger is { } trigger)
                await trigger.FireAsync(gameEvent);
        }
        finally
        {
            CustomActionParameters.UnstackParameters();
        }
        // PlayerEvents.Write stores flagged events only, so without this the trigger's changes to
        // the event could be lost.
        gameEvent.HasChanged = true;
        return new() { UpdatedGameEvents = [await EventView.Of(gameEvent)], PlayerVariableValues = call.Player.Variables.Values };
    }

    /// <summary>Only declared parameters of the declared kind; those that were left out have their default.</summary>
    private static (string, IConcreteValue?)[] ParametersOf(GameEventCustomAction action, SerializableValueContainer given)
    {
        // Checks undeclared texts too. Null passes, 256 characters pass and 257 are refused.
        if (given.StringValues.Values.Any(text => text?.Length > LongestText))
            throw new Refusal(PlayFabErrorCode.InvalidParams, "A parameter is too long.");
        // Names from all four kinds, each held once. The declared ones are struck off below, so
        // whatever remains was not declared.
        var names = given.BooleanValues.Keys.Concat(given.IntegerValues.Keys).Concat(given.DecimalValues.Keys).Concat(given.StringValues.Keys).ToHashSet();
        var parameters = action.Parameters.ConvertAll(parameter =>
        {
            var isGiven = names.Remove(parameter.ParameterName);
            // A parameter that was given but can't be read as its declared kind is refused instead
            // of falling back to its default.
            return given.TryGetValue(parameter.ParameterName, parameter.DefaultValue!, out var value) || !isGiven
                ? (parameter.ParameterName, (IConcreteValue?)value)
                : throw NotDeclared();
        });
        // With "a" and "b" declared and "a" and "c" given, "b" gets its default, but "c" remains
        // and the call is refused.
        return names.Count == 0 ? [.. parameters] : throw NotDeclared();
    }

    private static Refusal NotDeclared() => new(PlayFabErrorCode.ActionGroupNotFound, "The action takes no such parameter.");
}

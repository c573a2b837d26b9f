using Trailvex.Client.Host;

namespace Trailvex.Client.Map;

/// <summary>Makes the backend calls of the map.</summary>
public class PathroverMapService : GameService<PathroverMapService>
{
    /// <summary>A player without a map travels to the first one. That refusal is expected, so it isn't logged.</summary>
    public async FrameTask<GetCurrentSingleplayerMapResponse> GetCurrentMap()
    {
        var function = MapFunctions.GetCurrentSingleplayerMap;
        var answer = await KelvadiPlayFabAPI.ExecuteFunctionAsync(function.With(new()));
        if (answer.TryGetFunctionResponse<GetCurrentSingleplayerMapResponse>(out var response, out var error))
            return response!;
        if (error?.Error != PlayFabErrorCode.GameNotFound)
            LogErrorThenThrow(new(function.Name, error));
        return await TravelToMap();
    }

    public FrameTask<GetCurrentSingleplayerMapResponse> TravelToMap() => CallFunction(MapFunctions.TravelToMap, new());

    public FrameTask<ApplyActionsToCurrentMapResponse> ApplyActionsToCurrentMap(Queue<MapAction> actions) =>
        CallFunction(MapFunctions.ApplyActionsToCurrentMap, new() { Actions = [.. actions] });
}

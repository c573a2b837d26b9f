using Trailvex.Client.Host;

namespace Trailvex.Client.Map;

/// <summary>Makes the backend calls of the map.</summary>
public class PathroverMapService : GameService<PathroverMapService>
{
    /// <summary>A player without a map travels to the first one.</summary>
    public async FrameTask<GetCurrentSingleplayerMapResponse> GetCurrentMap()
    {
        try
        {
            return await CallFunction(MapFunctions.GetCurrentSingleplayerMap, new GetCurrentSingleplayerMapRequest());
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.GameNotFound)
        {
            return await TravelToMap();
        }
    }

    public FrameTask<GetCurrentSingleplayerMapResponse> TravelToMap() =>
        CallFunction(MapFunctions.TravelToMap, new TravelToMapRequest());
}

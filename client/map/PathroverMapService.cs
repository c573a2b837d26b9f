using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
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

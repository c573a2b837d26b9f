/*
 * Answers a travel request by awaiting the player's map travel first, so that the returned view is
 * taken afterwards.
 */
namespace Trailvex.Server;

internal sealed class TravelToMap() : PlayerFunction<TravelToMapRequest, GetCurrentSingleplayerMapResponse>(MapFunctions.TravelToMap)
{
    public override async FrameTask<GetCurrentSingleplayerMapResponse> Run(Call call, TravelToMapRequest request)
    {
        await call.Player.Map.Travel();
        return new() { MapDetail = call.Player.Map.View() };
    }
}

namespace Trailvex.Server;

[CloudFunction("TravelToMap")]
internal sealed class TravelToMap : ICloudFunction<TravelToMapRequest, GetCurrentSingleplayerMapResponse>
{
    public async FrameTask<GetCurrentSingleplayerMapResponse> Run(Call call, TravelToMapRequest request)
    {
        await call.Player.Map.Travel();
        return new() { MapDetail = call.Player.Map.View() };
    }
}

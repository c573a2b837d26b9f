namespace Trailvex.Server;

[CloudFunction("GetCurrentSingleplayerMap")]
internal sealed class GetCurrentSingleplayerMap : ICloudFunction<GetCurrentSingleplayerMapRequest, GetCurrentSingleplayerMapResponse>
{
    /// <summary>Gives an expired map too: the client closes it with a screen of its own.</summary>
    public FrameTask<GetCurrentSingleplayerMapResponse> Run(Call call, GetCurrentSingleplayerMapRequest request) =>
        FrameTask<GetCurrentSingleplayerMapResponse>.FromResult(new() { MapDetail = call.Player.Map.View() });
}

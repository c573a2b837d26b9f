namespace Trailvex.Server;

internal sealed class GetCurrentSingleplayerMap()
    : PlayerFunction<GetCurrentSingleplayerMapRequest, GetCurrentSingleplayerMapResponse>(MapFunctions.GetCurrentSingleplayerMap)
{
    /// <summary>Also returns an expired map: the client closes it with a screen of its own.</summary>
    public override FrameTask<GetCurrentSingleplayerMapResponse> Run(Call call, GetCurrentSingleplayerMapRequest request) =>
        FrameTask<GetCurrentSingleplayerMapResponse>.FromResult(new() { MapDetail = call.Player.Map.View() });
}

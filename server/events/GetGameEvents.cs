namespace Trailvex.Server;

[CloudFunction("GetGameEvents")]
internal sealed class GetGameEvents : ICloudFunction<GetGameEventsRequest, GetGameEventsResponse>
{
    public FrameTask<GetGameEventsResponse> Run(Call call, GetGameEventsRequest request) => EventView.All(call.Player);
}

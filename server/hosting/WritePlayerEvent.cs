namespace Trailvex.Server;

[ClientOperation("WritePlayerEvent")]
internal sealed class WritePlayerEvent : ICloudFunction<WriteClientPlayerEventRequest, WriteEventResponse>
{
    public FrameTask<WriteEventResponse> Run(Call call, WriteClientPlayerEventRequest request)
    {
        call.World.Telemetry.Add(call.Player.TitlePlayerId, [request]);
        return FrameTask<WriteEventResponse>.FromResult(new() { EventId = Guid.NewGuid().ToString("N") });
    }
}

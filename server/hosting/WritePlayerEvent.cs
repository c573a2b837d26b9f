/*
 * Records the whole request as a single telemetry event of the calling player and answers with a
 * new id that isn't written.
 */
namespace Trailvex.Server;

internal sealed class WritePlayerEvent() : PlayerFunction<WriteClientPlayerEventRequest, WriteEventResponse>("WritePlayerEvent")
{
    public override FrameTask<WriteEventResponse> Run(Call call, WriteClientPlayerEventRequest request)
    {
        call.World.Telemetry.Add(call.Player.TitlePlayerId, [request]);
        return FrameTask<WriteEventResponse>.FromResult(new() { EventId = Guid.NewGuid().ToString("N") });
    }
}

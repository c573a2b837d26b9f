/*
 * Answers with the player's events by leaving all the work to EventView.All; the request isn't
 * read.
 */
namespace Trailvex.Server;

internal sealed class GetGameEvents() : PlayerFunction<GetGameEventsRequest, GetGameEventsResponse>(GameEventFunctions.GetGameEvents)
{
    public override FrameTask<GetGameEventsResponse> Run(Call call, GetGameEventsRequest request) => EventView.All(call.Player);
}

/*
 * Passes a client's batch of events to the shared Telemetry under the calling player's id and
 * answers with one fresh id per event; those ids aren't written to the file.
 */
namespace Trailvex.Server;

/// <summary>Receives clients' telemetry events.</summary>
internal class WriteEvents(string operation) : PlayerFunction<WriteEventsRequest, WriteEventsResponse>(operation)
{
    private const int MostEvents = 200;

    public WriteEvents() : this("WriteEvents") { }

    public override FrameTask<WriteEventsResponse> Run(Call call, WriteEventsRequest request)
    {
        var events = request.Events ?? [];
        // 201 events are refused as a whole, before anything is written.
        if (events.Count > MostEvents)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Too many events.");
        call.World.Telemetry.Add(call.Player.TitlePlayerId, events);
        return FrameTask<WriteEventsResponse>.FromResult(new() { AssignedEventIds = events.ConvertAll(_ => Guid.NewGuid().ToString("N")) });
    }
}

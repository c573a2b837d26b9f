namespace Trailvex.Server;

/// <summary>Receives clients' telemetry events.</summary>
[ClientOperation("WriteEvents")]
[ClientOperation("WriteTelemetryEvents")]
internal sealed class WriteEvents : ICloudFunction<WriteEventsRequest, WriteEventsResponse>
{
    private const int MostEvents = 200;

    public FrameTask<WriteEventsResponse> Run(Call call, WriteEventsRequest request)
    {
        var events = request.Events ?? [];
        if (events.Count > MostEvents)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Too many events.");
        call.World.Telemetry.Add(call.Player.TitlePlayerId, events);
        return FrameTask<WriteEventsResponse>.FromResult(new() { AssignedEventIds = events.ConvertAll(_ => Guid.NewGuid().ToString("N")) });
    }
}

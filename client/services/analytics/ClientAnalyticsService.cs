/*
 * Wraps three PlayFab write calls for single events, event lists and telemetry batches. Each
 * awaits its call, then passes the response with the call's name to ResultOrThrow, whose result
 * the caller receives.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Services;

/// <summary>Sends analytics events to the backend.</summary>
public class ClientAnalyticsService : GameService<ClientAnalyticsService>
{
    public async FrameTask<WriteEventResponse> SendEvent(WriteClientPlayerEventRequest request) =>
        ResultOrThrow(nameof(KelvadiPlayFabAPI.WritePlayerEventAsync), await KelvadiPlayFabAPI.WritePlayerEventAsync(request));

    public async FrameTask<WriteEventsResponse> SendEvents(WriteEventsRequest request) =>
        ResultOrThrow(nameof(KelvadiPlayFabAPI.WriteEventsAsync), await KelvadiPlayFabAPI.WriteEventsAsync(request));

    /// <summary>
    /// Takes the same request type as SendEvents but writes through the telemetry call.
    /// </summary>
    public async FrameTask<WriteEventsResponse> SendTelemetryBatchAsync(WriteEventsRequest request) =>
        ResultOrThrow(nameof(KelvadiPlayFabAPI.WriteTelemetryEventsAsync), await KelvadiPlayFabAPI.WriteTelemetryEventsAsync(request));
}

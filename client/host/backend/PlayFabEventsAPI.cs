/*
 * Sends both kinds of event through BackendClient.Call with the same request and response types;
 * only the path tells the backend which kind they are.
 */
namespace Trailvex.Client.Host;

/// <summary>Sends analytics events.</summary>
public static class PlayFabEventsAPI
{
    public static void WriteEvents(WriteEventsRequest request, Action<WriteEventsResponse> onSuccess, Action<PlayFabError> onError) =>
        BackendClient.Call("events/WriteEvents", request, onSuccess, onError);

    public static void WriteTelemetryEvents(WriteEventsRequest request, Action<WriteEventsResponse> onSuccess, Action<PlayFabError> onError) =>
        BackendClient.Call("events/WriteTelemetryEvents", request, onSuccess, onError);
}

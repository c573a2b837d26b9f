using System.Runtime.CompilerServices;

namespace Trailvex.Client.Services;

// The steps that the event operations share, and the device's own analytics service.
public partial class ClientAnalyticsController
{
    /// <summary>Logs an event with the device's analytics service, unless that is unavailable.</summary>
    public static async FrameTask SendFirebaseAnalyticsEventSafely(string name, IReadOnlyDictionary<string, object> parameters)
    {
        if (await Device.Dependencies.CheckAndFixAsync() == DependencyStatus.Available)
            Device.Analytics.LogEvent(name, parameters);
    }

    /// <summary>Flushes the device's analytics service; the event itself goes to the backend only.</summary>
    public static void RecordCustomEventWithNoParameters(string eventName) => Device.Analytics.Flush();

    /// <summary>Flushes the device's analytics service; the level is not recorded.</summary>
    public static void RecordCustomEventPlayerLevelUp(int level) => Device.Analytics.Flush();

    /// <inheritdoc cref="RecordCustomEventPlayerLevelUp"/>
    public static void RecordCustomEventGearLevelUp(int level) => Device.Analytics.Flush();

    /// <summary>Queues an event and starts a push.</summary>
    private void Send(string eventName, Dictionary<string, object?>? body = null, bool flushDevice = false)
    {
        if (flushDevice)
            RecordCustomEventWithNoParameters(eventName);
        LogEvent(eventName, () => body ?? []);
        Flush();
    }

    /// <summary>Sends an event after a debug line with the operation's name.</summary>
    private void DebugAndSend(string eventName, Dictionary<string, object?>? body = null, bool flushDevice = false, [CallerMemberName] string operation = "")
    {
        log.Debug(operation);
        Send(eventName, body, flushDevice);
    }

    /// <summary>Sends an event after an info line with the operation's name.</summary>
    private void InfoAndSend(string eventName, Dictionary<string, object?>? body = null, [CallerMemberName] string operation = "")
    {
        log.Info(operation);
        Send(eventName, body);
    }
}

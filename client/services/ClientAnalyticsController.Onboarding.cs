namespace Trailvex.Client;

public partial class ClientAnalyticsController
{
    /// <summary>Reports an event of the analytics service's own vocabulary.</summary>
    public static FrameTask SendFirebaseAnalyticsEventSafely(string name, IReadOnlyDictionary<string, object> parameters)
    {
        Device.Analytics.LogEvent(name, parameters);
        return FrameTask.CompletedTask;
    }

    public void SawCrossPromo() => Device.Analytics.Flush();
    public void TappedCrossPromo() => Device.Analytics.Flush();
}

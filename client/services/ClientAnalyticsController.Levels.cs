namespace Trailvex.Client.Services;

public partial class ClientAnalyticsController
{
    /// <summary>Sends what waits to be sent; the level itself stays on the device.</summary>
    public static void RecordCustomEventPlayerLevelUp(int level) => Device.Analytics.Flush();
}

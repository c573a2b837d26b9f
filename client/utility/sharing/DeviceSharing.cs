using Trailvex.Client.Host;

namespace Trailvex.Client.Utility;

/// <summary>Shares a screenshot through the device's share sheet.</summary>
public static class DeviceSharing
{
    /// <summary>Appended to every shared text.</summary>
    public const string Tags = "#Trailvex #KeepTheValleyMoving @trailvex";

    private static readonly ILog log = LogManager.GetLogger(nameof(DeviceSharing));

    /// <summary>Takes the picture at the end of this frame; returns at once.</summary>
    public static void ShareScreenshot(string? subject, string? text, string? title, string? url) =>
        // On the host, since the screen that asks may be closing.
        GameMaster.Instance.StartRoutine(async _ =>
        {
            var path = Path.Combine(Device.App.CachePath, "recentShare.png");
            File.WriteAllBytes(path, await Screen.CapturePng());
            Device.Share.Sheet(
                new(subject, text, title, url, [path]),
                (result, target) => log.Info($"Share result: {result}, selected app: {target}"));
        });
}

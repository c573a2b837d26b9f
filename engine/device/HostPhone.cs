using System.Runtime.InteropServices;

namespace Trailvex.Engine;

/// <summary>The simulated phone as the game sees it.</summary>
public class HostPhone(SimulatedPhone simulated, string dataPath) : IPhone
{
    public string Id { get; } = InstallationId.Get(Path.Combine(dataPath, "device.id"));
    public string Model => "Desktop";
    public string Os => $"{Family} ({RuntimeInformation.OSDescription})";
    public virtual string Clipboard { get; set; } = "";

    /// <summary>The first API level that requires a permission for counting steps.</summary>
    public int ApiLevel => 29;

    public float BatteryLevel => simulated.BatteryLevel;
    public bool LocationEnabledByUser => simulated.LocationEnabled;

    /// <summary>A Linux system describes itself by its distribution's name only.</summary>
    private static string Family => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "Mac" : "Linux";

    public void Vibrate(Vibration kind)
    {
        World.RequireMainThread();
        simulated.Vibrate(kind);
    }
}

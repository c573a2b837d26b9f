namespace OskelShared.Package.Core;

public class LinkAndroidDeviceIDRequest : BaseJsonObject
{
    [Secret] public string? AndroidDeviceId { get; set; }
    public string? AndroidDevice { get; set; }
    public string? OS { get; set; }

    /// <summary>Unlinks the device from its current account first.</summary>
    public bool? ForceLink { get; set; }
}

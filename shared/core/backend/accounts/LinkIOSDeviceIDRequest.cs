namespace OskelShared.Package.Core;

public class LinkIOSDeviceIDRequest : BaseJsonObject
{
    [Secret] public string? DeviceId { get; set; }
    public string? DeviceModel { get; set; }
    public string? OS { get; set; }

    /// <summary>Unlinks the device from its current account first.</summary>
    public bool? ForceLink { get; set; }
}

namespace OskelShared.Package.Core;

public class LinkIOSDeviceIDRequest : BaseJsonObject
{
    [Secret] public string? DeviceId { get; set; }
    public string? DeviceModel { get; set; }
    public string? OS { get; set; }

    /// <summary>Takes the device away from the account it is linked to.</summary>
    public bool? ForceLink { get; set; }
}

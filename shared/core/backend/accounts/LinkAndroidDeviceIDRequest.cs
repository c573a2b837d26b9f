namespace OskelShared.Package.Core;

public class LinkAndroidDeviceIDRequest : BaseJsonObject
{
    [Secret] public string? AndroidDeviceId { get; set; }
    public string? AndroidDevice { get; set; }
    public string? OS { get; set; }

    /// <summary>Takes the device away from the account it is linked to.</summary>
    public bool? ForceLink { get; set; }
}

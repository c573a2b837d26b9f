/*
 * Asks for a login by Android device id; the nullable CreateAccount keeps "not set" apart from
 * false.
 */
namespace OskelShared.Package.Core;

public class LoginWithAndroidDeviceIDRequest : BaseJsonObject
{
    [Secret] public string? AndroidDeviceId { get; set; }
    public string? AndroidDevice { get; set; }
    public string? OS { get; set; }
    public bool? CreateAccount { get; set; }
    public GetPlayerCombinedInfoRequestParams? InfoRequestParameters { get; set; }
}

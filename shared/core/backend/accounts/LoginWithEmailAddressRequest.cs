/*
 * Asks for a login by email and password, both marked secret; unlike the device logins it has no
 * CreateAccount.
 */
namespace OskelShared.Package.Core;

public class LoginWithEmailAddressRequest : BaseJsonObject
{
    [Secret] public string? Email { get; set; }
    [Secret] public string? Password { get; set; }
    public string? TitleId { get; set; }
    public GetPlayerCombinedInfoRequestParams? InfoRequestParameters { get; set; }
}

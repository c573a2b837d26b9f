/*
 * Asks for a login by custom id, which is marked secret like a password.
 */
namespace OskelShared.Package.Core;

public class LoginWithCustomIDRequest : BaseJsonObject
{
    [Secret] public string? CustomId { get; set; }
    public bool? CreateAccount { get; set; }
    public GetPlayerCombinedInfoRequestParams? InfoRequestParameters { get; set; }
}

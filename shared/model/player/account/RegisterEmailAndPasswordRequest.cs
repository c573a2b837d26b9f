/*
 * Carries the input for registering an email login; a field that the caller leaves out arrives as
 * null.
 */
namespace OskelShared.Package.Model.Player;

public class RegisterEmailAndPasswordRequest : BaseJsonObject
{
    public string? DisplayName { get; set; }
    public string? EmailAddress { get; set; }
    [Secret] public string? Password { get; set; }
    [Secret] public string? SessionTicket { get; set; }
}

/*
 * Asks for a recovery email to an address, optionally naming a template.
 */
namespace OskelShared.Package.Core;

public class SendAccountRecoveryEmailRequest : BaseJsonObject
{
    [Secret] public string? Email { get; set; }
    public string? EmailTemplateId { get; set; }
    public string? TitleId { get; set; }
}

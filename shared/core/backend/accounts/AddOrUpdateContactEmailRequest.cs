/*
 * Carries one email address, marked Secret; null when none was given.
 */
namespace OskelShared.Package.Core;

public class AddOrUpdateContactEmailRequest : BaseJsonObject
{
    [Secret] public string? EmailAddress { get; set; }
}

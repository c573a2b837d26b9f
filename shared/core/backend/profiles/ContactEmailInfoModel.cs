/*
 * Pairs an address with its verification status; a null status differs from Unverified.
 */
namespace OskelShared.Package.Core;

public class ContactEmailInfoModel
{
    [Secret] public string? EmailAddress { get; set; }
    public EmailVerificationStatus? VerificationStatus { get; set; }
}

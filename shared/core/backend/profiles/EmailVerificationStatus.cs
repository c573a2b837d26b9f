/*
 * Numbers the states implicitly from 0, so their order fixes their values.
 */
namespace OskelShared.Package.Core;

public enum EmailVerificationStatus
{
    Unverified,
    Pending,
    Confirmed,
}

/*
 * Groups an account's id and creation time with separate parts for email and devices; check each
 * part for null before reading it.
 */
namespace OskelShared.Package.Core;

/// <summary>How a player can log in.</summary>
public class UserAccountInfo
{
    public string? PlayFabId { get; set; }
    public DateTime Created { get; set; }
    public string? Username { get; set; }
    public UserPrivateAccountInfo? PrivateInfo { get; set; }
    public UserAndroidDeviceInfo? AndroidDeviceInfo { get; set; }
    public UserIosDeviceInfo? IosDeviceInfo { get; set; }
}

/*
 * Holds the two parts that the flags of GetPlayerCombinedInfoRequestParams select, each nullable.
 */
namespace OskelShared.Package.Core;

public class GetPlayerCombinedInfoResultPayload
{
    public UserAccountInfo? AccountInfo { get; set; }
    public PlayerProfileModel? PlayerProfile { get; set; }
}

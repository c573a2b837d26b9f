/*
 * Wraps the profile, in which parts that weren't requested stay unset.
 */
namespace OskelShared.Package.Core;

public class GetPlayerProfileResult : BaseJsonObject
{
    public PlayerProfileModel? PlayerProfile { get; set; }
}

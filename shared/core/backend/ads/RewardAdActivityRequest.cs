/*
 * Claims a reward by pairing a placement's id with its reward id.
 */
namespace OskelShared.Package.Core;

public class RewardAdActivityRequest : BaseJsonObject
{
    public string? PlacementId { get; set; }
    public string? RewardId { get; set; }
}

/*
 * Returns the placement with what was granted; check RewardResults for null before reading it.
 */
namespace OskelShared.Package.Core;

public class RewardAdActivityResult : BaseJsonObject
{
    public string? PlacementId { get; set; }
    public string? PlacementName { get; set; }
    public AdRewardResults? RewardResults { get; set; }
}

/*
 * Returns the placements, whose ids and reward ids the later ad requests use.
 */
namespace OskelShared.Package.Core;

public class GetAdPlacementsResult : BaseJsonObject
{
    public List<AdPlacementDetails>? AdPlacements { get; set; }
}

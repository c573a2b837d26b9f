namespace OskelShared.Package.Core;

/// <summary>A place in the game where an ad earns a reward.</summary>
public class AdPlacementDetails
{
    public string? PlacementId { get; set; }
    public string? PlacementName { get; set; }

    /// <summary>Null when there is no limit.</summary>
    public int? PlacementViewsRemaining { get; set; }

    public double? PlacementViewsResetMinutes { get; set; }
    public string? RewardAssetUrl { get; set; }
    public string? RewardDescription { get; set; }
    public string? RewardId { get; set; }
    public string? RewardName { get; set; }
}

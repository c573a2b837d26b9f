namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The map element is the path that the milestone stands on.</summary>
public class CollectMilestoneRewardMapAction(string milestoneElementId, string mapElementId)
    : MapAction(mapElementId, EMapActionType.CollectMilestone)
{
    [MustBeValidGuid]
    public string MilestoneElementId { get; } = milestoneElementId;
}

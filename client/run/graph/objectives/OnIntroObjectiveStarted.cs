/*
 * Triggers on messages that show an intro objective in progress, and outputs its starting sound
 * and the area's level.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class OnIntroObjectiveStarted() : ObjectiveNode<IntroObjectiveDetail>(ObjectiveMoment.Running)
{
    [Output, NotAuthored] public SoundEvent? Event;

    /// <summary>The gear level that the mission area recommends.</summary>
    [Output, NotAuthored] public uint MissionAreaLevel;

    protected override ref DistinctSubscriberActionEvent<IntroObjectiveDetail> Updates => ref DownstreamController.Instance.IntroObjectiveUpdate;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Event) => lastUpdate!.IntroObjective!.Start,
        nameof(MissionAreaLevel) => MissionAreasController.Instance.CurrentMissionArea?.RecommendedGearLevel,
        _ => base.ValueOf(port),
    };
}

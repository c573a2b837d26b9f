using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The screen of the suggested event, and its milestone popup.</summary>
[Panels]
public static class LiveEventPanels
{
    [Panel<EventsPVC, EventsPV>(StackName.Main)]
    public const string Events = "panels/Events";

    [Panel<EventMilestoneUnlockedPVC, EventMilestoneUnlockedPV>(StackName.Main)]
    public const string EventMilestoneUnlocked = "panels/EventMilestoneUnlocked";
}

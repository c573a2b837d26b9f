using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The controller of the events panel, whose view does all the work.</summary>
public class EventsPVC : KelvadiPVCBehaviour<EventsPV>
{
    protected override FrameTask ShowGameEvents() => View!.ShowGameEvents();
}

using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>Draws the daily-task screen from the events cache each time it appears.</summary>
public class DailyTaskItemPanelPVC : KelvadiPVCBehaviour<DailyTaskItemPanelPV>
{
    public override List<Task>? LoadRequirements() => [eventsController.GetGameEvents().AsTask()];

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        await ShowGameEvents();
    }

    protected override FrameTask ShowGameEvents() => View!.InitializeDisplayState(0);
}

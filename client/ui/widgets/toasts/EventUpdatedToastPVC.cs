using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The toast for progress in a live event. Set <see cref="gameEventDetail"/> before each push.</summary>
public class EventUpdatedToastPVC : KelvadiPVCBehaviour<EventUpdatedToastPV>
{
    public GameEventDetail gameEventDetail = null!;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        WWiseHelper.PostEventWithoutCallback(View!.ToastAppear);
        View.progressBar.Setup(gameEventDetail);
    }
}

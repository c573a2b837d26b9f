using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The controller of a toast that says always the same.</summary>
public class ToastPVC : KelvadiPVCBehaviour<ToastPV>
{
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        WWiseHelper.PostEventWithoutCallback(View!.ToastAppear);
        View.Init();
    }
}

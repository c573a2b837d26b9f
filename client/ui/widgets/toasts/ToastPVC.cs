using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The controller of a toast with fixed content.</summary>
public class ToastPVC : KelvadiPVCBehaviour<ToastPV>
{
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        WWiseHelper.PostEventWithoutCallback(View!.ToastAppear);
        View.Init();
    }
}

using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Base of the error panels' controllers.</summary>
public abstract class ErrorPVC : PanelViewControllerBehaviour<ErrorPV>
{
    /// <summary>Set when the player is done with the panel. Callers poll it.</summary>
    public bool complete;

    /// <summary>Handles the panel's main button.</summary>
    public virtual FrameTask DoAction() => FrameTask.NextFrame();

    /// <summary>Opens a support e-mail with the logs attached.</summary>
    public virtual void ReportBugAction() => LoggingController.Instance.ShareAllZipped("");

    /// <summary>Pushes this panel on the critical stack. Initialises it first, since an error can occur while the UI is still being set up.</summary>
    protected async FrameTask PushCritical()
    {
        await Initalize();
        await PVCHelper.Instance.PushCritical(PanelType!);
    }

    /// <summary>Removes this panel from the critical stack, even if it is not on top.</summary>
    protected async FrameTask PopCritical() => await PVCHelper.Instance.PopCritical(this);
}

using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Base of the panels that tell what went wrong and lead back into the game.</summary>
public abstract class ErrorPVC : PanelViewControllerBehaviour<ErrorPV>
{
    /// <summary>The player is done with the panel; read by whoever waits for that.</summary>
    public bool complete;

    /// <summary>What the panel's main control does.</summary>
    public virtual FrameTask DoAction() => FrameTask.NextFrame();

    /// <summary>Opens a mail to the people who help players, with the logs.</summary>
    public virtual void ReportBugAction() => LoggingController.Instance.ShareAllZipped("");

    /// <summary>Shows this panel above everything, also when an error comes while the screens are still being set up.</summary>
    protected async FrameTask PushCritical()
    {
        await Initalize();
        await PVCHelper.Instance.PushCritical(PanelType!);
    }

    /// <summary>Takes this panel away, whatever stands above it.</summary>
    protected async FrameTask PopCritical() => await PVCHelper.Instance.PopCritical(this);
}

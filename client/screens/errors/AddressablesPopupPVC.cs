/*
 * Finishes the download confirmation. DoAction waits for the base action, which takes a frame,
 * then CompletedTask pops the boot stack, waits another frame and sets the complete flag through
 * the view.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Asks for confirmation before the game's content is downloaded.</summary>
public class AddressablesPopupPVC : ErrorPVC
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AddressablesPopupPVC));

    internal PanelStackSystem critcalStack = Assets.Get<PanelStackSystem>(StackName.Boot.StackId);

    public override async FrameTask DoAction()
    {
        log.Info("AddressablesPopupPVC.DoAction: Set completion state.");
        await base.DoAction();
        await CompletedTask();
    }

    public async FrameTask CompletedTask()
    {
        log.Info("AddressablesPopupPVC.CompletedTask: Popping pvc.");
        critcalStack.Pop();
        await FrameTask.NextFrame();
        // Set after the pop and a frame's wait, so a caller polling the flag doesn't go on before
        // the pop.
        View?.CompletePvc();
    }
}

using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Asks before the game's content is downloaded.</summary>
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
        View?.CompletePvc();
    }
}

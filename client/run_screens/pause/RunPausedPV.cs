using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Rests over the running battle: the player's skills, and the ways on and out.</summary>
public partial class RunPausedPV : PanelView
{
    internal SkillListHandler SkillList = null!;
    internal AsyncButton LeaveMission = null!;
    internal PanelType pausedPanel = null!;

    private RunPausedPVC pvc = null!;

    public void OnExit() => pvc.Exit();

    public async FrameTask OnLeaveMission()
    {
        LeaveMission.Interactable = false;
        try
        {
            await pvc.LeaveMission(pop: true);
        }
        finally
        {
            LeaveMission.Interactable = true;
        }
    }

    public void SetPlayerSkills(Gear? gear, InventoryItemInstance? equippedGearItem) => SkillList.ShowSkills(gear, equippedGearItem, showUpgrade: false);

    public override async Task LoadAsync()
    {
        await base.LoadAsync();
        pvc = (await PVCHelper.Instance.GetMainPVC<RunPausedPVC>(pausedPanel))!;
    }
}

/*
 * Passes the pause screen's taps on to RunPausedPVC and the player's skills to the list. LoadAsync
 * must have finished before a button is used, because both handlers call the controller without a
 * null check.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>The pause screen: the player's skills, and buttons to resume or leave the mission.</summary>
public partial class RunPausedPV : PanelView
{
    internal SkillListHandler SkillList = null!;
    internal AsyncButton LeaveMission = null!;
    internal PanelType pausedPanel = null!;

    private RunPausedPVC pvc = null!;

    public void OnExit() => pvc.Exit();

    public async FrameTask OnLeaveMission()
    {
        // Leaving can wait for the server, so a second tap is blocked meanwhile. The finally block
        // enables the button again even if the request throws or the run has ended by itself.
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

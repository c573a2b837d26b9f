using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>Explains the part of the battle screen that the player is looking at.</summary>
public class RunBattleMissionInfoPVC : KelvadiPVCBehaviour<RunBattleMissionInfoPV>
{
    public string CurrentTabName { get; private set; } = "";

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        SetRunBattleMissionInfoImage();
    }

    public void OnSkillViewTabUpdatedHandler(string value)
    {
        CurrentTabName = value;
        SetRunBattleMissionInfoImage();
    }

    public void SetRunBattleMissionInfoImage()
    {
        if (View is not { } view)
            return;
        DisableInfoPanels();
        var info = CurrentTabName switch
        {
            ActiveRunBattlePV.TeamTabName => view.teamViewInfoReference,
            ActiveRunBattlePV.CollectionTabName => view.collectionViewInfoReference,
            _ => view.skillViewInfoReference,
        };
        info.SetActive(true);
    }

    public void DisableInfoPanels()
    {
        var view = View!;
        view.skillViewInfoReference.SetActive(false);
        view.teamViewInfoReference.SetActive(false);
        view.collectionViewInfoReference.SetActive(false);
    }
}

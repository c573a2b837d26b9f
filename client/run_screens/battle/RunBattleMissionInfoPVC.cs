/*
 * Keeps the name of the current battle tab and shows the one help page that belongs to it, both
 * when the tab changes and just before the view appears.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>Shows the help page for the battle screen's current tab.</summary>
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
        // Stored even when there is no view yet; ViewWillAppear then shows the right page.
        CurrentTabName = value;
        SetRunBattleMissionInfoImage();
    }

    public void SetRunBattleMissionInfoImage()
    {
        if (View is not { } view)
            return;
        DisableInfoPanels();
        // A name that matches neither the team nor the collection tab leads to the skill page.
        var info = CurrentTabName switch
        {
            ActiveRunBattlePV.TeamTabName => view.teamViewInfoReference,
            ActiveRunBattlePV.CollectionTabName => view.collectionViewInfoReference,
            _ => view.skillViewInfoReference,
        };
        info.SetActive(true);
    }

    /// <summary>
    /// Needs a loaded view, which SetRunBattleMissionInfoImage checks before it calls this.
    /// </summary>
    public void DisableInfoPanels()
    {
        var view = View!;
        view.skillViewInfoReference.SetActive(false);
        view.teamViewInfoReference.SetActive(false);
        view.collectionViewInfoReference.SetActive(false);
    }
}

/*
 * Fills the popup that follows a gear upgrade and, on dismissal, refreshes the gear details before
 * leaving. The opener must set Context before the push, since ViewWillAppear reads the new level
 * and the gear's picture from it.
 */
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Controls the popup shown after a gear upgrade.</summary>
public class GearUpgradedPVC : KelvadiPVCBehaviour<GearUpgradedPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GearUpgradedPVC));

    internal PanelTypeAssetReference gearDetailsPanel = new(PlayerPanels.GearDetails);

    /// <summary>Set before the push.</summary>
    public UpgradeGearResponse? Context { get; set; }

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        if (Context is not { Gear: { } gear })
        {
            log.Error("Can't display gear! No context was set");
            return;
        }

        View!.Level.Text = $"Level {Context.NewLevel}";
        gear.ImageReference?.LoadAndAssignSprite(View.Gear);
    }

    /// <summary>Closes the popup and refreshes the gear details screen.</summary>
    public void Done() => DoneAsync().Forget();

    private async FrameTask DoneAsync()
    {
        var details = await pvcHelper.GetMainPVC<GearDetailsPVC>(gearDetailsPanel);
        ClientAnalyticsController.RecordCustomEventGearLevelUp(Context!.NewLevel);
        // Called by hand so that the details screen refreshes before the popup goes. A null
        // controller skips only this step; the popup is still popped.
        details?.ViewDidAppear();
        await pvcHelper.PopMain(this);
    }
}

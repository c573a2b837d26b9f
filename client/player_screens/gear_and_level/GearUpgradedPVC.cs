using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Celebrates a gear's new level.</summary>
public class GearUpgradedPVC : KelvadiPVCBehaviour<GearUpgradedPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GearUpgradedPVC));

    internal PanelTypeAssetReference gearDetailsPanel = new(PlayerPanels.GearDetails);

    /// <summary>What the backend has said; set by whoever opens this.</summary>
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

    /// <summary>Goes back to the gear.</summary>
    public void Done() => DoneAsync().Forget();

    private async FrameTask DoneAsync()
    {
        var details = await pvcHelper.GetMainPVC<GearDetailsPVC>(gearDetailsPanel);
        ClientAnalyticsController.RecordCustomEventGearLevelUp(Context!.NewLevel);
        details?.ViewDidAppear();
        await pvcHelper.PopMain(this);
    }
}

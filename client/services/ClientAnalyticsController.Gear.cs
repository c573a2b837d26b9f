/*
 * Reports the opening of a gear's details together with what the player could afford at that
 * moment. The caller works out the three flags, and the level comes from the gear and the player's
 * item, which may be null.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

// What players do with their gear.
public partial class ClientAnalyticsController
{
    public void OpenGearDetailsPanel(Gear gear, InventoryItemInstance? itemInstance, bool affordable, bool canAffordWithCurrency, bool canWithExpAfford)
    {
        log.Info($"{nameof(OpenGearDetailsPanel)}: {gear.DisplayName}");
        Report("player_opened_gear_details", new()
        {
            ["canAfford"] = affordable,
            ["canAffordWithCurrency"] = canAffordWithCurrency,
            ["canWithExpAfford"] = canWithExpAfford,
            ["gearId"] = gear.Id,
            ["gearName"] = gear.DisplayName ?? "",
            ["gearLevel"] = gear.GetGearLevel(itemInstance).Level,
        });
    }

    /// <summary>
    /// Sends what is waiting and leaves the level out.
    /// </summary>
    public static void RecordCustomEventGearLevelUp(int level) => Device.Analytics.Flush();
}

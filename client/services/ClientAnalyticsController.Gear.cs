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
using Trailvex.Client.Screens;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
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

    public static void RecordCustomEventGearLevelUp(int level) => Device.Analytics.Flush();
}

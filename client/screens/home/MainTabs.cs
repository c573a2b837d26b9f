/*
 * Builds the bottom tabs, binds their badges to the data store and opens the chosen screen. Layout
 * makes each tab through Tab, which passes its panel path to Open. The badge helpers only set up
 * bindings, which then follow the stored values.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>The bottom tabs of the menu screens. Each replaces the whole main stack with its screen.</summary>
public class MainTabs : Component, ILayout<MainTabs>
{
    public static Element Layout(MainTabs v) => Parts.BottomTabs(
        v.Tab("bag", "Kit", PlayerPanels.Inventory).Set(ShowGearToImprove),
        v.Tab("quest", "Quests", QuestPanels.Quests).Name("QuestsTab").With<Element<NavTab>, FlagsBadgeVB>(ShowQuestBadges),
        v.Tab("run", "Run", HomePanels.Home).OnBackKey(),
        v.Tab("friends", "Friends", SocialPanels.Friends).Name("FriendsTab").With<Element<NavTab>, BadgeVB>(ShowFriendRequests),
        v.Tab("shop", "Store", StorePanels.Store).Name("StoreTab"));

    /// <summary>
    /// The tab is identified by the last path segment, so "panels/Home" becomes "Home", the same
    /// form that Open compares.
    /// </summary>
    private Element<NavTab> Tab(string icon, string text, string panel) => Parts.BottomTab(icon, text, Path.GetFileName(panel), () => Open(panel));

    /// <summary>The badge shows while some gear can be upgraded or crafted.</summary>
    private static void ShowGearToImprove(NavTab tab)
    {
        // Sets the badge's text once; the binding below decides when it is visible.
        tab.Badge.Show("!");
        var binding = tab.SceneObject.AddComponent<TwoBooleansSetActiveVB>();
        (binding.firstPath, binding.secondPath) = (DataPaths.InventoryHasUpgradeableGear, DataPaths.InventoryHasCraftableGear);
        binding.targetTransform = tab.Badge.Transform;
    }

    /// <summary>
    /// Takes several paths, because any one of the quest flags is enough to show the badge.
    /// </summary>
    private static void ShowQuestBadges(FlagsBadgeVB binding) =>
        (binding.badge, binding.anyOf) = (binding.GetComponent<NavTab>()!.Badge, [.. QuestBadges.Paths]);

    private static void ShowFriendRequests(BadgeVB binding) =>
        (binding.badge, binding.path) = (binding.GetComponent<NavTab>()!.Badge, DataPaths.ReceivedFriendRequestCount);

    private static void Open(string panel)
    {
        // Tapping the tab of the current screen does nothing, so its stack isn't cleared and
        // rebuilt.
        if (DataStoreValues.CurrentPanel != Path.GetFileName(panel))
            PVCHelper.Instance.ClearThenPushMain(new(panel)).Forget();
    }
}

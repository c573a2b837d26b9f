/*
 * Gives writers and listeners of the global store shared constants for their keys. The store looks
 * a key up as one exact, case-sensitive string, so dots only group names for the reader: a write
 * to panels.current does not reach listeners of panels.currentStack. A binding's path is a plain
 * string field, so a layout that spells a path out does not follow a change made here.
 * DataStoreValues wraps some of these paths in typed properties.
 */
namespace Trailvex.Client.Datastore;

/// <summary>The well-known paths of the data store.</summary>
public static class DataPaths
{
    public const string StepCountingTotalSteps = "stepCounting.totalSteps";
    public const string StepCountingDisplaySteps = "stepCounting.displaySteps";
    public const string StepCountingCurrentGoalIndex = "stepCounting.currentGoalIndex";
    public const string StepCountingSelectedGear = "stepCounting.selectedGear";
    public const string StepCountingHasMetGoal = "stepCounting.hasMetGoal";
    public const string StepCountingRewardClaimed = "stepCounting.rewardClaimed";

    public const string HasClaimableEventRewards = "events.hasClaimableRewards";
    /// <summary>
    /// The capitals after the dot are part of the key; a different casing would address a separate
    /// node.
    /// </summary>
    public const string daily_ClaimableDailyRewardsCount = "daily.ClaimableDailyRewardsCount";
    public const string tasks_AnyDailyTaskCompleteButUnclaimed = "tasks.AnyDailyTaskCompleteButUnclaimed";
    public const string tasks_DailyCompleteButRewardUnclaimed = "tasks.DailyCompleteButRewardUnclaimed";
    public const string quests_HasAnyRewards = "quests.HasAnyRewards";
    public const string quests_HasAnyUnseenQuests = "quests.HasAnyUnseenQuests";
    public const string MissionInviteCount = "social.missionInviteCount";
    public const string ReceivedFriendRequestCount = "social.receivedFriendRequestCount";

    /// <summary>
    /// DataStoreValues reads an unwritten panel path as an empty name, not as null.
    /// </summary>
    public const string CurrentPanel = "panels.current";
    public const string LastPanel = "panels.last";
    /// <summary>
    /// The two stack paths may hold a PanelStackSystem or a string, so a typed read as string can
    /// fail its cast; DataStoreValues turns either into a name.
    /// </summary>
    public const string CurrentStack = "panels.currentStack";
    public const string LastStack = "panels.lastStack";
    public const string DailyPopupTab = "panels.dailyTab.active";
    public const string IsInLobbyFlow = "panels.isInLobby";

    public const string specializedLobbyPath = "run.specializedLobby";
    public const string ActiveTabDatastorePath = "activerunscreen.tab.active";

    public const string PlayerBaselinePace = "player.baselinePace";
    /// <summary>
    /// Absence has a meaning here: DataStoreValues then returns the player's current experience.
    /// Clearing it removes the node, and its listeners with it.
    /// </summary>
    public const string CachedLocalPlayerExp = "level.LocalPlayerExp";

    public const string InventoryEquippedGear = "inventory.equippedGear";
    public const string InventoryActiveTab = "inventory.activeTab";
    public const string InventoryGearSortMode = "inventory.gearSortMode";
    public const string InventoryHasUpgradeableGear = "inventory.hasUpgradeableGear";
    public const string InventoryHasCraftableGear = "inventory.hasCraftableGear";

    public const string blockInputs = "maps.blockInputs";
    public const string ReadyForItemUse = "maps.ReadyForItemUse";

    /// <summary>
    /// A flag that was not written reads as false through a plain typed Get; GetOrDefault lets the
    /// reader choose another starting value.
    /// </summary>
    public const string audioSettingsMusicEnabled = "audioSettings.musicEnabled";
    public const string audioSettingsVibrationEnabled = "audioSettings.vibrationEnabled";
    public const string audioSettingsPlayerVoiceEnabled = "audioSettings.playerVoiceEnabled";
    public const string audioSettingsTeammateVoiceEnabled = "audioSettings.teammateVoiceEnabled";
    public const string audioSettingsMasterVolume = "audioSettings.masterVolume";

    public const string ForgotPasswordEmail = "Login.ForgotPasswordEmail";
    /// <summary>
    /// Name and key differ, so search for both when tracing its use.
    /// </summary>
    public const string storeDisabled = "exception.storeFailed";
    /// <summary>
    /// Ends in a dot because the area's Id is appended directly.
    /// </summary>
    public const string missionAreaAddressablesLoadingProgressPathPrefix = "wwiseLifecycle.content.loadingProgress.missionArea.";

    /// <summary>
    /// Gives each area its own node, so progress in one does not notify listeners of another. An Id
    /// of 7 gives a path ending in missionArea.7.
    /// </summary>
    public static string GetMissionAreaAddressablesLoadingProgressPath(MissionArea missionArea) =>
        missionAreaAddressablesLoadingProgressPathPrefix + missionArea.Id;
}

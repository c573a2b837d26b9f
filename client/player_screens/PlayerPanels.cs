/*
 * Ties a string key for each of these panels to its controller type, its view type and the stack
 * it opens on, by means of an attribute. Other code names a panel by its constant, as the recipe
 * screen does when it builds the reference to the crafting popup. Screens go on the main stack and
 * toasts on the toast stack.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>The panels of the kit, crafting, levels and the profile.</summary>
[Panels]
public static class PlayerPanels
{
    [Panel<ProfilePVC, ProfilePV>(StackName.Main)]
    public const string Profile = "panels/Profile";

    [Panel<ClaimLevelRewardsPVC, ClaimLevelRewardsPV>(StackName.Main)]
    public const string ClaimLevelRewards = "panels/ClaimLevelRewards";

    [Panel<LevelRewardPVC, LevelRewardPV>(StackName.Main)]
    public const string LevelReward = "panels/LevelReward";

    [Panel<InventoryPVC, InventoryPV>(StackName.Main)]
    public const string Inventory = "panels/Inventory";

    [Panel<GearDetailsPVC, GearDetailsPV>(StackName.Main)]
    public const string GearDetails = "panels/GearDetails";

    [Panel<GearUpgradedPVC, GearUpgradedPV>(StackName.Main)]
    public const string GearUpgraded = "panels/GearUpgraded";

    [Panel<CraftingRecipeDetailsPVC, CraftingRecipeDetailsPV>(StackName.Main)]
    public const string CraftingRecipeDetails = "panels/CraftingRecipeDetails";

    [Panel<GearCraftingOperationPVC, GearCraftingOperationPV>(StackName.Main)]
    public const string GearCraftingOperation = "panels/GearCraftingOperation";

    /// <summary>
    /// The toasts share one controller and view pair, so only the key tells them apart.
    /// </summary>
    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string RecipeUnavailableToast = "panels/RecipeUnavailableToast";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string InsufficientResourcesToast = "panels/InsufficientResourcesToast";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string UnknownCraftingErrorToast = "panels/UnknownCraftingErrorToast";
}

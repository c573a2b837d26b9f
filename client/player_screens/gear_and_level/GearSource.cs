using Trailvex.Client.Player;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Tells how a player gets a piece of gear.</summary>
internal static class GearSource
{
    /// <summary>The player level whose rewards hold the gear; null when none does.</summary>
    public static int? LevelThatGives(Gear gear)
    {
        var index = PlayerController.Instance.LevelUpConfig?.LevelingEntries.FindIndex(entry =>
            entry.RewardsForLevelingUp.Any(reward => reward is ItemReward { Item: ItemValue item } && item.TheValue == gear));
        return index >= 0 ? index + 2 : null; // entry 0 holds the rewards for leaving level 1, that is for reaching level 2
    }

    public static string Describe(Gear gear)
    {
        if (LevelThatGives(gear) is { } level)
            return $"You get it when you reach level {level}.";
        var (recipe, required, owned) = PlayerController.FindCraftingRecipeDetailForItem(gear);
        if (recipe == null)
            return "Nobody has found it yet.";
        return owned >= required
            ? "You have the fragments. Choose it in your kit and tap Recipe."
            : $"Craft it from {required} fragments; you have {owned}. Fragments come from maps, events and level rewards.";
    }
}

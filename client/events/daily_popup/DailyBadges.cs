using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>Binds the badges of home's daily buttons and of the popup's tabs.</summary>
public static class DailyBadges
{
    /// <summary>Lights the badge while a daily task, the whole day or a quest has a reward to claim.</summary>
    public static E ShowsTaskRewards<E>(this E button, Element<Badge> badge) where E : Element => button.With<E, FlagsBadgeVB>(binding =>
    {
        binding.badge = badge.Component;
        binding.anyOf = [DataPaths.tasks_AnyDailyTaskCompleteButUnclaimed, DataPaths.tasks_DailyCompleteButRewardUnclaimed, DataPaths.quests_HasAnyRewards];
    });

    /// <summary>Lights the badge while the steps goal is met and its reward is not claimed.</summary>
    public static E ShowsStepsReward<E>(this E button, Element<Badge> badge) where E : Element => button.With<E, FlagsBadgeVB>(binding =>
        (binding.badge, binding.anyOf, binding.noneOf) = (badge.Component, [DataPaths.StepCountingHasMetGoal], [DataPaths.StepCountingRewardClaimed]));
}

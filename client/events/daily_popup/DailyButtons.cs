/*
 * Stacks three icon buttons that push the daily popup through the static Open, so they need no
 * reference to a popup, while their badges follow paths in the data store.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using static Trailvex.Client.Events.DailyLoginPanelPVC;

namespace Trailvex.Client.Events;

/// <summary>Home's three buttons that open the daily popup, each on its own tab.</summary>
public class DailyButtons : Component, ILayout<DailyButtons>
{
    public static Element Layout(DailyButtons v)
    {
        // Made before the buttons because each badge is used twice: as a part of its button and as
        // the target of the binding.
        var (rewards, tasks, steps) = (Parts.Badge(Palette.Card), Parts.Badge(Palette.Card), Parts.Badge(Palette.Card));
        return Ui.Column(
            Button("calendar", EDailyTab.Reward, rewards).Counts(rewards, DataPaths.daily_ClaimableDailyRewardsCount),
            Button("check", EDailyTab.Tasks, tasks).ShowsTaskRewards(tasks),
            Button("steps", EDailyTab.Steps, steps).ShowsStepsReward(steps)
        ).Gap(22).Size(72, 0);
    }

    private static Element Button(string icon, EDailyTab tab, Element<Badge> badge) =>
        Parts.IconButton(icon, () => Open(tab).Forget(), badge: badge).Name($"Daily{tab}Button");
}

/*
 * Lays out the steps tab as a column: the progress ring or the permission warning, the countdown,
 * the reward row and the button row. Layout connects the buttons to the tab's methods and stores
 * the parts that those methods change. Several parts start inactive and are switched on later from
 * the permission, the steps event or the stored claim state.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

public partial class DailyLoginStepsTab : ILayout<DailyLoginStepsTab>
{
    /// <summary>Hidden until there is a steps event to count down to.</summary>
    private SceneObject resetTimeSection = null!;

    public static Element Layout(DailyLoginStepsTab v)
    {
        v.stepsGoalPanelRef = new(DailyPopupPanels.StepsGoal);
        // Shares its place with the ring, so HandleActivityPermissionWarning shows one and hides
        // the other.
        var warning = Parts.Empty(
            "runners/tobi",
            "Your steps go uncounted. Allow the game to count them in your phone's settings.",
            Parts.Button("Open settings", v.OnOpenNativeSettingsButton, icon: "settings")).Inactive();
        // Update turns this on once a steps event is present.
        var resetTime = Countdown("A new count starts in", out v.resetTimeText).Inactive();
        (v.activityPermissionWarning, v.resetTimeSection) = (warning.Object, resetTime.Object);
        return Ui.Column(
            Ui.Layer(Ui.Make<DailyLoginStepsTabProgressBar>().As(out v.progressBar).Place(Align.Center), warning.Place(Align.Center)).Flex(),
            resetTime,
            Reward(v),
            Buttons(v),
            Ui.Space(4)
        ).Padding(20, 0).Gap(20).With(out v.canvasGroup);
    }

    /// <summary>
    /// The amount is empty until a goal tier is applied, and the two pictures stay until those of
    /// the selected gear have loaded.
    /// </summary>
    private static Element Reward(DailyLoginStepsTab v) => Ui.Row(
        Parts.Tile("gear/galecleats", size: 88).As(out v.gearIcon),
        Ui.Image("art/tokens/spark").As(out v.rewardIcon).Size(56, 56),
        Ui.Text("", Look.Title).As(out v.rewardAmountText).Flex(),
        Parts.IconButton("share", v.OnShareButtonClicked, Look.Well).Name("Share")
    ).AlignTo(Align.Left).Back(Look.Card).Padding(20, 20).Gap(18);

    /// <summary>
    /// Holds two pairs that UpdateRewardClaimedState swaps: change and claim before the reward is
    /// claimed, locked and claimed after it. The fixed height keeps the row steady through the
    /// swap.
    /// </summary>
    private static Element Buttons(DailyLoginStepsTab v)
    {
        var change = Parts.Button("Change goal", v.OnUpdateGoals).Size(0, 104).Flex();
        // Not interactable until the stored goal state says that the goal is met.
        var claim = Parts.MainButton("Claim", v.OnClaimReward, "gift").Flex().Set(button => button.Interactable = false);
        var locked = Ui.Text("You can choose a new goal tomorrow.", Look.Note.At(Align.Center)).Flex().Inactive();
        var claimed = Ui.Row(Parts.Icon("check", Palette.Teal, 36), Ui.Text("Claimed", Look.Heading))
            .AlignTo(Align.Center).Back(Look.DoneCard).Gap(10).Size(0, 104).Flex().Inactive();
        (v.updateGoalsSection, v.claimButton) = (change.Object, claim.Component);
        (v.cannotUpdateGoalsUntilTomorrowLabel, v.rewardClaimedLabel) = (locked.Object, claimed.Object);
        return Ui.Row(change, locked, claim, claimed).AlignTo(Align.Left).Gap(12).Size(0, 104);
    }
}

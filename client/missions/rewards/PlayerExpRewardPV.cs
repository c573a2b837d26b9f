/*
 * Builds the page that counts earned experience up to the player's total and shows how near that
 * brings the next level. Layout creates the widgets and stores them in the view's fields, so it
 * has to run before SetRewardDetails writes to them. SetRewardDetails sets the fixed texts, starts
 * the counting sound and hands CountUp a callback that redraws total, bar and hint for each value
 * it receives.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The reward page of player experience, with the progress to the next level.</summary>
[Template("ui/PlayerExpReward")]
public class PlayerExpRewardPV : GenericRewardPV<PlayerExpRewardPVC, PlayerExpRewardPV>, ILayout<PlayerExpRewardPV>
{
    internal Label AmountEarned = null!;
    internal Label PlayerLevelText = null!;
    internal Label TotalCurrency = null!;
    internal PlayerLevelProgress PlayerLevelProgress = null!;
    internal Label levelUpHint = null!;
    internal string XpRewardText = "XP";
    internal SoundEvent StartXpSoundEvent = null!;
    internal SoundEvent StopXpSoundEvent = null!;

    public static Element Layout(PlayerExpRewardPV v)
    {
        (v.StartXpSoundEvent, v.StopXpSoundEvent) = (Parts.Sound("Experience_Start"), Parts.Sound("Experience_Stop"));
        var bar = PlayerLevelProgressBar.Layout(out v.PlayerLevelProgress);
        return v.Page(
            Ui.Image("art/tokens/xp"),
            RewardPageLayout.Amount(null, Ui.Text("", Look.Hero).As(out v.AmountEarned)),
            Ui.Column(
                Ui.Row(
                    Ui.Text("LEVEL", Look.Cap.On(Palette.Mist)),
                    Ui.Text("", Look.Title.On(Palette.Paper)).As(out v.PlayerLevelText).Flex(),
                    Ui.Text("", Look.Label.On(Palette.Paper) with { TabularFigures = true }).As(out v.TotalCurrency)).AlignTo(Align.Left).Gap(12),
                bar,
                Ui.Text("Enough for the next level!", Look.Label.On(Palette.Mint).At(Align.Right)).As(out v.levelUpHint).Inactive()).Gap(8));
    }

    /// <param name="expForNextLevel">0 at the highest level: the bar is full there.</param>
    public void SetRewardDetails(int playerLevel, int expForNextLevel, int earned, Func<int> getTotal)
    {
        (RewardName.Text, AmountEarned.Text, PlayerLevelText.Text) = (XpRewardText, $"+{earned}", $"{playerLevel}");
        // Not awaited, so the sound and the counting run side by side; both begin in this call.
        PostExpSoundEventForMaximumAmountOfTime(TweenTimeSeconds).Forget();
        CountUp(earned, getTotal, total =>
        {
            // A total of 150 with 200 needed reads "150/200". At the highest level there is no
            // target, so the total stands alone, and the same test keeps the next line from
            // dividing by zero.
            TotalCurrency.Text = expForNextLevel > 0 ? $"{total:0}/{expForNextLevel}" : $"{total:0}";
            PlayerLevelProgress.ProgressValue = expForNextLevel > 0 ? total / expForNextLevel : 1;
            // Layout leaves the hint inactive. It appears during the count, at the first value
            // that reaches the requirement, such as 200 of 200.
            levelUpHint.SceneObject.SetActive(expForNextLevel > 0 && total >= expForNextLevel);
        });
    }

    /// <summary>The sound stops after that time, also when the page is hidden earlier.</summary>
    public async FrameTask PostExpSoundEventForMaximumAmountOfTime(float amountOfTimeSeconds)
    {
        WWiseHelper.PostEventWithoutCallback(StartXpSoundEvent);
        await FrameTask.Delay(TimeSpan.FromSeconds(amountOfTimeSeconds));
        WWiseHelper.PostEventWithoutCallback(StopXpSoundEvent);
    }
}

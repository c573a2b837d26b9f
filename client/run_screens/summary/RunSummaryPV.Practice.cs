/*
 * Builds and fills two cards: one that praises a practice run and one that explains why there are
 * no rewards. Achievement and NoRewards create them inactive during Layout, and ShowAchievement
 * writes their texts each time SetRunDetails runs. ShowAchievement also decides whether the
 * practice card is visible, while the visibility of the other card belongs to SetRewardsAsync.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

// A practice run pays nothing, so its summary says what was achieved and what comes next.
public partial class RunSummaryPV
{
    private SceneObject achievement = null!;
    private Label achievementTitle = null!;
    private Image achievementPicture = null!;
    private Label noRewardsReason = null!;

    private static Element Achievement(RunSummaryPV v)
    {
        var card = Ui.Row(
            Ui.Image().As(out v.achievementPicture).Size(150, 150),
            Ui.Column(
                Ui.Text("PRACTICE", Look.Cap.On(Palette.Mint)),
                Ui.Text("", Look.Title.On(Palette.Paper)).As(out v.achievementTitle)
            ).Gap(6).Flex()
        ).AlignTo(Align.Left).Gap(18).Padding(18, 12).Back(Look.DarkCard).Inactive();
        v.achievement = card.Object;
        return card;
    }

    private static Element NoRewards(RunSummaryPV v)
    {
        var card = Ui.Column(
            Ui.Text("", Look.Body).As(out v.noRewardsReason),
            Ui.Row(Prize("coin", "Coins"), Prize("xp", "Experience"), Prize("spark", "Sparks"))
        ).Gap(16).Padding(20, 20).Back(Look.Card).Size(500, 0).Place(Align.Top).Inactive();
        // The whole card is stored, not just its text, so toggling noRewardsText also shows or
        // hides the row of prizes.
        v.noRewardsText = card.Object;
        return card;

        static Element Prize(string token, string name) =>
            Ui.Column(Ui.Image("art/tokens/" + token).Size(56, 56), Ui.Text(name, Look.Small)).AlignTo(Align.Center).Gap(4).Size(150, 0);
    }

    /// <summary>
    /// Runs for online runs too, because the reason text has a version for them. It reads
    /// locallySimulated, which must be set beforehand.
    /// </summary>
    private void ShowAchievement(int raidersBeaten)
    {
        achievement.SetActive(locallySimulated);
        achievementPicture.Sprite = Assets.Get<Sprite>(raidersBeaten > 0 ? "art/enemies/rustmoth-beaten" : "art/runners/wren");
        // Zero gets a message about the run itself and one gets the singular. Other counts use the
        // plural, so 3 gives "You beat 3 Raiders".
        achievementTitle.Text = raidersBeaten switch
        {
            0 => "You kept the valley moving",
            1 => "You beat a Raider",
            _ => $"You beat {raidersBeaten} Raiders",
        };
        noRewardsReason.Text = locallySimulated
            ? "Practice never pays. Next, choose a mission under Find run: there every Raider you beat brings these."
            : "No Raider was beaten this time. Each one you beat on a mission brings these.";
    }
}

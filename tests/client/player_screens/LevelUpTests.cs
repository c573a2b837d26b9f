/*
 * Checks how RewardsController celebrates a level, claims it from the backend and copes with
 * refusal, removal and sharing. The constructor puts the player at level 1 with enough experience
 * and scripts the claim, so that the fake server changes the same profile the client later reads.
 * DisplayLevelUpPanel returns a task that is left running while the test steps frames and clicks;
 * running that task to its end afterwards shows that the flow has finished.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class LevelUpTests : IDisposable
{
    private readonly WorldStage stage = new();

    public LevelUpTests()
    {
        (stage.Profile.PlayerLevel, stage.Profile.PlayerExp) = (1, 360); // this level needs 300 experience, the next 400
        // Changing the profile alters only the server's side, so the controller must reload before
        // it can see that a level is due.
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerLevelAndExp());
        // Runs when the claim arrives, not now. It takes the cost of 300 off the 360 experience,
        // which leaves 60, and pays 100 coins.
        stage.Backend.Answer<BaseJsonObject>("UpgradePlayerLevel", _ =>
        {
            (stage.Profile.PlayerLevel, stage.Profile.PlayerExp) = (2, 60);
            stage.Profile.Assets!.Wallet!.Add(new() { CurrencyId = Assets.Get<VirtualCurrency>("currencies/Coins").Id, Quantity = 100 });
            return new PlayerLevelUpResponse { NewPlayerLevel = 2, NewPlayerExp = 60 };
        });
    }

    private int Claims => stage.Backend.CountOf("UpgradePlayerLevel");

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_level_is_celebrated_and_claimed_once()
    {
        var display = RewardsController.Instance.DisplayLevelUpPanel();
        // After 0.4 seconds the celebration is still playing, so there must be no Next to click
        // yet. The 120 steps that follow add six seconds.
        stage.Host.Step(0.05f, 8);
        Assert.DoesNotContain("Next", stage.Host.Texts());
        stage.Host.Step(0.05f, 120);
        Assert.Contains("LEVEL\n2", stage.Host.Texts());
        Assert.Contains("+100", stage.Host.Texts());
        Assert.Contains("UNLOCKED!", stage.Host.Texts());
        stage.Host.ExpectPicture("screens/level-up");

        stage.Host.Click("Next");
        // The task can be run to its end only after the click, as the panel waits for Next.
        stage.Host.Run(display);
        var player = PlayerController.Instance;
        Assert.Equal(
            (2, 60, 100, 1),
            (player.LocalPlayerLevel, player.LocalPlayerExp, player.GetCurrencyAmount(Assets.Get<VirtualCurrency>("currencies/Coins")), Claims));
        Assert.Equal("", stage.Sight());
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void Much_experience_brings_several_levels_each_with_its_own_celebration()
    {
        // 750 covers two levels: 300 leaves 450, and 400 leaves 50, which is not enough for a
        // third.
        stage.Profile.PlayerExp = 750;
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerLevelAndExp());
        stage.Backend.Answer<BaseJsonObject>("UpgradePlayerLevel", _ =>
        {
            // The cost is looked up for the old level, and the increment takes effect right after.
            // The first claim thus costs 300 and gives level 2, the second costs 400 and gives
            // level 3.
            var cost = PlayerController.Instance.GetExperienceToNextLevel(stage.Profile.PlayerLevel++);
            stage.Profile.PlayerExp -= cost;
            return new PlayerLevelUpResponse
            {
                NewPlayerLevel = stage.Profile.PlayerLevel,
                NewPlayerExp = stage.Profile.PlayerExp,
                PlayerExpRewards = [new() { Quantity = -cost, PlayerExp = stage.Profile.PlayerExp }],
            };
        });
        var display = RewardsController.Instance.DisplayLevelUpPanel();
        foreach (var level in (int[])[2, 3])
        {
            // Each level needs its own four seconds and its own click, because the next
            // celebration starts only after the previous one is closed.
            stage.Host.Step(0.05f, 80);
            Assert.StartsWith($"LEVEL\n{level}\n", stage.Host.Texts());
            stage.Host.Click("Next");
        }

        stage.Host.Run(display);
        Assert.Equal((3, 50, 2), (PlayerController.Instance.LocalPlayerLevel, PlayerController.Instance.LocalPlayerExp, Claims));
        Assert.Equal("", stage.Sight());
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_refused_claim_leaves_no_screen_behind()
    {
        // Replaces the constructor's answer, so the profile is not changed and the player must
        // still be at level 1 at the end.
        stage.Backend.Refuse("UpgradePlayerLevel", PlayFabErrorCode.EntityProfileVersionMismatch);
        var display = RewardsController.Instance.DisplayLevelUpPanel();
        stage.Host.Step(0.05f, 40);
        stage.Host.Click("Next");
        stage.Host.Run(display);
        Assert.Equal("", stage.Sight());
        Assert.Equal(1, PlayerController.Instance.LocalPlayerLevel);
    }

    [Fact]
    public void A_screen_that_is_taken_away_claims_nothing()
    {
        var display = RewardsController.Instance.DisplayLevelUpPanel();
        stage.Host.Step(0.05f, 40);
        // Removes the panel without a click on Next. The display task must still end, or the next
        // line would never return, and it must not claim.
        stage.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        stage.Host.Run(display);
        Assert.Equal(0, Claims);
    }

    [Fact]
    public void The_news_is_shared_with_the_new_level()
    {
        var share = new FakeShare();
        Device.Share = share;
        // Nobody waits for this task, since the test ends with the panel still open.
        RewardsController.Instance.DisplayLevelUpPanel().Forget();
        stage.Host.Step(0.05f, 40);
        stage.Host.Click("Share");
        // Sharing takes a number of frames that the test does not know, so it steps until the fake
        // has received something.
        stage.Host.StepUntil(() => share.Shared.Count > 0);
        Assert.StartsWith("I'm now Level 2 in Trailvex! #", Assert.Single(share.Shared).Text);
    }
}

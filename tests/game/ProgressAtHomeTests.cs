/*
 * Levels up, upgrades, crafts, signs up and lets days pass at home, and checks that quests and
 * daily tasks follow without a run. Progress is made through the screens, through client
 * controllers, or on the service's account by way of Served and Give. The tests then open the
 * quest or daily task screens, or read the current events, to see that the client has caught up.
 * LevelUp and Task are the shared helpers, and the clock is moved only by the skip methods and by
 * play.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;

namespace Trailvex.Game.Tests;

/// <summary>What the player does between runs counts for quests and daily tasks at once, and opens quest lines, without a run or a restart.</summary>
public sealed class ProgressAtHomeTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_level_opens_a_line_and_counts_for_its_tasks_and_for_the_day()
    {
        game.DealDailyTask("events/tasks/GetBetter");
        game.CompleteFirstLine();
        LevelUp(); // the second level
        LevelUp(); // the third, whose flask opens the line
        game.Press("QuestsTab", until: "Lamps for the Pass (1/3)");
        // Both levels count for the day, as the daily task was dealt before them.
        Assert.Equal(2, Task("Level up, or upgrade gear").Points);
        game.Press("Lamps for the Pass (1/3)", until: "Reach a new level");
        // The quest line was opened by the third level itself, so its task must not count the
        // levels gained before. Only the level gained below completes it.
        Assert.False(game.Sees("Claim"));
        game.Press("Back", until: "Today");
        game.Press("Back", until: "Find run");

        LevelUp();
        Assert.Equal("!", PlayedGame.BadgeOf("QuestsTab"));
        game.Press("QuestsTab", until: "Lamps for the Pass (1/3)");
        game.Press("Lamps for the Pass (1/3)", until: "Reach a new level");
        Assert.True(game.Sees("Claim"));
    }

    [Fact]
    public void An_upgrade_counts_for_the_day()
    {
        game.DealDailyTask("events/tasks/GetBetter");
        game.Give("items/GaleSpark", 9);
        // The upgrade goes straight through the controller, so the daily task must notice it
        // without any help from the kit screen.
        game.Host.Run(PlayerController.Instance.UpgradeGear(PlayerController.Instance.GetGearInstance(PlayerController.Instance.EquippedGear)));
        game.Press("DailyTasksButton", until: "New tasks in");
        Assert.Equal(1, Task("Level up, or upgrade gear").Points);
    }

    [Fact]
    public void A_sign_up_and_the_last_piece_of_gear_each_open_a_line()
    {
        var session = AuthenticationManagementController.Instance;
        session.PlayerHasSeenEmailVerificationPrompt();
        game.Host.Run(session.LinkEmailAddressAndPasswordToAccount("ada@example.org", "keep the valley moving", null));
        game.Press("QuestsTab", until: "Letters Downriver (1/2)");
        game.Press("Back", until: "Find run");

        // These six are given outright, which leaves the Lark Kite as the missing piece. Crafting
        // it below completes the set and must open the line.
        foreach (var gear in (string[])["Emberdial", "CairnShell", "HushShell", "FernFlask", "Sunlamp", "TideBell"])
            game.Give($"gear/{gear}", 1);
        game.Give("items/LarkKiteFragment", 10);
        game.Give("currencies/Coins", 300);
        game.Press("Kit", until: "Items");
        game.Choose("Lark Kite").OnShowCraftingDetailsPanel();
        game.WaitFor("Craft Gear");
        game.Press("Craft Gear", until: "Tap to continue");
        game.Press("Tap to continue", until: "Items");
        game.Press("Quests", until: "Every Hook Full (1/1)");
    }

    [Fact]
    public void A_day_counts_also_when_the_game_stays_open_overnight()
    {
        game.OpenQuest("quests/TheFarSide");
        game.Press("QuestsTab", until: "The Salt Road (2/2)");
        game.Press("Back", until: "Find run");

        // The skip takes the game into the next day without a restart. The three seconds after it
        // give the open game time to notice.
        game.SkipTo(game.Host.UtcNow.AddHours(16));
        game.Play(3);
        game.Press("QuestsTab", until: "The Salt Road (2/2)");
        game.Press("The Salt Road (2/2)", until: "Come by on 3 days");
        var days = SceneObject.FindAll<TaskListItem>().Single(row => row.Description.Text == "Come by on 3 days");
        // The line has just been opened, so only the day that began during the skip counts: 1 of
        // 3.
        Assert.Equal("1", days.ProgressAmount.Text);
        game.Press("Back", until: "Today");
        game.Press("Back", until: "Find run");
        Assert.Equal("2", PlayedGame.BadgeOf("DailyRewardButton"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_donation_that_is_planted_overnight_leaves_the_kit(bool whileTheGameStarts)
    {
        // Starts at 20:00 UTC, so the skip of 5 hours further down ends at 01:00 on the following
        // day.
        game.SkipDaysTo(new(2026, 6, 3, 20, 0, 0, TimeSpan.Zero));
        game.Give("items/HedgerowPlant", 1);
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        Assert.Equal(1, Plants());

        if (whileTheGameStarts)
        {
            // Holds back one named request, so the start stays unfinished while the inventory can
            // already load. Waiting for the plant to appear makes sure that the old kit is in
            // place before midnight passes.
            game.Line.Hold("GetGameEvents");
            game.Restart();
            game.PlayUntil(() => Plants() == 1, 20);
        }
        game.SkipTo(game.Host.UtcNow.AddHours(5));
        if (whileTheGameStarts)
            game.Line.Release();
        // The plant must leave the client's inventory by itself, as nothing here asks for a
        // refresh.
        game.PlayUntil(() => Plants() == 0, 20);

        static int Plants() => PlayerController.Instance.GetItemQuantityInInventory(Assets.Get<Item>("items/HedgerowPlant"));
    }

    /// <summary>
    /// Single throws when no task or more than one carries the name, so a test cannot read the
    /// wrong task. The events must have been loaded before.
    /// </summary>
    private static GameEventTaskDetail Task(string name) =>
        EventsController.Instance.CurrentEvents!.SelectMany(detail => detail.Tasks).Single(task => task.Name == name);

    /// <summary>Earns the experience for a level, and claims the level at home.</summary>
    private void LevelUp()
    {
        var player = PlayerController.Instance;
        var level = player.LocalPlayerLevel;
        // The experience is added on the service, exactly as much as the present level still
        // needs. The client learns of it on the way to Friends and back, where the level is
        // offered for claiming.
        game.Served.ChangePlayer(account => account.RewardPlayerExp(player.GetExperienceToNextLevel(level), ""));
        game.Press("Friends");
        game.Press("Run", until: "Level up!");
        game.ClaimPages();
        game.WaitFor("Find run");
        Assert.Equal(level + 1, player.LocalPlayerLevel);
    }
}

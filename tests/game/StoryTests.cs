using Trailvex.Client;
using Trailvex.Server.Tests;

namespace Trailvex.Game.Tests;

/// <summary>One player's way through the whole game, button by button.</summary>
public sealed class StoryTests : IDisposable
{
    private const string Address = "ada@example.org";
    private const string Password = "Keep moving 1";

    private readonly ServiceClock clock = new();
    private readonly ServedGame game;

    public StoryTests()
    {
        game = new(setUp: false, clock);
        game.Host.UtcNow = clock.GetUtcNow();
    }

    private static PlayerController Player => PlayerController.Instance;

    public void Dispose()
    {
        AuthenticationManagementController.Login = null;
        game.Dispose();
    }

    [Fact]
    public void The_first_quarter_of_an_hour_is_kept()
    {
        game.Enter();
        WaitFor("Go on");
        clock.MoveTo(game.Host.UtcNow);
        game.Host.Phone.Speed = 10;
        for (var page = 0; page < 3; page++)
            Press("Go on");
        Press("Let's run");
        Press("Set pace", until: "Follow my run");
        Press("Follow my run", until: "I'm ready");
        Press("I'm ready", until: "Tap to go on");
        TapThrough();
        Run();
        TapThrough();
        Assert.Equal((0, 200), (Player.LocalPlayerExp, Player.Coins)); // a lesson earns nothing

        // Who has run once may want to keep it.
        Press("Next", until: "Before you sign up");
        foreach (var statement in new[] { "I accept the terms of service", "I have read the privacy policy", "I am 16 or older" })
            Press(statement);
        Press("Agree", until: "Secure it now");
        Register();
        Press("Not now", until: "Find run"); // the word about another game

        // Two more runs make a new level, and a shield comes with it.
        RunMission();
        Press("Next", until: "Find run");
        RunMission();
        Press("Next", until: "UNLOCKED!");
        SceneObject.FindAny<ClaimLevelRewardsPV>()!.OnClaimRewards();
        WaitFor("Just Right");
        Press("Just Right", until: "Find run");
        Assert.Equal(2, Player.LocalPlayerLevel);

        // The shield is put on, the shoes get better, and fragments become a kite.
        Give("items/LarkKiteFragment", 11);
        Press("Kit", until: "Details");
        Choose("Cairn Shell");
        Press("Equip", until: "EQUIPPED");
        Choose("Gale Cleats");
        Press("Details", until: "Upgrade");
        Press("Upgrade", until: "Done");
        Press("Done", until: "Lv.2");
        Play(1);
        Press("Back", until: "Items");
        Choose("Lark Kite").OnShowCraftingDetailsPanel();
        WaitFor("Craft Gear");
        Press("Craft Gear", until: "Tap to continue");
        Press("Tap to continue", until: "Items");
        var kit = Kit();
        Assert.Contains("Ada, level 2", kit);
        Assert.Contains("wears Cairn Shell", kit);
        Assert.Contains("Gale Cleats 2", kit);
        Assert.Contains("Lark Kite 1", kit);

        // The address brings all of it back.
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: false).Forget();
        WaitFor("I have an account");
        Press("I have an account", until: "Welcome back");
        game.Host.Type("you@example.com", Address);
        game.Host.Type("Your password", Password);
        Press("Log in", until: "Find run");
        Assert.Equal(kit, Kit());
    }

    /// <summary>All that the player has.</summary>
    private static string Kit()
    {
        var items = Player.InventoryItemInstances!.Select(item => $"{item.Item!.DisplayName} {item.GetGearLevelOrOne()} × {item.Quantity ?? 1}").Order();
        return $"""
            {Player.CurrentDisplayName}, level {Player.LocalPlayerLevel} and {Player.LocalPlayerExp}, {Player.Coins} coins, wears {Player.EquippedGear!.DisplayName}
            {string.Join('\n', items)}
            """;
    }

    /// <summary>As many more runs would.</summary>
    private void Give(string item, int quantity)
    {
        var world = game.Service.World;
        var content = world.Content.Get<Item>(Assets.Get<Item>(item).Id)!;
        game.Host.Run(world.Players.Use(Player.Id!, call => call.Player.RewardItem(content, quantity, "")).AsFrameTask());
        game.Host.Run(Player.RefreshLocalPlayerInventory());
    }

    private InventoryListItem Choose(string item)
    {
        var card = SceneObject.FindAll<InventoryListItem>().Single(card => card.Item!.DisplayName == item);
        card.OnSelected();
        Play(1);
        return card;
    }

    private void RunMission()
    {
        Press("Find run", until: "START");
        Press("START");
        Run();
        Play(6); // the day's tasks tell how they have moved
    }

    private void Register()
    {
        var form = SceneObject.FindAny<UserRegistrationPV>()!;
        form.InputDisplayName.SetText("Ada");
        form.InputEmail.SetText(Address);
        form.InputEmailAgain.SetText(Address);
        form.InputPassword.SetText(Password);
        Press("Secure it now", until: "Look into your mail");
        Press("Got it", until: "Not now");
    }

    /// <summary>From the lobby to the summary.</summary>
    private void Run()
    {
        PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        WaitFor("You did it", 400);
        Press("Continue", until: "Next");
    }

    private void TapThrough()
    {
        WaitFor("Tap to go on");
        while (Sees("Tap to go on"))
            Press("Tap to go on");
    }

    private void Press(string what, string? until = null)
    {
        game.Host.Click(what);
        Play(1);
        if (until != null)
            WaitFor(until);
    }

    private bool Sees(string text) => game.Host.Texts().Split('\n').Contains(text);

    private void WaitFor(string text, int limitSeconds = 60)
    {
        PlayUntil(() => Sees(text), limitSeconds);
        Play(1); // until it can be touched
    }

    private void Play(int seconds)
    {
        for (var second = 0; second < seconds; second++)
            PlayUntil(() => true, 60);
    }

    /// <summary>Phone and service live through the same seconds.</summary>
    private void PlayUntil(Func<bool> test, float limitSeconds) => game.Host.StepUntil(() =>
    {
        game.Host.Step(frames: 3);
        clock.Advance(TimeSpan.FromSeconds(1));
        return test();
    }, limitSeconds);
}

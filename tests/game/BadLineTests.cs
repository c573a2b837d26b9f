/*
 * Sends the game's traffic through a BadLine, which Strike loads with troubles, and checks that
 * crafts, requests, match connections and restarts still end properly. Service calls take this way
 * once PlayFabSettings.Transport is overLine; the match connection does when its port is replaced
 * by the line's. Strike without arguments clears the line. The troubles come from seeded random
 * numbers, so each case repeats the same draw.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using static Trailvex.Game.Tests.BadLine;

namespace Trailvex.Game.Tests;

/// <summary>The game over a connection that delays, drops and corrupts data.</summary>
public sealed class BadLineTests : IDisposable
{
    private static readonly Trouble[] troubles = Enum.GetValues<Trouble>();

    private readonly ServedGame game = new(setUp: false);
    private readonly BadLine line;
    private readonly HttpBackendTransport overLine;
    private readonly EngineLogTail log;

    public BadLineTests()
    {
        line = new(game.Service.Address);
        overLine = new(() => Task.FromResult(line.Address), TimeSpan.FromSeconds(0.5));
        log = new();
        // The game enters over its ordinary transport; the tests switch to the bad line
        // afterwards.
        game.Enter();
    }

    private static DownstreamController Channel => DownstreamController.Instance;

    public void Dispose()
    {
        log.Dispose();
        game.Dispose();
        // The transport and the game go before the line that carries their connections.
        overLine.Dispose();
        line.Dispose();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_craft_happens_once_whatever_becomes_of_the_call_and_its_answer(int seed)
    {
        const int Crafts = 5;
        // Enough for exactly five crafts: 50 fragments and 1500 coins.
        game.Give("items/LarkKiteFragment", 10 * Crafts);
        game.Give("currencies/Coins", 300 * Crafts);
        var (player, recipe) = (PlayerController.Instance, Assets.Get<CraftingRecipe>("recipes/LarkKite"));
        var coins = player.Coins;
        PlayFabSettings.Transport = overLine;
        var random = new Random(seed);
        for (var craft = 0; craft < Crafts; craft++)
        {
            // Draws four troubles, repeats allowed. That is fewer than the seven tries a call
            // gets, so a craft can still get through.
            line.Strike(random.GetItems(troubles, 4));
            Assert.Single(game.Host.Run(CraftingController.Instance.CraftItemAsync(recipe, null, serverAutoselectInputItems: true)));
        }

        // Clears what is left of the troubles, so the count below reads the service's real state.
        line.Strike();
        game.Host.Run(player.RefreshLocalPlayerInventory());
        Assert.Equal(coins - 300 * Crafts, player.Coins);
        Assert.Equal(Crafts, player.InventoryItemInstances!.Count(owned => owned.Item!.Name == "LarkKite"));
    }

    [Fact]
    public void A_call_that_never_gets_through_is_given_up_after_seven_tries()
    {
        PlayFabSettings.Transport = overLine;
        // Far more cuts than tries, so no try can succeed.
        line.Strike([.. Enumerable.Repeat(Trouble.Cut, 100)]);

        var answer = game.Host.Run(KelvadiPlayFabAPI.GetUserDataAsync(new()));

        Assert.Equal(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError, answer.Error?.Error);
        // Seven tries leave six such lines: the last failure comes back as the answer's error
        // instead.
        Assert.Equal(6, log.Texts.Count(text => text.StartsWith("<b>GetUserData</b> failed")));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_match_is_found_again_or_given_up_and_no_command_waits_for_ever(int seed)
    {
        var match = game.JoinMatch();
        // Sends the match connection through the line, which forwards to the service's address.
        match.MultiplayerServer!.Ports[0].Number = line.Address.Port;
        var seen = new HashSet<ServerConnectionHealth>();
        Channel.ConnectionHealthChanged += (_, health) => seen.Add(health);
        var random = new Random(seed);
        for (var round = 0; round < 7; round++)
        {
            // The channel may have given up in the round before. It then connects again over a
            // cleared line, so that each round starts with a connection.
            if (!Channel.IsConnectionMaintenanceActive)
            {
                line.Strike();
                game.Host.Run(Channel.ConnectToMatch(match.MultiplayerServer, match.MatchId!, default));
            }

            // The upper bound is exclusive, so one to three troubles strike.
            line.Strike(random.GetItems(troubles, random.Next(1, 4)));
            // The check may succeed or fail, but it must end within the limit.
            game.Host.Run(TestLine.CheckConnection(), limitSeconds: 75);
            // Maintenance and health must agree: active while healthy or unhealthy, inactive in
            // the other states.
            Assert.Equal(Channel.IsConnectionMaintenanceActive, Channel.Health is ServerConnectionHealth.Healthy or ServerConnectionHealth.Unhealthy);
        }

        line.Strike();
        // On a clear line the channel has to settle; staying unhealthy runs into the limit.
        game.Host.StepUntil(() => Channel.Health is ServerConnectionHealth.Healthy or ServerConnectionHealth.Failed, limitSeconds: 65);
        // Proves that the troubles really reached the channel.
        Assert.Contains(ServerConnectionHealth.Unhealthy, seen);
    }

    [Fact]
    public void A_lost_session_that_three_places_notice_starts_the_game_again_once()
    {
        game.Host.Run(ActiveRunController.Instance.CreateMatchedRun(game.JoinMatch()));
        PlayFabSettings.Transport = overLine;
        line.Strike([.. Enumerable.Repeat(Trouble.Cut, 100)]);
        // Logging this fatal error is what brings up the page with the "Start again" button.
        log4net.LogManager.GetLogger(nameof(BadLineTests)).Fatal("The game can't go on.", new UnhandledGameStateException());
        game.Host.StepUntil(() => game.Host.Texts().Contains("Start again"));
        game.Host.Step(frames: 8);
        // From here on the line works, so the login elsewhere and the restart can get through.
        line.Strike();

        // Three restart triggers at once: the match server reports a login elsewhere, the next request is rejected, and the player presses "Start again".
        var elsewhere = new LoginWithAndroidDeviceIDRequest { AndroidDeviceId = Device.Phone.Id };
        var login = overLine.SendAsync<LoginResult>(new("client/LoginWithAndroidDeviceID", elsewhere, null));
        // The match server reports the login, then closes the connection. This steps no frame, or the logout might remove the button.
        Assert.True(SpinWait.SpinUntil(() => login.IsCompleted && !DownstreamService.Instance.IsConnected, TimeSpan.FromSeconds(30)));
        // Not awaited: the rejection has to arrive while the other two triggers are at work.
        PlayerController.Instance.GetEquippedGear().Forget();
        SceneObject.FindAll<Label>().Single(label => label.Text == "Start again").SceneObject.GetComponentInParent<Button>()!.OnSubmit();
        game.Host.StepUntil(() => game.Host.Texts().Contains("New User"));
        // Gives a second restart time to show up before the lines are counted.
        game.Host.Step(frames: 40);

        Assert.Equal(1, log.Texts.Count(text => text == "Restarting..."));
        game.Host.Click("New User");
        game.Host.StepUntil(() => ServedGame.IsInWorld);
    }
}

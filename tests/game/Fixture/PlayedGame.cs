using Trailvex.Client;
using Trailvex.Server.Tests;

namespace Trailvex.Game.Tests;

/// <summary>The whole game in the hands of one player. Phone and service live through the same seconds.</summary>
public sealed class PlayedGame : IDisposable
{
    private readonly ServiceClock clock = new();

    public PlayedGame()
    {
        Served = new(setUp: false, clock);
        Host.UtcNow = clock.GetUtcNow();
    }

    public ServedGame Served { get; }
    public TestLine Line => Served.Line;
    public TestHost Host => Served.Host;

    private static PlayerController Player => PlayerController.Instance;

    /// <summary>A new player, up to the first thing that the home screen shows.</summary>
    public void Enter()
    {
        Served.Enter();
        clock.MoveTo(Host.UtcNow);
    }

    /// <summary>From the first greeting on: a player who has been here before, to whom home explains nothing more.</summary>
    public void SkipFirstRun()
    {
        WaitFor("Go on");
        Served.MarkFirstRunDone();
        Restart();
        WaitFor("Not now");
        Press("Not now", until: "Find run"); // the word about another game
    }

    /// <summary>Up to the boot screen.</summary>
    public void Restart()
    {
        BootstrapperController.Instance.Restart();
        Host.StepUntil(() => !ServedGame.IsInWorld);
        clock.MoveTo(Host.UtcNow);
    }

    public bool Sees(string text) => Host.Texts().Split('\n').Contains(text);

    public void Press(string what, string? until = null)
    {
        Host.Click(what);
        Play(1);
        if (until != null)
            WaitFor(until);
    }

    /// <summary>From the summary of a run through the pages with its rewards.</summary>
    public void LeaveSummary(string until)
    {
        Press("Next");
        TurnPages(until);
    }

    public void TurnPages(string until)
    {
        for (var page = 0; page < 30 && !Sees(until); page++)
        {
            Host.Key(KeyCode.Escape);
            Play(2);
        }
        WaitFor(until);
    }

    /// <summary>Until the text is there, and can be touched.</summary>
    public void WaitFor(string text, int limitSeconds = 60)
    {
        PlayUntil(() => Sees(text), limitSeconds);
        Play(1);
    }

    public void Play(int seconds)
    {
        for (var second = 0; second < seconds; second++)
            PlayUntil(() => true, 60);
    }

    public void PlayUntil(Func<bool> test, float limitSeconds)
    {
        for (var second = 0; second < limitSeconds; second++)
        {
            Host.Step(frames: 4);
            clock.Advance(TimeSpan.FromSeconds(1));
            Line.HearTheService(Host, Time.Now);
            if (test())
                return;
        }
        Host.StepUntil(test, limitSeconds: 1); // says what there is to see instead
    }

    /// <summary>Touches a card in the kit.</summary>
    public InventoryListItem Choose(string item)
    {
        var card = SceneObject.FindAll<InventoryListItem>().Single(card => card.Item!.DisplayName == item);
        card.OnSelected();
        Play(1);
        return card;
    }

    /// <summary>All that the player has.</summary>
    public static string Kit()
    {
        var items = Player.InventoryItemInstances!.Select(item => $"{item.Item!.DisplayName} {item.GetGearLevelOrOne()} × {item.Quantity ?? 1}").Order();
        return $"""
            {Player.CurrentDisplayName}, level {Player.LocalPlayerLevel} and {Player.LocalPlayerExp}, {Player.Coins} coins, wears {Player.EquippedGear!.DisplayName}
            {string.Join('\n', items)}
            """;
    }

    /// <inheritdoc cref="ServedGame.Give"/>
    public void Give(string asset, int quantity) => Served.Give(asset, quantity);

    /// <summary>Gives experience, as many runs would.</summary>
    public void Learn(int experience)
    {
        Host.Run(Served.Service.World.Players.Use(Player.Id!, call => call.Player.RewardPlayerExp(experience, "")).AsFrameTask());
        Host.Run(Player.RefreshLocalPlayerLevelAndExp());
    }

    public void Dispose() => Served.Dispose();
}

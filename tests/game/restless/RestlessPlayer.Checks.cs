using System.Globalization;
using Trailvex.Client.Map;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using Trailvex.Server;

namespace Trailvex.Game.Tests;

// The invariants after any play: home can be reached, input is not locked, and the client shows what the service has stored.
internal sealed partial class RestlessPlayer
{
    private const int MaxStepsHome = 300;
    private const int MaxSecondsLocked = 90;
    private const int SecondsAtRest = 3;
    private const int SecondsToRenew = 60;

    /// <summary>False when the game is stuck.</summary>
    private bool ReturnHome()
    {
        (line.MaxLatency, line.LossRate) = (TimeSpan.Zero, 0);
        var tries = new Dictionary<string, int>();
        for (int step = 0, atHome = 0, locked = 0; step < MaxStepsHome; step++)
        {
            if (IsDisturbed)
                Calm();
            game.PlayFrames(FramesPerSecond);
            var targets = Host.Targets();
            var catchesUp = FrontPanel == "WaitForReconnect"; // until the match begins something new, which the player's steps bring nearer
            Host.Phone.Speed = catchesUp ? 10 : 0;
            atHome = FrontPanel == "Home" && targets.Exists(target => target.Text == "Find run") ? atHome + 1 : 0;
            locked = targets.Count == 0 && !catchesUp ? locked + 1 : 0;
            if (atHome > SecondsAtRest)
                return true;
            if (locked > MaxSecondsLocked)
                return Stuck($"Input stays locked at {FrontPanel}.");
            if (atHome == 0 && locked == 0)
                TryWayOut(targets, tries);
        }
        return Stuck($"Home can't be reached from {FrontPanel}.");
    }

    /// <summary>Takes the way that was tried least often on this panel: the back key first, then each control, tapped and later held.</summary>
    private void TryWayOut(List<TouchTarget> targets, Dictionary<string, int> tries)
    {
        var panel = FrontPanel;
        string Key(TouchTarget? target) => $"{panel} {target?.Control.Path}";
        TouchTarget?[] ways = [null, .. targets.Where(target => !target.CanBeDragged).OrderBy(_ => random.Next())];
        var way = ways.MinBy(target => tries.GetValueOrDefault(Key(target)) / (target == null ? 2 : 1));
        var count = tries[Key(way)] = tries.GetValueOrDefault(Key(way)) + 1;
        if (way == null)
            Back();
        else if (count % 2 == 0 || way.Control.GetComponent<ClickAndHoldButton>() != null)
            Hold(way);
        else
            Tap(way);
    }

    private bool Stuck(string problem)
    {
        journal.Report(problem, $"The main stack: {string.Join(", ", PlayedGame.MainStack)}\nThe screen: {Host.Texts().Replace('\n', '|')}");
        return false;
    }

    /// <summary>After a bad line, the game may take a while to renew what it shows.</summary>
    private void CheckFigures()
    {
        if (PlayerCustomDataController.Instance.LastMatchID != "")
        {
            // A match that the player can still rejoin keeps granting rewards without notifying the client, so skip the comparison.
            Host.Run(Player.RefreshLocalPlayerInventory());
            return;
        }

        journal.Comparisons++;
        for (var patience = hadBadLine ? SecondsToRenew : 0; patience > 0 && FindWrongFigure() != null; patience--)
        {
            game.PlayFrames(FramesPerSecond);
            if (FrontPanel != "Home" && !ReturnHome()) // the pages of a late reward
                return;
        }
        if (FindWrongFigure() is var (problem, details))
            journal.Report(problem, details);
        hadBadLine = false;
    }

    private (string Problem, string Details)? FindWrongFigure()
    {
        var (wallet, items, level, map, distance) = Stored(stored => (
            stored.Inventory.GetAllCurrencies().Select(money => (money.Key.AssetId, Amount: money.Value)).ToList(),
            stored.Inventory.All.Select(Describe).ToList(),
            stored.PlayerLevel,
            stored.Map.Detail?.InstanceId,
            stored.Map.Detail?.Player?.TotalDistance));

        List<string> onService = [.. items, .. wallet.Select(money => $"{money.Amount} {money.AssetId}")];
        List<string> onPhone =
        [
            .. Player.InventoryItemInstances!.Select(Describe),
            .. wallet.Select(money => $"{Player.GetCurrencyAmount(Assets.Get<VirtualCurrency>(money.AssetId))} {money.AssetId}"),
        ];
        if (!onService.Order().SequenceEqual(onPhone.Order()))
        {
            return ("Wallet or inventory differ from the service's.",
                $"Only on the phone: {string.Join(", ", onPhone.Except(onService))}\nOnly on the service: {string.Join(", ", onService.Except(onPhone))}");
        }
        if (PathroverMapController.Instance.CachedMapDetail is { Player.TotalDistance: var shown } known && known.InstanceId == map && shown != distance)
            return ("The map shows an old place.", $"It shows {shown}; the service has {distance}.");
        return FindWrongFigureAtHome(level, wallet.Find(money => money.AssetId == "currencies/Coins").Amount);
    }

    private static (string, string)? FindWrongFigureAtHome(int level, int coins)
    {
        var home = SceneObject.FindAny<FindRunScreenPV>()!;
        var (shown, stored) = ((home.playerLevelLabel.Text, home.CoinsMeter.countLabel.Text), ($"{level}", coins.TryFormatAsVeryLargeNumber()));
        return shown == stored ? null : ("Home shows a wrong level or wrong coins.", $"It shows {shown}; the service has {stored}.");
    }

    /// <summary>Compares a coin page's total with the service's, once the page has counted up to it.</summary>
    private void CheckRewardPage()
    {
        game.PlayFrames(2 * FramesPerSecond);
        if (IsDisturbed || FrontPanel != "CurrencyReward" || SceneObject.FindAny<CurrencyRewardPV>() is not { } page
            || !page.TotalCurrency.SceneObject.ActiveInHierarchy) // until the service has told it
            return;
        var (shown, currency) = (page.TotalCurrency.Text, SceneObject.FindAny<CurrencyRewardPVC>()!.Currency.AssetId);
        var stored = Stored(player => player.Inventory.GetAllCurrencies().Single(money => money.Key.AssetId == currency).Value);
        // Less is right while later rewards wait for their own pages: the calendar claims day after day.
        if (int.Parse(shown, CultureInfo.InvariantCulture) > stored)
            journal.Report("A reward page shows a wrong total.", $"It says 'You have {shown}' of {currency}; the service has {stored}.");
    }

    private T Stored<T>(Func<ServerPlayer, T> read)
    {
        var id = Player.Id!;
        return Task.Run(() => game.Served.Service.World.Players.Read(id, read)).GetAwaiter().GetResult();
    }

    private static string Describe(InventoryItemInstance item) => $"{item.Quantity ?? 1} {item.Item!.Name} level {item.GetGearLevelOrOne()} {item.InstanceId}";
}

/*
 * Checks the runner, the view of a player that a match works with, against the stored player that
 * ordinary calls see. Changes made through the runner are held back and applied after five
 * seconds, on SaveLoadedState, or when the player's next call comes in. Until then Known shows the
 * old state, and the task that a change returned completes only once the change has been applied.
 */
namespace Trailvex.Server.Tests;

public sealed class RunningPlayerTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    [Fact]
    public async Task What_happens_in_a_match_is_credited_within_five_seconds()
    {
        var ada = await Service.NewPlayer();
        using var runner = await Service.World.Players.Follow(ada.Id);
        var coins = Content<VirtualCurrency>("Coins");
        var match = Guid.NewGuid().ToString();

        // Not awaited here, because the task can't complete before the clock has moved on.
        var reward = runner.RewardCurrency(coins, 10, match);
        runner.AddStatistic(BuiltInStatistic.EnemiesDefeated, 1);
        // A new player has 200 coins, and the 10 are still pending.
        Assert.Equal((false, 200, 1), (reward.IsCompleted, runner.Known.Inventory.GetCurrencyAmount(coins), runner.PlayerLevel));

        Clock.Advance(TimeSpan.FromSeconds(5));
        Assert.Equal(10, (await reward).Quantity);

        Assert.Equal(210, runner.Known.Inventory.GetCurrencyAmount(coins));
        Assert.Equal(1, runner.GetCurrentStatisticValue(BuiltInStatistic.EnemiesDefeated));
        var rewards = await ada.Call<GetRunRewardsResponse>("GetRunRewardsForMatchId", new GetRunRewardsRequest { MatchId = match });
        Assert.Equal(("CN", 10), (Assert.Single(rewards.CurrencyRewards!).CurrencyCode, rewards.CurrencyRewards![0].Quantity));
    }

    [Fact]
    public async Task The_players_next_call_sees_it_at_once_with_the_parameters_of_its_moment()
    {
        var ada = await Service.NewPlayer();
        using var runner = await Service.World.Players.Follow(ada.Id);
        await ada.Live(player => player.OnMissionStarted());

        Strike(runner, 250);
        Strike(runner, 150);
        // Forget, since awaiting it would wait for the changes to be applied, and it is the next
        // call that has to bring that about.
        runner.OnMissionCompleted().Forget();

        var pulses = (await ada.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest())).GameEvents.Find(gameEvent =>
            ((GameData)gameEvent.Content!).Name == "Pulses")!;
        // 250 + 150 = 400, so each strike was counted with its own damage. Had both read the
        // latest value when they were applied, the total would be 300.
        Assert.Equal(400, ((INumericValue)pulses.GetValue(Content<GameEventVariableDefinition>("DamageTotal"))!).AsInt());
        Assert.Equal(2, await ada.Look(player => player.Inventory.GetItemInstances(Content<Item>("Pulse")).GetTotalQuantity()));
        Assert.Null(EventParameters.DamageAmount);

        // Sets the parameter inside an async method of its own. The test finds it null afterwards,
        // so the value stays within the flow that set it.
        static async void Strike(RunningPlayer runner, float damage)
        {
            EventParameters.DamageAmount = new FloatValue(damage);
            await runner.OnSkillDealtDamage();
        }
    }

    [Fact]
    public async Task One_failing_update_does_not_lose_the_others()
    {
        var ada = await Service.NewPlayer();
        using var runner = await Service.World.Players.Follow(ada.Id);
        var coins = Content<VirtualCurrency>("Coins");

        var good = runner.RewardCurrency(coins, 5, "");
        // Takes more than the player owns, so this change has to fail alone, between two good ones
        // that are applied along with it.
        var bad = runner.RewardCurrency(coins, -1000, "");
        var better = runner.RewardCurrency(coins, 7, "");
        await runner.SaveLoadedState();

        await Assert.ThrowsAsync<Refusal>(async () => await bad);
        // 200 + 5 + 7 = 212: the failed change left no trace in the balance.
        Assert.Equal((5, 7, 212), ((await good).Quantity, (await better).Quantity, runner.Known.Inventory.GetCurrencyAmount(coins)));
    }

    [Fact]
    public async Task The_next_match_sees_what_has_changed_since_the_last_one()
    {
        // Follows the player once and lets go, so that a state kept from that time would lack the
        // experience earned next.
        var ada = await Service.NewPlayer();
        (await Service.World.Players.Follow(ada.Id)).Dispose();
        await ada.Live(player => player.RewardPlayerExp(50, ""));

        using var runner = await Service.World.Players.Follow(ada.Id);

        Assert.Equal(50, runner.PlayerExp);
    }
}

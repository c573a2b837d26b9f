/*
 * Checks that a statistic's recent figure falls to zero after a break while its figure of all time
 * remains.
 */
namespace Trailvex.Server.Tests;

public sealed class StatisticTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    /// <summary>
    /// Both get 40 and 60. The first adds them up to 100, while the second shows their average, 50.
    /// </summary>
    [Theory]
    [InlineData("LanternSeeds", 100)]
    [InlineData("FightSeconds", 50)]
    public async Task After_a_break_the_figures_of_all_time_are_still_there(string name, double all)
    {
        var ada = await Service.NewPlayer();
        var statistic = Content<StatisticDefinition>(name);
        await ada.Live(player =>
        {
            player.AddStatistic(statistic, 40);
            player.AddStatistic(statistic, 60);
            return FrameTask.CompletedTask;
        });
        Clock.Advance(TimeSpan.FromDays(10));
        await ada.LogIn();

        var profile = await ada.Call<LookupPlayerProfileResponse>(
            "LookupPlayerProfile", new LookupPlayerProfileRequest { IncludeAdditionalStatistics = [statistic.Id] });

        var shown = profile.AdditionalPlayerStatistics[statistic.Id];
        Assert.Equal((0, all), (shown.Recent, shown.All));
    }
}

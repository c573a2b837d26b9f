using System.Globalization;

namespace Trailvex.Game.Tests;

/// <summary>
/// Random play against the real service. The long run is explicit:
/// <c>RESTLESS_SEEDS=1-50 RESTLESS_STEPS=2000 dotnet run --project tests/game -c Release -- -explicit only -class '*Restless*' -showLiveOutput</c>.
/// <c>RESTLESS_TRACE=FOLDER</c> writes all steps and the whole log of each seed there.
/// </summary>
public sealed class RestlessTests(ITestOutputHelper output)
{
    public static TheoryData<int> LongRunSeeds
    {
        get
        {
            var range = Setting("RESTLESS_SEEDS", "1-50").Split('-').Select(Number).ToList();
            return [.. Enumerable.Range(range[0], range[^1] - range[0] + 1)];
        }
    }

    /// <summary>Stays out of matches and parties, so that it takes the same steps on every machine.</summary>
    [Theory]
    [InlineData(1)] // a new player
    [InlineData(2)]
    [InlineData(3)]
    public void A_short_time_of_random_play_breaks_nothing(int seed) => Play(seed, steps: 400, entersRooms: false);

    [Theory(Explicit = true)]
    [MemberData(nameof(LongRunSeeds))]
    public void A_long_time_of_random_play_breaks_nothing(int seed) =>
        Play(seed, Number(Setting("RESTLESS_STEPS", "2000")), entersRooms: true);

    private static string Setting(string name, string fallback) => Environment.GetEnvironmentVariable(name) ?? fallback;

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private void Play(int seed, int steps, bool entersRooms)
    {
        using var game = new PlayedGame();
        using var journal = new RestlessJournal(seed, new(game.Host.Phone));
        using var player = new RestlessPlayer(game, journal, seed, entersRooms);
        player.Play(steps);

        output.WriteLine(journal.Summary);
        if (Environment.GetEnvironmentVariable("RESTLESS_TRACE") is { } folder)
            journal.Save(folder);
        Problems.AssertNone(journal.Problems);
    }
}

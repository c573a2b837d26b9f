/*
 * Checks how step samples are kept in a binary file per player. The tests write raw bytes, open
 * them as a StepCountSamplesList and compare both the loaded samples and the bytes left behind.
 * The list holds its file open, so it is disposed before the bytes are read back.
 */
using Trailvex.Client.Events;

namespace Trailvex.Client.Tests;

public sealed class StepSampleFileTests : IDisposable
{
    private const string Version = "8A7F6F5E4D3C2B1A";
    /// <summary>
    /// Numbers are stored low byte first: a length of 12, then a 4-byte count and an 8-byte second,
    /// so a record takes 16 bytes.
    /// </summary>
    private const string Record = "0C000000" + "05010000" + "0201000000000000"; // 261 steps at second 258

    private readonly PlayerGame game = new();

    private static string FilePath => StepCounterController.StepsFilePath("ada");

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Reading stops at the first damaged record, so the good one behind a negative count is lost
    /// too. A null length is only skipped, and reading goes on behind it.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("0100000000000000" + Record, 0)] // another version
    [InlineData(Version + Record + Record, 2)]
    [InlineData(Version + Record + "0C00000005010000020100", 1)] // a truncated record
    [InlineData(Version + Record + "0C000000FFFFFFFF0201000000000000" + Record, 1)] // a negative count
    [InlineData(Version + Record + "0C00000005010000FFFFFFFFFFFFFFFF", 1)] // before 1970
    [InlineData(Version + Record + "FFFFFFFF" + Record, 2)] // a length that reads as null
    public void A_file_keeps_its_whole_records_and_takes_new_ones_behind_them(string bytes, int loaded)
    {
        File.WriteAllBytes(FilePath, Convert.FromHexString(bytes));
        using (var samples = new StepCountSamplesList(FilePath))
        {
            Assert.Equal(Enumerable.Repeat((261, 258L), loaded), samples.Select(sample => (sample!.stepCount, sample.timestamp)));
            samples.Add(new() { stepCount = 261, timestamp = 258 });
        }

        // The new record directly follows the loaded ones: a damaged tail, a null entry or the
        // content of another version is gone from the file.
        Assert.Equal(Version + string.Concat(Enumerable.Repeat(Record, loaded + 1)), Convert.ToHexString(File.ReadAllBytes(FilePath)));
    }

    [Fact]
    public void A_sample_is_in_the_file_as_soon_as_it_is_added()
    {
        using var samples = new StepCountSamplesList(FilePath);
        samples.Add(new() { stepCount = 1, timestamp = 1 });
        // The list is still open here, so the sample was written by Add and not by Dispose.
        Assert.Equal(8 + 16, new FileInfo(FilePath).Length);
    }

    [Fact]
    public void Only_increases_between_the_last_registered_second_and_now_are_counted()
    {
        game.LogIn();
        game.Backend.Answer("UpdateUserData", new UpdateUserDataResult());
        game.UserData.CurrentUserData = new();
        var now = Time.UtcNow;
        game.UserData.LastRegisteredStepCountTimestamp = now.AddSeconds(-30).UtcDateTime;
        using var samples = new StepCountSamplesList(FilePath);
        // The samples at -31 and +1 fall outside the range and are dropped. 100 is the base, 150
        // adds 50, the fall to 20 adds nothing, and 60 adds 40.
        foreach (var (count, second) in new[] { (1, -31), (100, -30), (150, -20), (20, -10), (60, 0), (999, 1) })
            samples.Add(new() { stepCount = count, timestamp = now.ToUnixTimeSeconds() + second });

        Assert.Equal(50 + 40, samples.CollectedStepsCount);
        Assert.Equal([100, 150, 20, 60], samples.Select(sample => sample!.stepCount));
    }

    [Theory]
    [InlineData("../prefs")]
    [InlineData("a b")]
    [InlineData("")]
    public void A_player_id_cannot_choose_another_file(string id) => Assert.Throws<ArgumentException>(() => StepCounterController.StepsFilePath(id));
}

/*
 * Checks that progress stays between zero and one through construction and arithmetic, how it is
 * shown in percent, and that a reporter passes on what it is given.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public class ProgressTests
{
    /// <summary>
    /// Results are clamped after the calculation: 0.6 + 0.7 = 1.3 becomes 1, and 0.2 - 0.5 = -0.3
    /// becomes 0. Dividing 0.5 by zero ends at 1, but zero by zero stays NaN.
    /// </summary>
    public static TheoryData<ProgressValue, float> Results => new()
    {
        { ProgressValue.FromPercent(150), 1 },
        { ProgressValue.FromPercent(-5), 0 },
        { ProgressValue.FromDecimal(1.00000001), 1 },
        { new ProgressValue(0.6f) + new ProgressValue(0.7f), 1 },
        { new ProgressValue(0.2f) - new ProgressValue(0.5f), 0 },
        { new ProgressValue(0.5f) / new ProgressValue(0.25f), 1 },
        { new ProgressValue(0.5f) / 0, 1 },
        { new ProgressValue(0.5f) * -2L, 0 },
        { new ProgressValue(0.5f) * 0.5, 0.25f },
        { new ProgressValue(0.5f) / 2u, 0.25f },
        { ProgressValue.Zero / 0f, float.NaN },
    };

    [Theory, MemberData(nameof(Results))]
    public void Progress_is_clamped_between_zero_and_one(ProgressValue result, float value) => Assert.Equal(value, result.Value);

    /// <summary>
    /// Halves go to the even neighbour: 12.5 gives 12 and 37.5 gives 38. 0.99999 already shows 100
    /// percent without being completed.
    /// </summary>
    [Theory]
    [InlineData(0.125f, 12, false)]
    [InlineData(0.375f, 38, false)]
    [InlineData(0.995f, 100, false)]
    [InlineData(0.005f, 0, false)]
    [InlineData(0.99999f, 100, false)]
    [InlineData(1f, 100, true)]
    public void Percent_are_rounded_to_even(float value, int percent, bool isCompleted)
    {
        var progress = new ProgressValue(value);

        Assert.Equal((percent, isCompleted), (progress.AsPercent, progress.IsCompleted));
    }

    [Fact]
    public void Every_report_is_passed_on()
    {
        var heard = new List<float>();
        var progress = new DecimalProgress();
        progress.OnProgressChanged += reporter => heard.Add(reporter.Current.Value);

        progress.Report(0.5f);
        progress.Report(0.5);
        progress.Report(ProgressValue.Completed);

        // The second 0.5 is heard too, so an unchanged value still raises the event.
        Assert.Equal([0.5f, 0.5f, 1], heard);
    }
}

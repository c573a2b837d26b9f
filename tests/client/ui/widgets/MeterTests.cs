/*
 * Checks the widgets that show a number: a half circle gauge with a needle, an item count, a
 * tiered score and a progress ring. Gauges are made by AddGauge, which supplies the needle; the
 * other widgets get their labels and images straight from the test. The gauge can read its value
 * from the data store and write its segment's name and description back to it, so gauge tests use
 * the store as input and as output.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class MeterTests : IDisposable
{
    private readonly WidgetStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The segments cover 0 to 40 over 180 degrees. Rising, 25 gives 25 / 40 * 180 = 112.5 in "c";
    /// falling, (40 - 25) / 40 * 180 = 67.5 in "b". Values outside the range stop at its ends, and
    /// 10, shared by "a" and "b", counts as "a".
    /// </summary>
    [Theory]
    [InlineData(false, 25, 112.49f, "c")]
    [InlineData(false, 10, 45, "a")]
    [InlineData(false, 99, 179.99f, "d")]
    [InlineData(false, -1, 0, "a")]
    [InlineData(true, 25, 67.5f, "b")]
    [InlineData(true, 99, 0, "a")]
    [InlineData(true, 0, 179.99f, "d")]
    public void A_needle_points_at_its_segment(bool falls, float value, float degrees, string segment)
    {
        var gauge = AddGauge(it =>
        {
            it.GaugeDirection = falls ? SegmentedTopHalfCircleGauge.GaugeDirectionType.HighToLow : SegmentedTopHalfCircleGauge.GaugeDirectionType.LowToHigh;
            it.Segments = [.. "abcd".Select((name, i) => falls
                ? new SegmentedTopHalfCircleGauge.Segment($"{name}", null, 40 - i * 10, 30 - i * 10)
                : new SegmentedTopHalfCircleGauge.Segment($"{name}", null, i * 10, i * 10 + 10))];
            (it.UseDataStoreToOutputSegmentNameAndDescription, it.SegmentNameDataStorePath, it.SegmentDescriptionDataStorePath) =
                (true, "gauge.name", "gauge.text");
        });
        gauge.CurrentValue = value;
        // The needle turns clockwise, which is a negative rotation.
        Assert.Equal(-degrees, gauge.GaugeNeedle.Rotation, 0.01f);
        // A segment without a description writes the text "null" to the store.
        Assert.Equal((segment, "null"), (DataStore.Get<string>("gauge.name"), DataStore.Get<string>("gauge.text")));
    }

    [Fact]
    public void A_needle_trembles_within_its_bounds_and_follows_the_data_store()
    {
        // The value is stored before the gauge exists, so the gauge has to fetch it when it starts
        // and not only listen for changes.
        DataStore.Set("gauge.value", 5f);
        var gauge = AddGauge(it =>
        {
            // The last argument of "wild" bounds the trembling at 6 degrees to either side. Both
            // bounds must be reached within the 40 steps below, which is two seconds.
            it.Segments = [new("calm", null, 0, 10), new("wild", null, 10, 20, true, 40, 80, 6)];
            (it.UseDataStoreToSyncGaugeValue, it.DataStorePath) = (true, "gauge.value");
        });
        Assert.Equal(5, gauge.CurrentValue);
        DataStore.Set("gauge.value", 15f);
        var offsets = new List<float>();
        for (var i = 0; i < 40; i++)
        {
            stage.Host.Step(0.05f);
            offsets.Add(gauge.CurrentGaugeNeedleOffsetAngle);
        }

        Assert.Equal((-6, 6), (offsets.Min(), offsets.Max()));
        gauge.CurrentValue = 5;
        // Going back to the calm segment clears the offset at once, without a step.
        Assert.Equal(0, gauge.CurrentGaugeNeedleOffsetAngle);
        gauge.SceneObject.SetActive(false);
        // An inactive gauge does not follow the store, so it keeps 5.
        DataStore.Set("gauge.value", 1f);
        Assert.Equal(5, gauge.CurrentValue);
    }

    [Fact]
    public void Counts_come_from_what_the_player_owns_and_many_have_a_colour()
    {
        var label = new SceneObject("Label").AddComponent<Label>();
        // The meter is disabled and the test runs UpdateCount by hand. 9 keeps the label's own
        // colour; 10 is the first count here to take the excess colour.
        var meter = stage.Add<ItemCountMeter>(it => (it.countLabel, it.useExcessColor, it.excessColor, it.Enabled) = (label, true, Color.White, false));
        stage.Host.Run(meter.UpdateCount(9));
        Assert.Equal(("9", Color.Black), (label.Text, label.Color));
        stage.Host.Run(meter.UpdateCount(10));
        Assert.Equal(("10", Color.White), (label.Text, label.Color));
    }

    [Fact]
    public void Scores_rings_and_tiers_show_what_they_are_told()
    {
        var (bar, ring) = (stage.Add<Image>(), stage.Add<Image>());
        var (slots, icon) = (new[] { stage.Add<Image>(), stage.Add<Image>() }, Assets.Get<Sprite>("art/tokens/medal"));
        var readout = stage.Add<Label>();
        // The last two tiers share a slot. Choosing tier 1 must leave that slot on with the icon,
        // although tier 2 names the same image without one.
        var meter = stage.Add<TieredScoreMeter>(it =>
            (it.meter, it.readout, it.tiers) = (bar, readout, [new(slots[0], icon), new(slots[1], icon), new(slots[1], null)]));
        meter.SetScore(3, 4);
        meter.SetTier(1);
        Assert.Equal(
            (0.75f, "3/4", false, true, icon),
            (bar.FillAmount, readout.Text, slots[0].SceneObject.ActiveSelf, slots[1].SceneObject.ActiveSelf, slots[1].Sprite));
        // Three tiers have the indexes 0 to 2, so 3 is just past the end and is logged.
        meter.SetTier(3);
        Assert.Contains(stage.Errors, text => text.EndsWith("Invalid tier index supplied."));

        var circle = stage.Add<CircleProgressMeter>(it => it.progressFillBar = ring);
        var calls = 0;
        circle.OnProgressValueUpdated += _ => calls++;
        // 1.5 fills the ring only to 1, and setting the same value again raises no second event.
        circle.ProgressValue = 1.5f;
        circle.ProgressValue = 1.5f;
        Assert.Equal((1, 1), (ring.FillAmount, calls));
    }

    private SegmentedTopHalfCircleGauge AddGauge(Action<SegmentedTopHalfCircleGauge> set) => stage.Add<SegmentedTopHalfCircleGauge>(it =>
    {
        // The needle is in place before the caller's settings run, so those may already move it.
        it.GaugeNeedle = WidgetStage.New("Needle", it.SceneObject).Transform;
        set(it);
    });
}

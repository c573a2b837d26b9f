/*
 * Checks that every request to load or show an ad is answered once, whether it succeeds or not. A
 * single listener takes the callbacks of set-up, loading and showing and writes them as short
 * texts into one list, so the final comparison covers their number as well as their order.
 */
namespace Trailvex.Engine.Tests;

public sealed class AdTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Listener listener = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Each_load_and_each_show_ends_exactly_once()
    {
        // Comes before Initialize on purpose and has to end in a failure instead of waiting for
        // the set-up.
        Device.Ads.Load("early", listener);
        Device.Ads.Initialize("game", true, listener);
        Device.Ads.Load("reward", listener);
        Device.Ads.Show("missing", listener);
        Device.Ads.Show("reward", listener);
        // The ad is already taken by the call before, so this one is refused while the first goes
        // on to its end.
        Device.Ads.Show("reward", listener);
        host.Step();
        host.Step(frames: 21);
        Assert.Equal(
            ["not loaded early", "initialized", "loaded reward", "not shown missing", "start reward", "not shown reward", "Completed reward"],
            listener.Story);
    }

    private sealed class Listener : IAdInitListener, IAdListener
    {
        public List<string> Story { get; } = [];
        public void OnInitializationComplete() => Story.Add("initialized");
        public void OnInitializationFailed(string error, string message) => Story.Add(message);
        public void OnAdLoaded(string unitId) => Story.Add($"loaded {unitId}");
        public void OnAdFailedToLoad(string unitId, string error, string message) => Story.Add($"not loaded {unitId}");
        public void OnShowStart(string unitId) => Story.Add($"start {unitId}");
        public void OnShowClick(string unitId) => Story.Add($"click {unitId}");
        /// <summary>
        /// Puts the way the ad ended first, so a skipped ad would not pass as "Completed reward".
        /// </summary>
        public void OnShowComplete(string unitId, AdCompletion end) => Story.Add($"{end} {unitId}");
        public void OnShowFailure(string unitId, string error, string message) => Story.Add($"not shown {unitId}");
    }
}

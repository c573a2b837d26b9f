/*
 * Simulates initializing, loading and showing ads, and reports each outcome to the listener passed
 * with the call. The public methods post their work to the loop, where the shared state is read
 * and changed. Loading puts a unit into the set and showing takes it out, so each showing needs
 * its own load.
 */
namespace Trailvex.Engine;

/// <summary>A short page in place of a real ad, so that rewards for watching one can be earned.</summary>
internal sealed class StandInAds(SimulatedPhone phone, PhoneScreen screen) : IRewardedAds
{
    private readonly HashSet<string> loaded = [];
    private bool isShowing;

    public bool IsInitialized { get; private set; }

    public void Initialize(string gameId, bool test, IAdInitListener l) => Loop.Post(() =>
    {
        IsInitialized = true;
        l.OnInitializationComplete();
    });

    public void Load(string unitId, IAdListener l) => Loop.Post(() =>
    {
        if (!IsInitialized)
            l.OnAdFailedToLoad(unitId, "INITIALIZE_FAILED", "Ads have not been initialized.");
        else if (phone.Network == Reachability.None)
            l.OnAdFailedToLoad(unitId, "NO_FILL", "The phone has no connection.");
        else
        {
            loaded.Add(unitId);
            l.OnAdLoaded(unitId);
        }
    });

    public void Show(string unitId, IAdListener l) => Loop.Post(() =>
    {
        // This test comes first so that a show refused during another ad leaves its unit loaded;
        // the next test uses the unit up.
        if (isShowing)
            l.OnShowFailure(unitId, "ALREADY_SHOWING", "Another ad is being shown.");
        else if (!loaded.Remove(unitId))
            l.OnShowFailure(unitId, "NOT_READY", "The ad has not been loaded.");
        else
            Play(unitId, l).Forget();
    });

    private async FrameTask Play(string unitId, IAdListener l)
    {
        isShowing = true;
        l.OnShowStart(unitId);
        var seen = await screen.ShowAd();
        // Cleared before the listener is told, so that a show requested from OnShowComplete isn't
        // refused as ALREADY_SHOWING.
        isShowing = false;
        l.OnShowComplete(unitId, seen ? AdCompletion.Completed : AdCompletion.Skipped);
    }
}

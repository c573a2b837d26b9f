using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>A rewarded ad placement: loads the ad, shows it, and claims the reward from the backend.</summary>
public class AdUnit : Asset, IAdListener
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AdUnit));

    /// <summary>The unit's id in the ad service, which is also its placement name in the backend.</summary>
    public string androidId = "";

    public string iosId = "";

    private State loadState;
    private State showState;

    /// <summary>The backend's placement; null until <see cref="AdsController"/> has fetched it.</summary>
    public AdPlacementDetails? details { get; set; }

    /// <summary>What the last watched ad has earned; null from the start of a show until its reward is granted.</summary>
    public RewardAdActivityResult? lastRewardResult { get; set; }

    public bool isInitialized => details != null;
    public bool isLoaded => loadState == State.Success;
    public string adUnitId => androidId;

    public void Initialize(AdPlacementDetails details) => this.details = details;

    /// <summary>Loads an ad; true on success. Returns false immediately while an ad is showing or its reward is being claimed.</summary>
    public async FrameTask<bool> TryLoad()
    {
        if (!isInitialized)
        {
            log.Error("Ad Unit is not initialized, can't load.");
            return false;
        }

        if (showState == State.Running)
            return false;
        log.Info($"Loading Ad for Unit: {adUnitId}");
        (loadState, showState) = (State.Running, State.None);
        Device.Ads.Load(adUnitId, this);
        await FrameTask.WaitUntil(() => loadState != State.Running);
        return isLoaded;
    }

    /// <summary>True when an ad was watched to its end and the backend has granted the reward. Loads first if needed.</summary>
    public async FrameTask<bool> TryShow()
    {
        if (loadState == State.Running || showState == State.Running)
            return false;
        if (!isLoaded && !await TryLoad())
            return false;

        log.Info($"Showing Ad for Unit: {adUnitId}");
        var ads = AdsController.Instance;
        (lastRewardResult, showState) = (null, State.Running);
        WWiseHelper.PostEventWithoutCallback(ads.audioPauseEvent);
        try
        {
            Device.Ads.Show(adUnitId, this);
            await FrameTask.WaitUntil(() => showState != State.Running);
        }
        finally
        {
            WWiseHelper.PostEventWithoutCallback(ads.audioUnpauseEvent);
        }

        // Don't test showState: a load in the same frame as the grant resets it.
        return lastRewardResult != null;
    }

    public async FrameTask GrantRewards()
    {
        try
        {
            var answer = await KelvadiPlayFabAPI.RewardAdActivity(new() { RewardId = details!.RewardId, PlacementId = details.PlacementId });
            if (answer.TrySuccess(out var result, out var error))
            {
                log.Info($"Ad rewarded: {result.PlacementName}");
                (lastRewardResult, showState) = (result, State.Success);
                return;
            }

            log.Error($"Failed to grant reward: {error}");
            AdsController.Instance.PushGenericErrorToast(null, "The ad's reward didn't arrive. Please try again.");
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error($"Failed to grant reward: {e.Message}", e);
        }

        ReportFailure();
    }

    public void ReportFailure()
    {
        showState = State.Failure;
        Report(AdActivity.End);
    }

    public void OnAdLoaded(string unitId) => loadState = State.Success;

    public void OnAdFailedToLoad(string unitId, string error, string message)
    {
        log.Error($"{error} : {message}");
        loadState = State.Failure;
    }

    public void OnShowFailure(string unitId, string error, string message)
    {
        log.Error($"Failed to show ad: {error} : {message}");
        ReportFailure();
    }

    public void OnShowStart(string unitId)
    {
        loadState = State.None; // a loaded ad can be shown once
        Report(AdActivity.Start);
    }

    public void OnShowClick(string unitId) => Report(AdActivity.Opened);

    public void OnShowComplete(string unitId, AdCompletion end)
    {
        if (BackendClient.Session == null)
        {
            showState = State.Failure; // the player was logged out while the ad was showing
            return;
        }

        if (end == AdCompletion.Completed)
        {
            GrantRewards().Forget();
            return;
        }

        log.Info($"Ad was not viewed to completion, State: {end}");
        ReportFailure();
    }

    private void Report(AdActivity activity) => KelvadiPlayFabAPI.ReportAdActivity(new() { PlacementId = details!.PlacementId, Activity = activity }).Forget();

    public enum State
    {
        None = 0,
        Running = 1,
        Success = 2,
        Failure = 3,
    }
}

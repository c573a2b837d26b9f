/*
 * Receives the outcomes of loading and showing an ad; in StandInAds a refused show gets
 * OnShowFailure without OnShowStart.
 */
namespace Trailvex.Engine;

public interface IAdListener
{
    void OnAdLoaded(string unitId);
    void OnAdFailedToLoad(string unitId, string error, string message);
    void OnShowStart(string unitId);
    void OnShowClick(string unitId);
    void OnShowComplete(string unitId, AdCompletion end);
    void OnShowFailure(string unitId, string error, string message);
}

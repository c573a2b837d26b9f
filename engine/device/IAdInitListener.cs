/*
 * Receives the outcome of IRewardedAds.Initialize; StandInAds reports only completion.
 */
namespace Trailvex.Engine;

public interface IAdInitListener
{
    void OnInitializationComplete();
    void OnInitializationFailed(string error, string message);
}

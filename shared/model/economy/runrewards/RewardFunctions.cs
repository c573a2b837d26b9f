/*
 * Declares the typed cloud function that fetches a match's run rewards.
 */
namespace OskelShared.Package.Model.Economy;

public static class RewardFunctions
{
    public static readonly CloudFunction<GetRunRewardsRequest, GetRunRewardsResponse> GetRunRewardsForMatchId = new();
}

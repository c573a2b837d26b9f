namespace OskelShared.Package.Model.Economy;

/// <summary>The cloud function of a run's rewards.</summary>
public static class RewardFunctions
{
    public static readonly CloudFunction<GetRunRewardsRequest, GetRunRewardsResponse> GetRunRewardsForMatchId = new();
}

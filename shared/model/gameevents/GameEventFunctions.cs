/*
 * Declares the cloud calls of live events, each pairing the request that is sent with the response
 * that comes back. Being static, they are created once and shared by all callers.
 */
namespace OskelShared.Package.Model.GameEvents;

public static class GameEventFunctions
{
    public static readonly CloudFunction<GetGameEventsRequest, GetGameEventsResponse> GetGameEvents = new();
    public static readonly CloudFunction<GetGameEventLeaderboardRequest, GetGameEventLeaderboardResponse> GetGameEventLeaderboard = new();
    public static readonly CloudFunction<ClaimEventRewardsRequest, ClaimEventRewardsResponse> ClaimGameEventRewards = new();
    public static readonly CloudFunction<ExecuteGameEventCustomActionRequest, ExecuteGameEventCustomActionResponse> ExecuteCustomActionOnGameEvent = new();
}

using Trailvex.Client.Host;

namespace Trailvex.Client.Services;

/// <summary>Achievements and leaderboards of a phone's own game service. This platform has none, so the operations do nothing.</summary>
public class GameCenterController : GameController<GameCenterController>, IBootstrapController
{
    public string Environment = "";
    public string leaderboardId = "";

    /// <summary>Stays false: there is no game service to sign in to.</summary>
    internal bool initialized;

    public bool IsInitialized => initialized;

    public List<BootstrappingOperation> CreateOperations() => [];

    public string GetProductIdForEnvironment(string? environmentName) =>
        string.IsNullOrEmpty(environmentName) ? leaderboardId : $"{leaderboardId}.{environmentName.ToLowerInvariant()}";

    public void Initialize() { }
    public void InitGameCenter() { }
    public void ProcessAuthentication(bool success) { }
    public void ReportAchievement(string achievementId, double progress) { }
    public void OnReportDistanceLeaderboardScore(long score) { }
    public void OnShowLeaderboard() { }
    public void ReportScore(long score, string leaderboardID) { }
    public void DoLeaderboard() { }
    public void DidLoadLeaderboard(bool result) { }
}

/*
 * Finds players by session ticket or account id, and the current mission area schedule, through
 * asynchronous calls.
 */
namespace OskelShared.Package.Simulation;

/// <summary>The backend as a whole.</summary>
public interface IEternalContext
{
    string TitleId { get; }
    /// <summary>
    /// This lookup and the ones below may yield null, which callers must check before use.
    /// </summary>
    FrameTask<IEternalPlayerContext?> GetPlayerForSessionTicket(string sessionTicket);
    FrameTask<IEternalPlayerContext?> GetPlayerForTitlePlayerId(string titlePlayerId);
    FrameTask<IEternalPlayerContext?> GetPlayerForMasterAccountId(string masterAccountId);
    FrameTask<IEternalPlayerContext?> GetPlayerForMasterAndTitlePlayerIds(string masterAccountId, string titlePlayerId);
    FrameTask<MissionAreaSchedule?> GetCurrentMissionAreaSchedule();
}

/*
 * Gives the rules engine the PlayFab title id and refuses every other query. The lookups aren't
 * async, so they throw at the call itself and not when the task is awaited. The logged-in player
 * comes from ThisClientEternalPlayerContext, which returns this object as its EternalContext.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

/// <summary>The client's rules-engine context for the backend. Only the service can look up players in it.</summary>
public class ClientEternalContext : GameController<ClientEternalContext>, IEternalContext
{
    public string TitleId => PlayFabSettings.TitleId;

    public FrameTask<IEternalPlayerContext?> GetPlayerForSessionTicket(string sessionTicket) => throw new NotImplementedException();
    public FrameTask<IEternalPlayerContext?> GetPlayerForTitlePlayerId(string titlePlayerId) => throw new NotImplementedException("Not implemented yet.");
    public FrameTask<IEternalPlayerContext?> GetPlayerForMasterAccountId(string masterAccountId) => throw new NotImplementedException();
    public FrameTask<IEternalPlayerContext?> GetPlayerForMasterAndTitlePlayerIds(string masterAccountId, string titlePlayerId) =>
        throw new NotImplementedException();
    public FrameTask<MissionAreaSchedule?> GetCurrentMissionAreaSchedule() => throw new NotImplementedException();
}

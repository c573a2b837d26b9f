using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>Reads and writes the player's user data.</summary>
public class PlayerCustomDataService : GameService<PlayerCustomDataService>
{
    /// <param name="keys">None means all.</param>
    public async FrameTask<GetUserDataResult> GetUserData(List<string>? keys) =>
        ResultOrThrow("GetUserDataAsync", await KelvadiPlayFabAPI.GetUserDataAsync(new() { Keys = keys }));

    public async FrameTask<UpdateUserDataResult> UpdateUserData(Dictionary<string, string?> data, UserDataPermission permission, List<string>? keysToRemove) =>
        ResultOrThrow("UpdateUserDataAsync", await KelvadiPlayFabAPI.UpdateUserDataAsync(new() { Data = data, KeysToRemove = keysToRemove, Permission = permission }));
}

/*
 * Wraps the two PlayFab user data calls and turns a failed answer into an exception through
 * ResultOrThrow.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

/// <summary>Reads and writes the player's user data.</summary>
public class PlayerCustomDataService : GameService<PlayerCustomDataService>
{
    /// <param name="keys">Null means all.</param>
    public async FrameTask<GetUserDataResult> GetUserData(List<string>? keys) =>
        ResultOrThrow("GetUserDataAsync", await KelvadiPlayFabAPI.GetUserDataAsync(new() { Keys = keys }));

    /// <summary>
    /// Makes a single call per invocation; PlayerCustomDataController repeats it after rate limits
    /// and lost connections, so the same values may be sent more than once.
    /// </summary>
    public async FrameTask<UpdateUserDataResult> UpdateUserData(Dictionary<string, string?> data, UserDataPermission permission, List<string>? keysToRemove) =>
        ResultOrThrow(
            "UpdateUserDataAsync",
            await KelvadiPlayFabAPI.UpdateUserDataAsync(new() { Data = data, KeysToRemove = keysToRemove, Permission = permission }));
}

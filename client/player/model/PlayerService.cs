/*
 * Offers one method per backend request and keeps no state of its own. Requests take one of two
 * routes: profile, inventory and contact e-mail go straight to the PlayFab client API and are
 * unwrapped by ResultOrThrow, while lookups, gear, levels and settings go through CallFunction.
 * PlayerController calls it and stores the answers, so a change made here doesn't reach the cached
 * profile by itself.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

/// <summary>Makes the backend calls of the player model. Callers handle the errors.</summary>
public class PlayerService : GameService<PlayerService>
{
    /// <param name="playFabId">The account's id.</param>
    /// <param name="retryOnDoesNotExist">Waits for the profile of an account that has just been made.</param>
    public async FrameTask<GetPlayerProfileResult> GetPlayerProfile(string? playFabId, bool retryOnDoesNotExist)
    {
        // PlayFab returns only the profile fields that the constraints ask for. A new use of
        // another field needs its flag here, or the field stays unset.
        var request = new GetPlayerProfileRequest
        {
            PlayFabId = playFabId,
            ProfileConstraints = new()
            {
                ShowContactEmailAddresses = true,
                ShowCreated = true,
                ShowDisplayName = true,
                ShowLastLogin = true,
                ShowTags = true,
            },
        };
        // ProfileDoesNotExist is passed as an additional error only when the caller is ready to
        // wait for a new account; otherwise null leaves the call with its usual handling.
        var answer = await KelvadiPlayFabAPI.GetPlayerProfileAsync(
            request,
            additionalErrors: retryOnDoesNotExist ? [PlayFabErrorCode.ProfileDoesNotExist] : null);
        return ResultOrThrow("GetPlayerProfileAsync", answer);
    }

    /// <param name="titlePlayerId">Null means the caller.</param>
    public FrameTask<LookupPlayerProfileResponse> LookupPlayerProfile(
        bool includeSettings,
        bool includeRoleAndLoadout,
        bool includeBasicStatistics,
        bool includeTopGear,
        bool includeAssets,
        string? titlePlayerId,
        List<string>? includeAdditionalStatistics) =>
        CallFunction(PlayerFunctions.LookupPlayerProfile, new LookupPlayerProfileRequest
        {
            TitlePlayerId = titlePlayerId,
            IncludeSettings = includeSettings,
            IncludeRoleAndLoadout = includeRoleAndLoadout,
            IncludeTopGear = includeTopGear,
            IncludeAssets = includeAssets,
            IncludeBasicStatistics = includeBasicStatistics,
            IncludeAdditionalStatistics = includeAdditionalStatistics,
        });

    /// <summary>
    /// The request carries no player id. To read another player's role and loadout, use
    /// LookupPlayerProfile with titlePlayerId and includeRoleAndLoadout.
    /// </summary>
    public FrameTask<GetPlayerRoleAndLoadoutResponse> GetEquippedGear() => CallFunction(EquipmentFunctions.GetPlayerRoleAndLoadout, null);

    /// <summary>The role is the gear's own.</summary>
    public async FrameTask SetEquippedGear(Gear gear, InventoryItemInstance? itemInstance) =>
        await CallFunction(EquipmentFunctions.SetPlayerRoleAndLoadout, new SetPlayerRoleAndLoadoutRequest
        {
            RoleId = gear.Role!.Id,
            GearId = gear.Id,
            GearItemInstanceId = itemInstance?.InstanceId,
        });

    public async FrameTask<GetUserInventoryResult> GetUserInventory() =>
        ResultOrThrow("GetUserInventoryAsync", await KelvadiPlayFabAPI.GetUserInventoryAsync(new()));

    /// <summary>Not retried after a timeout, since an NFT's upgrade may still be in progress.</summary>
    public async FrameTask<UpgradeGearResponse> UpgradeGear(InventoryItemInstance item) =>
        await CallFunction(
            EquipmentFunctions.UpgradeGear,
            new UpgradeGearRequest { GearItemInstanceId = item.InstanceId },
            doNotRetryOnFunctionTimeout: item.IsNft(),
            actOnce: !item.IsNft(),
            fromLevel: item.GetGearLevelOrOne());

    /// <summary>
    /// PlayFab keeps the contact address apart from the login address, so this doesn't change what
    /// the player signs in with. PlayerController.PlayerProfile shows the new address only after
    /// another fetch.
    /// </summary>
    public async FrameTask<AddOrUpdateContactEmailResult> AddOrUpdateContactEmail(string email) =>
        ResultOrThrow("AddOrUpdateContactEmailAsync", await KelvadiPlayFabAPI.AddOrUpdateContactEmailAsync(new() { EmailAddress = email }));

    /// <summary>
    /// The request names no target level, so a repeat could not be told from a second upgrade;
    /// hence actOnce.
    /// </summary>
    public FrameTask<PlayerLevelUpResponse> UpgradePlayerLevel() => CallFunction(PlayerFunctions.UpgradePlayerLevel, null, actOnce: true);

    /// <summary>
    /// Needs no actOnce, since sending the same settings twice ends in the same state. The answer
    /// holds the resulting settings, which UpdatePlayerSettings puts in the cached profile.
    /// </summary>
    public FrameTask<PlayerProfileSettingsDetail> UpdatePlayerProfileSettings(UpdatePlayerProfileSettingsRequest updateRequest) =>
        CallFunction(PlayerFunctions.UpdatePlayerSettings, updateRequest);
}

/*
 * Translates the rules engine's view of a player into calls to the client's controllers. Identity
 * comes from the authentication controller, level, role and gear from PlayerController, items from
 * LocalPlayerInventory, and match rewards from RewardsController. Requests that the client may
 * make, such as levelling up or equipping gear, are passed on. Direct grants throw, and the event
 * and load hooks do nothing.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Missions;

namespace Trailvex.Client.Player;

/// <summary>
/// The player who is logged in, as the rules engine sees them. It owns nothing and asks the controllers. What the player
/// does is counted by the backend, and only the backend grants anything.
/// </summary>
public partial class ThisClientEternalPlayerContext : GameController<ThisClientEternalPlayerContext>, IEternalPlayerContext
{
    public IEternalContext EternalContext => ClientEternalContext.Instance;
    /// <summary>
    /// An empty string stands for a missing id, here and in MasterAccountId, so callers must check
    /// for empty and not for null.
    /// </summary>
    public string TitlePlayerId => Session.TitlePlayerId ?? "";
    public string MasterAccountId => Session.MasterAccountId ?? "";
    public string? DisplayName => Session.DisplayName;
    /// <summary>
    /// Level and experience are read from PlayerController on each access, so they follow its
    /// changes without an update here.
    /// </summary>
    public int PlayerLevel => Player.LocalPlayerLevel;
    public int PlayerExp => Player.LocalPlayerExp;

    /// <summary>Whether the account has an e-mail address.</summary>
    public bool PlayerRegistered => Player.PlayerProfile?.ContactEmailAddresses is { } contacts
        && contacts.Exists(contact => !string.IsNullOrEmpty(contact.EmailAddress))
        || Session.AccountHasEmailAndPassword;

    /// <summary>Whether the e-mail address is verified. The profile's tag counts only for accounts without an address.</summary>
    public bool PlayerVerified => Player.PlayerProfile switch
    {
        null => false,
        { ContactEmailAddresses: { } contacts } => contacts.Exists(contact => contact.VerificationStatus == EmailVerificationStatus.Confirmed),
        var profile =>
            profile.Tags?.Exists(tag => tag.TagValue?.EndsWith(IEternalPlayerContext.OverrideVerifiedStatusTagName, StringComparison.Ordinal) == true) == true,
    };

    /// <summary>
    /// The instance is looked up on each access and no reference is kept, so this context needs no
    /// setup order of its own.
    /// </summary>
    private static AuthenticationManagementController Session => AuthenticationManagementController.Instance;
    private static PlayerController Player => PlayerController.Instance;

    /// <summary>
    /// DisplayName reads from the same session, so nothing has to be updated here afterwards.
    /// </summary>
    public async FrameTask SetDisplayName(string displayName) => await Session.UpdateDisplayName(displayName);

    /// <summary>Empty when the request fails.</summary>
    public async FrameTask<List<RunReward>> LevelUpAsync() => (await Player.UpgradePlayerLevel())?.Rewards ?? [];

    /// <summary>
    /// There is nothing to wait for: the inventory is a single object that reads the cached items
    /// whenever it is asked.
    /// </summary>
    public FrameTask<IPlayerInventory> GetInventory() => FrameTask<IPlayerInventory>.FromResult(LocalPlayerInventory.Instance);

    /// <summary>
    /// The flag asks for the role and loadout to be part of the profile response, which is where
    /// the result is taken from. If the response or that part is missing, the caller gets Nothing
    /// and not null.
    /// </summary>
    public async FrameTask<GetPlayerRoleAndLoadoutResponse> GetRoleAndGear() =>
        (await Player.LookupLocalPlayerProfile(includeRoleAndLoadout: true))?.RoleAndLoadout ?? GetPlayerRoleAndLoadoutResponse.Nothing;

    public async FrameTask SetRoleAndGear(Role role, InventoryItemInstance gearInstance)
    {
        // An instance without an item is refused too. The method is async, so the exception
        // reaches the caller when the task is awaited, and no request is sent.
        if (gearInstance.Item is not Gear gear)
            throw new ArgumentException("Cannot equip a non-gear item instance.", nameof(gearInstance));
        // The gear is the instance's own item, so the type and the instance can't disagree.
        await Player.SetEquippedGear(gear, gearInstance, role);
    }

    /// <summary>
    /// A response without a reward list gives an empty list. This only reads what a match has
    /// brought and grants nothing.
    /// </summary>
    public async FrameTask<List<RunReward>> GetRunRewardsForMatch(string matchId) =>
        (await RewardsController.Instance.GetRewardsForMatch(matchId)).Rewards ?? [];

    /// <summary>
    /// This and the three grants below aren't async, so they throw at the call, even if the
    /// returned task would never be awaited.
    /// </summary>
    public FrameTask<ItemRunReward> RewardItem(BaseItem item, int quantity, string matchId) =>
        throw new NotImplementedException("Only the server can grant item rewards.");

    public FrameTask<CurrencyRunReward> RewardCurrency(VirtualCurrency currency, int quantity, string matchId) =>
        throw new NotImplementedException("Only the server can grant currency rewards.");

    public FrameTask<PlayerExpRunReward> RewardPlayerExp(int quantity, string matchId) =>
        throw new NotImplementedException("Only the server can grant player exp rewards.");

    public FrameTask<GearExpRunReward> RewardGearExp(Gear gear, int quantity, string matchId) =>
        throw new NotImplementedException("Only the server can grant gear exp rewards.");

    /// <summary>
    /// There is no state of its own to save or load: variables come from EventsController and
    /// statistics from the cached profile.
    /// </summary>
    public FrameTask SaveLoadedState() => default;
    public FrameTask LoadEternalVariables() => default;
    public FrameTask LoadEternalStatistics() => default;
    /// <summary>
    /// This and the hooks below let the rules engine report events to any player context, but here
    /// they start no work and send nothing.
    /// </summary>
    public FrameTask OnMissionStarted() => default;
    public FrameTask OnMissionCompleted() => default;
    public FrameTask OnEnemyDefeated() => default;
    public FrameTask OnSkillDealtDamage() => default;
    public FrameTask OnSkillHeal() => default;
    public FrameTask OnSkillBlockDamage() => default;
    public FrameTask OnSkillActivated() => default;
    public FrameTask OnGearUpgraded() => default;
    public FrameTask OnGearExpEarned() => default;
    public FrameTask OnPlayerLogin() => default;
    public FrameTask OnPlayerStepsCounted() => default;
    public FrameTask OnDistanceTraveled() => default;
}

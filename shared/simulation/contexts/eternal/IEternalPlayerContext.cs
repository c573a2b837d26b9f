namespace OskelShared.Package.Simulation;

/// <summary>A player's persistent state on the backend.</summary>
public interface IEternalPlayerContext : IVariableContext, IStatisticsContext
{
    /// <summary>A player tag of this name makes the player count as verified, whatever the state of the e-mail address.</summary>
    const string OverrideVerifiedStatusTagName = "ForceVerified";

    IEternalContext? EternalContext { get; }
    string TitlePlayerId { get; }
    string MasterAccountId { get; }
    string? DisplayName { get; }
    int PlayerLevel { get; }
    int PlayerExp { get; }
    bool PlayerRegistered { get; }
    bool PlayerVerified { get; }
    FrameTask SetDisplayName(string displayName);
    FrameTask<List<RunReward>> LevelUpAsync();
    FrameTask<IPlayerInventory> GetInventory();
    FrameTask<GetPlayerRoleAndLoadoutResponse> GetRoleAndGear();
    FrameTask SetRoleAndGear(Role role, InventoryItemInstance gearInstance);
    FrameTask<List<RunReward>> GetRunRewardsForMatch(string matchId);
    FrameTask<ItemRunReward> RewardItem(BaseItem item, int quantity, string matchId);
    FrameTask<CurrencyRunReward> RewardCurrency(VirtualCurrency currency, int quantity, string matchId);
    FrameTask<PlayerExpRunReward> RewardPlayerExp(int quantity, string matchId);
    FrameTask<List<IEternalQuestLineContext>> GetAllQuestLineContexts();
    FrameTask<List<IEternalQuestLineContext>> GetQuestLineContexts(List<QuestLine> questLines);
    FrameTask<IEternalQuestLineContext?> GetQuestLineContext(QuestLine questLine);
    FrameTask<IEternalQuestLineContext?> GetQuestLineContext(string contextId);
    FrameTask<IEternalGameEventContext?> GetGameEventContext(string contextId);
    FrameTask<IEternalGameEventContext?> GetGameEventContext(GameEvent gameEvent);
    FrameTask<List<IEternalGameEventContext>> GetAllGameEventContexts();
    FrameTask SaveLoadedState();

    /// <summary>Await it before reading or writing a variable of the persistent player. Idempotent.</summary>
    FrameTask LoadEternalVariables();

    /// <summary>Await it before reading a statistic. Idempotent.</summary>
    FrameTask LoadEternalStatistics();

    /// <summary>The address of the wallet linked to the account, or null.</summary>
    FrameTask<string?> GetLinkedExternalWalletAddressAsync(WalletAddressType walletAddressType) => FrameTask<string?>.FromResult(null);

    FrameTask<ISingleplayerMapContext?> GetCurrentSingleplayerMapAsync();
    FrameTask OnMissionStarted();
    FrameTask OnMissionCompleted();
    FrameTask OnEnemyDefeated();
    FrameTask OnSkillDealtDamage();
    FrameTask OnSkillHeal();
    FrameTask OnSkillBlockDamage();
    FrameTask OnSkillActivated();
    FrameTask OnGearUpgraded();
    FrameTask OnGearExpEarned();
    FrameTask OnPlayerLogin();
    FrameTask OnDistanceTraveled();
}

/*
 * Lets a match work with a player without holding the player's turn. Reads are answered from
 * Known, the latest snapshot, so they don't show updates that are still queued. Changes go through
 * Tell, which hands them to the PlayerStore to run on the real player. Do forgets the resulting
 * task, while Ask waits for it to bring back a result. PlayerStore.Follow starts following the
 * player before it creates this object, and Dispose ends that.
 */
namespace Trailvex.Server;

/// <summary>A match's view of a player. Reads return the last saved state immediately; writes are queued and credited without the match waiting.</summary>
public sealed class RunningPlayer : ActionListener, IEternalPlayerContext, IGrantsRewards, IDisposable
{
    private readonly ServerWorld world;
    /// <summary>
    /// Used for snapshots and for unfollowing only. Updates go by id through world.Players, because
    /// the store also schedules their write.
    /// </summary>
    private readonly ActivePlayer active;
    private bool isOver;

    internal RunningPlayer(ServerWorld world, ActivePlayer active, string titlePlayerId)
    {
        (this.world, this.active, TitlePlayerId) = (world, active, titlePlayerId);
        // Fills the backing field, which the getter falls back on whenever the active player has
        // no snapshot. Follow has waited for the active player before this runs, so a first
        // snapshot is expected here.
        Known = active.Snapshot!;
    }

    public string TitlePlayerId { get; }

    /// <summary>The player has left the match for good: nothing that happens in it is credited any more.</summary>
    internal bool IsWithdrawn { get; set; }

    /// <summary>The player's last saved state. Changes to it are not saved.</summary>
    public ServerPlayer Known => field = active.Snapshot ?? field;

    /// <summary>
    /// Each of these properties asks Known anew, so two reads in a row can come from different
    /// snapshots. Keep Known in a local variable when several values must belong together.
    /// </summary>
    public PlayerProfileSettingsDetail Settings => Known.Account.Settings;
    public IEternalContext EternalContext => world;
    public string MasterAccountId => Known.MasterAccountId;
    public string? DisplayName => Known.DisplayName;
    public int PlayerLevel => Known.PlayerLevel;
    public int PlayerExp => Known.PlayerExp;
    public bool PlayerRegistered => Known.PlayerRegistered;
    public bool PlayerVerified => Known.PlayerVerified;

    /// <summary>Applies all queued updates.</summary>
    public FrameTask SaveLoadedState() => world.Players.Read(TitlePlayerId, _ => true).AsFrameTask();

    /// <summary>
    /// The snapshot is a whole ServerPlayer, whose constructor has loaded variables and statistics,
    /// so nothing is left to do.
    /// </summary>
    public FrameTask LoadEternalVariables() => default;
    public FrameTask LoadEternalStatistics() => default;

    /// <summary>
    /// The task completes when the update has been applied, so awaiting it can take as long as the
    /// store's write delay of five seconds.
    /// </summary>
    public FrameTask SetDisplayName(string displayName) => Tell(player => player.SetDisplayName(displayName));
    public FrameTask SetRoleAndGear(Role role, InventoryItemInstance gearInstance) => Tell(player => player.SetRoleAndGear(role, gearInstance));
    public FrameTask<List<RunReward>> LevelUpAsync() => Ask(player => player.LevelUpAsync());
    public FrameTask<ItemRunReward> RewardItem(BaseItem item, int quantity, string matchId) => Ask(player => player.RewardItem(item, quantity, matchId));
    public FrameTask<CurrencyRunReward> RewardCurrency(VirtualCurrency currency, int quantity, string matchId) =>
        Ask(player => player.RewardCurrency(currency, quantity, matchId));
    public FrameTask<PlayerExpRunReward> RewardPlayerExp(int quantity, string matchId) => Ask(player => player.RewardPlayerExp(quantity, matchId));

    /// <summary>
    /// Built on this view and not taken from Known, because changes to the snapshot's inventory
    /// would not be saved.
    /// </summary>
    public FrameTask<IPlayerInventory> GetInventory() => FrameTask<IPlayerInventory>.FromResult(new RunningInventory(this));
    public FrameTask<GetPlayerRoleAndLoadoutResponse> GetRoleAndGear() => Known.GetRoleAndGear();
    /// <summary>
    /// This reads the database as well as the snapshot: the rewards come from the rewards table,
    /// the experience total from the snapshot's account.
    /// </summary>
    public FrameTask<List<RunReward>> GetRunRewardsForMatch(string matchId) => Known.GetRunRewardsForMatch(matchId);
    public FrameTask<List<IEternalQuestLineContext>> GetAllQuestLineContexts() => Known.GetAllQuestLineContexts();
    public FrameTask<List<IEternalQuestLineContext>> GetQuestLineContexts(List<QuestLine> questLines) => Known.GetQuestLineContexts(questLines);
    public FrameTask<IEternalQuestLineContext?> GetQuestLineContext(QuestLine questLine) => Known.GetQuestLineContext(questLine);
    public FrameTask<IEternalQuestLineContext?> GetQuestLineContext(string contextId) => Known.GetQuestLineContext(contextId);
    public FrameTask<IEternalGameEventContext?> GetGameEventContext(string contextId) => Known.GetGameEventContext(contextId);
    public FrameTask<IEternalGameEventContext?> GetGameEventContext(GameEvent gameEvent) => Known.GetGameEventContext(gameEvent);
    public FrameTask<List<IEternalGameEventContext>> GetAllGameEventContexts() => Known.GetAllGameEventContexts();
    public FrameTask<string?> GetLinkedExternalWalletAddressAsync(WalletAddressType walletAddressType) =>
        Known.GetLinkedExternalWalletAddressAsync(walletAddressType);
    public FrameTask<ISingleplayerMapContext?> GetCurrentSingleplayerMapAsync() => Known.GetCurrentSingleplayerMapAsync();

    public IValue? GetValue(VariableDefinition variableDefinition) => Known.GetValue(variableDefinition);
    /// <summary>
    /// A GetValue right after this can still return the old value, since the change is queued and
    /// reads use the snapshot.
    /// </summary>
    public void SetValue(VariableDefinition variableDefinition, IValue? value) => Do(player => player.SetValue(variableDefinition, value));
    public void SetValues(List<VariableValuePair>? variableValues) => Do(player => player.SetValues(variableValues));

    public void AddStatistic(BuiltInStatistic statistic, double value) => Do(player => player.AddStatistic(statistic, value));
    public void AddStatistic(StatisticDefinition statistic, double value) => Do(player => player.AddStatistic(statistic, value));
    public double GetCurrentStatisticValue(BuiltInStatistic statistic) => Known.GetCurrentStatisticValue(statistic);
    public double GetRecentStatisticValue(BuiltInStatistic statistic) => Known.GetRecentStatisticValue(statistic);
    public StatisticTrend GetStatisticTrend(BuiltInStatistic statistic) => Known.GetStatisticTrend(statistic);
    public double GetCurrentStatisticValue(StatisticDefinition statistic) => Known.GetCurrentStatisticValue(statistic);
    public double GetRecentStatisticValue(StatisticDefinition statistic) => Known.GetRecentStatisticValue(statistic);
    public StatisticTrend GetStatisticTrend(StatisticDefinition statistic) => Known.GetStatisticTrend(statistic);

    public void Dispose()
    {
        // The flag makes a repeated Dispose do nothing, so one Follow is matched by one Unfollow.
        if (!isOver)
            active.Unfollow();
        isOver = true;
    }

    /// <summary>
    /// Events and quests must react on the real player, in a turn. On the snapshot their progress
    /// would be lost.
    /// </summary>
    internal override FrameTask React(PlayerAction action) => Tell(player => player.React(action));

    /// <summary>Queues an update of the player. The task completes when it is credited, and need not be awaited.</summary>
    internal FrameTask Tell(Func<ServerPlayer, FrameTask> update) =>
        IsWithdrawn ? FrameTask.CompletedTask : world.Players.Tell(TitlePlayerId, call => update(call.Player)).AsFrameTask();

    /// <summary>
    /// Runs work on the real player and returns its result. For a withdrawn player Tell runs
    /// nothing, and the result is the default of T, which is null for a list or another class.
    /// </summary>
    internal async FrameTask<T> Ask<T>(Func<ServerPlayer, FrameTask<T>> work)
    {
        T result = default!;
        // Tell's task carries no value, so the lambda leaves the result in the captured variable.
        // It is set only once the await is over.
        await Tell(async player => { result = await work(player); });
        return result;
    }

    /// <summary>
    /// Turns a synchronous change into a queued update that the caller doesn't wait for. The change
    /// runs later, so whatever it captures, such as the list given to SetValues, must stay
    /// unaltered until then.
    /// </summary>
    private void Do(Action<ServerPlayer> change) => Tell(player =>
    {
        change(player);
        return FrameTask.CompletedTask;
    }).Forget();
}

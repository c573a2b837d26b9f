/*
 * Joins the parts of a player's state into one object that match and request code can act on. The
 * constructor loads the parts through one Sql, and most members pass straight on to one of them.
 * Changes stay in memory, where each part notes that it has changed, until Save writes them at the
 * end of the turn. The other pieces of this partial class add gear, levels, rewards, statistics
 * and reactions.
 */
namespace Trailvex.Server;

/// <summary>
/// A player's whole persistent state. Work on it only in a turn that the <see cref="PlayerStore"/> gives.
/// </summary>
public sealed partial class ServerPlayer : ActionListener, IEternalPlayerContext, IGrantsRewards
{
    /// <summary>
    /// A part that is missing here would be passed over by both HasChanges and Save. The order is
    /// also the order of saving.
    /// </summary>
    private readonly PlayerPart[] parts;

    internal ServerPlayer(ServerWorld world, Sql sql, string titlePlayerId)
    {
        World = world;
        TitlePlayerId = titlePlayerId;
        Account = new PlayerAccount(sql, titlePlayerId);
        // Created before the inventory, which receives it and must share it with the reward
        // methods.
        Ledger = new Ledger(titlePlayerId, world.Time);
        Inventory = new ServerInventory(sql, titlePlayerId, world.Content, Ledger);
        Variables = new PlayerVariables(sql, titlePlayerId);
        Statistics = new PlayerStatistics(sql, titlePlayerId, world.Time);
        // The last three parts receive this player while it is still being built. The properties
        // above are set by now, but the Events and Map properties are still null while Quests is
        // constructed, and so is Map while Events is.
        Quests = new PlayerQuests(sql, this);
        Events = new PlayerEvents(sql, this);
        Map = new PlayerMap(sql, this);
        parts = [Account, Ledger, Inventory, Variables, Statistics, Quests, Events, Map];
    }

    public ServerWorld World { get; }
    public string TitlePlayerId { get; }
    public PlayerAccount Account { get; }
    public Ledger Ledger { get; }
    public ServerInventory Inventory { get; }
    public PlayerVariables Variables { get; }
    public PlayerStatistics Statistics { get; }
    public PlayerQuests Quests { get; }
    public PlayerEvents Events { get; }
    public PlayerMap Map { get; }

    public IEternalContext EternalContext => World;
    public string MasterAccountId => Account.AccountId;
    public string? DisplayName => Account.DisplayName;
    public int PlayerLevel => Account.Level;
    public int PlayerExp => Account.Exp;
    public bool PlayerRegistered => Account.IsRegistered;
    public bool PlayerVerified => Account.IsVerified;

    internal bool HasChanges => parts.Any(part => part.HasChanges);

    public FrameTask<IPlayerInventory> GetInventory() => FrameTask<IPlayerInventory>.FromResult(Inventory);

    public FrameTask SetDisplayName(string displayName)
    {
        // What Check returns is stored, which need not be the text passed in. If it throws, the
        // old name stays.
        Account.DisplayName = World.Database.Read(sql => DisplayNames.Check(sql, displayName, TitlePlayerId));
        return default;
    }

    public FrameTask<string?> GetLinkedExternalWalletAddressAsync(WalletAddressType walletAddressType) =>
        FrameTask<string?>.FromResult(Account.WalletAddress);

    public IValue? GetValue(VariableDefinition variableDefinition) => Variables[variableDefinition];

    public void SetValue(VariableDefinition variableDefinition, IValue? value) => Variables[variableDefinition] = value;

    public void SetValues(List<VariableValuePair>? variableValues) => this.SetNamed(variableValues);

    /// <summary>All of it is loaded with the player, and saved at the end of the turn.</summary>
    public FrameTask SaveLoadedState() => default;

    /// <inheritdoc cref="SaveLoadedState"/>
    public FrameTask LoadEternalVariables() => default;

    /// <inheritdoc cref="SaveLoadedState"/>
    public FrameTask LoadEternalStatistics() => default;

    internal void Save(Sql sql)
    {
        // A part without changes returns at once, so saving after a turn that changed nothing
        // writes nothing.
        foreach (var part in parts)
            part.Save(sql);
    }
}

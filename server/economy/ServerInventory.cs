/*
 * Keeps a player's items and currencies in memory, loaded from the items and wallet tables by the
 * constructor. Each changing method alters the in-memory state, remembers which instance or
 * currency it touched and calls Changed; Write later saves just those. A change that is not
 * remembered would be lost at the next load. Grants and removals also go to the ledger, and
 * bundles are broken up into their contents by GrantItem and Unpack calling each other.
 */
using Newtonsoft.Json;

namespace Trailvex.Server;

/// <summary>What a player owns. Every change leaves an entry in the ledger.</summary>
public sealed class ServerInventory : PlayerPart, IPlayerInventory
{
    /// <summary>
    /// The current state, including changes that Write has not stored yet; all reads are answered
    /// from it.
    /// </summary>
    private readonly InMemoryPlayerInventory owned = new();
    /// <summary>
    /// Ids of instances whose rows may differ from memory. As a set, it leads to one write per
    /// instance however often it changed.
    /// </summary>
    private readonly HashSet<string> changedInstances = [];
    private readonly HashSet<VirtualCurrency> changedCurrencies = [];
    private readonly string player;
    private readonly Ledger ledger;

    internal ServerInventory(Sql sql, string titlePlayerId, IGameDataController content, Ledger ledger)
    {
        (player, this.ledger) = (titlePlayerId, ledger);
        // The sorting gives the instances of an item the same sequence on each load.
        var instances = sql.Query(
            "SELECT item, instance, data, quantity FROM items WHERE player = $1 ORDER BY item, instance",
            row => (Item: content.Get<BaseItem>(row.GetString(0)), Id: row.GetString(1), Data: row.Text(2), Quantity: row.Number(3)),
            player);
        // Items that are no longer in the content stay in the table, in case they return.
        foreach (var (item, id, data, quantity) in instances)
            if (item is not null)
                InstancesOf(item).Add(new(item, id, data is null ? null : JsonConvert.DeserializeObject<Dictionary<string, string>>(data), quantity));

        // Currencies missing from the content are skipped here, and their rows stay untouched
        // because Write saves only changed currencies.
        foreach (var (currency, amount) in sql.Query(
            "SELECT currency, amount FROM wallet WHERE player = $1",
            row => (content.Get<VirtualCurrency>(row.GetString(0)), row.GetInt32(1)),
            player))
            if (currency is not null)
                owned.Money[currency] = amount;
    }

    /// <summary>Collectibles are stored with all other items.</summary>
    public bool CustodialNftInventoryLoaded => true;

    public IEnumerable<InventoryItemInstance> All => owned.Items.Values.SelectMany(instances => instances);

    public List<InventoryItemInstance> GetItemInstances(BaseItem item) => owned.GetItemInstances(item);
    public List<InventoryItemInstance> GetItemInstances<Titem>() where Titem : BaseItem => owned.GetItemInstances<Titem>();
    public InventoryItemInstance? GetItemInstance(string itemInstanceId) => owned.GetItemInstance(itemInstanceId);
    public int GetCurrencyAmount(VirtualCurrency currency) => owned.GetCurrencyAmount(currency);
    public Dictionary<VirtualCurrency, int> GetAllCurrencies() => owned.GetAllCurrencies();

    /// <summary>Granting a bundle grants its contents.</summary>
    public async FrameTask<List<InventoryItemInstance>> GrantItem(BaseItem item, string? reason, int quantity)
    {
        // Zero and negative quantities grant nothing, so items can't be removed this way.
        if (quantity < 1)
            return [];
        // The bundle itself is neither stored nor entered in the ledger; its contents come back
        // through this method and are recorded there.
        if (item is Bundle bundle)
            return await Unpack(bundle, reason, quantity);

        var granted = await owned.GrantItem(item, reason, quantity);
        if (item is Gear { IsNft: true })
        {
            // Each new instance gets the NFT mark in its data, and the updated instance replaces
            // the one in the list so that callers see it. Saving is covered by the Note call
            // below.
            for (var i = 0; i < granted.Count; i++)
                granted[i] = (await owned.UpdateItemInstanceData(granted[i].InstanceId!, new() { [InventoryItemInstance.IsNftItemKey] = bool.TrueString }))!;
        }

        // One entry covers the whole grant, even if it is spread over several instances.
        ledger.Add(Ledger.Kind.Item, item.Id, quantity);
        return Note(granted);
    }

    public async FrameTask ConsumeItem(InventoryItemInstance itemInstance, int quantity)
    {
        // Read before consuming, because a used-up instance can no longer be found afterwards. A
        // missing quantity counts as 0 here, which is why Take revokes such instances instead.
        var before = owned.GetItemInstance(itemInstance.InstanceId!)?.Quantity ?? 0;
        await owned.ConsumeItem(itemInstance, quantity);
        // Only an amount that was really there is recorded: with 5 held, consuming 2 notes -2;
        // with 1 held, it notes nothing.
        if (before >= quantity)
            Note(itemInstance, -quantity);
    }

    public async FrameTask RevokeItem(InventoryItemInstance itemInstance)
    {
        // The instance is looked up by its id, so callers may pass a copy from elsewhere. An
        // unknown id changes nothing and leaves no ledger entry.
        if (owned.GetItemInstance(itemInstance.InstanceId!) is not { } stored)
            return;
        await owned.RevokeItem(stored);
        // An instance without a quantity counts as one piece in the ledger.
        Note(stored, -(stored.Quantity ?? 1));
    }

    public async FrameTask<InventoryItemInstance?> UpdateItemInstanceData(string itemInstanceId, Dictionary<string, string?> keyValues)
    {
        var updated = await owned.UpdateItemInstanceData(itemInstanceId, keyValues);
        // Marks the instance so that Write saves its new data. The quantity stays the same, so
        // nothing goes to the ledger.
        changedInstances.Add(itemInstanceId);
        Changed();
        return updated;
    }

    /// <exception cref="Refusal">The balance is too low.</exception>
    public async FrameTask<int> GrantCurrency(VirtualCurrency currency, int amount)
    {
        var balance = GetCurrencyAmount(currency);
        // Adding as long keeps a large grant from wrapping to a negative sum and being refused. A
        // balance of 30 and an amount of -50 give -20 and are refused.
        if (balance + (long)amount < 0)
            throw new Refusal(PlayFabErrorCode.InsufficientFunds, $"Not enough {currency.DisplayNameMany}.");
        // Caps the balance at int.MaxValue: at 2147483600, a grant of 100 shrinks to 47. The
        // ledger then records what was really added. Negative amounts pass unchanged.
        amount = (int)Math.Min(amount, (long)int.MaxValue - balance);
        // Reached with a zero amount or a full balance; neither leaves a ledger entry.
        if (amount == 0)
            return balance;

        ledger.Add(Ledger.Kind.Currency, currency.Id, amount);
        changedCurrencies.Add(currency);
        Changed();
        return await owned.GrantCurrency(currency, amount);
    }

    /// <summary>Consumes a quantity from these instances in order, and returns each one's new state, with a quantity of 0 when it is used up.</summary>
    public async FrameTask<List<InventoryItemInstance>> Take(IEnumerable<InventoryItemInstance> instances, int quantity)
    {
        var taken = new List<InventoryItemInstance>();
        // Works on a copy, because consuming or revoking may alter the list that is being walked.
        foreach (var instance in instances.ToList())
        {
            if (quantity <= 0)
                break;
            // Taking 5 from instances with 3 and 4 uses takes 3 and then 2, leaving 0 and 2. If
            // the instances hold less than asked, all of them are used up without an error, so
            // callers check the total first.
            var part = Math.Min(instance.Quantity ?? 1, quantity);
            if (instance.Quantity is null)
                await RevokeItem(instance);
            else
                await ConsumeItem(instance, part);
            quantity -= part;
            // A used-up instance is no longer found, so an entry with quantity 0 is made for it;
            // TakeSparks tells removed instances from changed ones by that 0.
            taken.Add(GetItemInstance(instance.InstanceId!) ?? new(instance.Item, instance.InstanceId, instance.Data, 0));
        }
        return taken;
    }

    protected override void Write(Sql sql)
    {
        foreach (var id in changedInstances)
        {
            // The state at the time of writing decides: a marked instance that is gone loses its
            // row, any other is inserted or updated. Player and item are left out of the update,
            // as they stay the same for an instance.
            if (GetItemInstance(id) is not { } instance)
                sql.Execute("DELETE FROM items WHERE instance = $1", id);
            else
                sql.Execute(
                    """
                    INSERT INTO items (instance, player, item, quantity, data) VALUES ($1, $2, $3, $4, $5)
                    ON CONFLICT (instance) DO UPDATE SET quantity = excluded.quantity, data = excluded.data
                    """,
                    id, player, instance.ItemId, instance.Quantity, instance.Data.Count == 0 ? null : BaseJsonObject.ToJson(instance.Data));
        }
        // Stores the resulting balance, not the difference, so several changes to a currency need
        // one statement.
        foreach (var currency in changedCurrencies)
            sql.Execute(
                "INSERT INTO wallet (player, currency, amount) VALUES ($1, $2, $3) ON CONFLICT (player, currency) DO UPDATE SET amount = excluded.amount",
                player, currency.Id, GetCurrencyAmount(currency));
        // Not reached if a statement throws, so the changes then stay marked.
        changedInstances.Clear();
        changedCurrencies.Clear();
    }

    private async FrameTask<List<InventoryItemInstance>> Unpack(Bundle bundle, string? reason, int quantity)
    {
        // Keyed by id because the same instance can be returned by more than one grant, such as by
        // a nested bundle; the latest state wins.
        var granted = new Dictionary<string, InventoryItemInstance>();
        // Equal entries are granted together: a bundle of A, A and B opened 3 times grants 6 of A
        // and 3 of B.
        foreach (var content in (bundle.Items ?? []).GroupBy(item => item))
            foreach (var instance in await GrantItem(content.Key, reason, content.Count() * quantity))
                granted[instance.InstanceId!] = instance;
        // Currency grows with the number of bundles too, so 2 bundles of 50 grant 100. It is not
        // part of the returned list.
        foreach (var money in bundle.VirtualCurrencies ?? [])
            await GrantCurrency(money.Currency!, (int)money.Quantity * quantity);
        return [.. granted.Values];
    }

    /// <summary>
    /// A new list is stored in the inventory right away, so what the constructor adds to it is
    /// kept.
    /// </summary>
    private List<InventoryItemInstance> InstancesOf(BaseItem item) =>
        owned.Items.TryGetValue(item, out var instances) ? instances : owned.Items[item] = [];

    /// <summary>
    /// Marks granted instances for Write without a ledger entry, since GrantItem has already made
    /// one for the whole grant.
    /// </summary>
    private List<InventoryItemInstance> Note(List<InventoryItemInstance> instances)
    {
        changedInstances.UnionWith(instances.Select(instance => instance.InstanceId!));
        Changed();
        return instances;
    }

    /// <summary>
    /// Used for removals, with a negative change; unlike the overload for lists, it writes the
    /// ledger entry itself.
    /// </summary>
    private void Note(InventoryItemInstance instance, int change)
    {
        ledger.Add(Ledger.Kind.Item, instance.ItemId, change);
        changedInstances.Add(instance.InstanceId!);
        Changed();
    }
}

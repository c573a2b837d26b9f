/*
 * Keeps a player's inventory in two dictionaries, one for balances and one for item instances
 * grouped by item. Changes take effect before the method returns, and the task it gives is already
 * completed. Consuming, stacking and updating data take the old instance out of its item's list
 * and append a successor with the same id. Instances are therefore found by id, not by reference.
 * There is no locking, so calls must not overlap on several threads.
 */
namespace OskelShared.Package.Model.Economy;

/// <summary>A whole inventory in memory. A changed instance is replaced by a new one at the end of its item's list.</summary>
public class InMemoryPlayerInventory : IPlayerInventory
{
    /// <summary>
    /// Currencies compare by code, so two currency objects with the same code share one balance.
    /// </summary>
    public Dictionary<VirtualCurrency, int> Money { get; } = [];
    public Dictionary<BaseItem, List<InventoryItemInstance>> Items { get; } = [];

    /// <summary>
    /// A copy, so that a caller can loop over it while granting or consuming changes the stored
    /// list.
    /// </summary>
    public List<InventoryItemInstance> GetItemInstances(BaseItem item) => Items.TryGetValue(item, out var instances) ? [.. instances] : [];

    /// <summary>
    /// Derived kinds match too, so asking for BaseItem gives every instance.
    /// </summary>
    public List<InventoryItemInstance> GetItemInstances<Titem>() where Titem : BaseItem =>
        [.. Items.Where(entry => entry.Key is Titem).SelectMany(entry => entry.Value)];

    /// <summary>
    /// Searches all the lists, as nothing is indexed by instance id; null when there is no match.
    /// </summary>
    public InventoryItemInstance? GetItemInstance(string itemInstanceId)
    {
        ArgumentNullException.ThrowIfNull(itemInstanceId);
        return Items.Values.SelectMany(instances => instances).FirstOrDefault(instance => instance.InstanceId == itemInstanceId);
    }

    public int GetCurrencyAmount(VirtualCurrency currency) => Money.GetValueOrDefault(currency);

    public Dictionary<VirtualCurrency, int> GetAllCurrencies() => new(Money);

    /// <summary>
    /// The amount is added to the balance, which counts as 0 for a currency not held yet. Example:
    /// 50 and -20 give 30.
    /// </summary>
    public FrameTask<int> GrantCurrency(VirtualCurrency currency, int amount)
    {
        ArgumentNullException.ThrowIfNull(currency);
        return FrameTask<int>.FromResult(Money[currency] = GetCurrencyAmount(currency) + amount);
    }

    public FrameTask<List<InventoryItemInstance>> GrantItem(BaseItem item, string? reason, int quantity)
    {
        var instances = InstancesOf(item);
        // The order of the cases matters: the empty list must be handled before the stackable
        // case, which takes the first instance. Example for granting 3 of a consumable: with none
        // owned, one instance with 3; with a stackable one of 2 owned, the same id with 5; with a
        // non-stackable one owned, three new instances of 1. Whatever isn't a consumable Item gets
        // one instance without a count per unit.
        return FrameTask<List<InventoryItemInstance>>.FromResult((item, instances) switch
        {
            _ when quantity < 1 => [],
            (Item { Consumable: true }, { Count: 0 }) => Append(instances, [New(item, quantity)]),
            (Item { Consumable: true, Stackable: true }, _) => Append(instances, [TakeFirstWithMore(instances, quantity)]),
            (Item { Consumable: true }, _) => Append(instances, Enumerable.Range(0, quantity).Select(_ => New(item, 1))),
            _ => Append(instances, Enumerable.Range(0, quantity).Select(_ => New(item, null))),
        });
    }

    public FrameTask ConsumeItem(InventoryItemInstance itemInstance, int quantity)
    {
        ArgumentNullException.ThrowIfNull(itemInstance);
        if (quantity < 1)
            throw new ArgumentException("Value cannot be less than 1.", nameof(quantity));
        if (itemInstance.Quantity == null)
            throw new ArgumentException("Item instance is not consumable.", nameof(itemInstance));

        // The caller's instance may be outdated; what is stored decides how much is left.
        var instances = InstancesOf(itemInstance.Item!);
        var stored = instances.Find(itemInstance.Equals);
        // All or nothing: if the instance is gone or holds less than asked, the inventory stays as
        // it is and the task still completes.
        if (stored?.Quantity is { } owned && owned >= quantity)
        {
            instances.Remove(stored);
            // An instance that is used up exactly isn't put back. Example: 5 less 2 leaves the
            // same id with 3, while 5 less 5 leaves none.
            if (owned > quantity)
                instances.Add(new(stored.Item, stored.InstanceId, stored.Data, owned - quantity));
        }

        return FrameTask.CompletedTask;
    }

    public FrameTask RevokeItem(InventoryItemInstance itemInstance)
    {
        ArgumentNullException.ThrowIfNull(itemInstance);
        // Looks the list up without creating one for an unknown item. Remove compares ids, so an
        // outdated instance still removes the stored one.
        if (Items.TryGetValue(itemInstance.Item!, out var instances))
            instances.Remove(itemInstance);
        return FrameTask.CompletedTask;
    }

    public FrameTask<InventoryItemInstance?> UpdateItemInstanceData(string itemInstanceId, Dictionary<string, string?> keyValues)
    {
        var stored = GetItemInstance(itemInstanceId)
            ?? throw new ArgumentException("Item instance id is not present in this player inventory.", nameof(itemInstanceId));

        // Works on a copy, so whoever holds the old instance keeps seeing its old data.
        var data = new Dictionary<string, string>(stored.Data);
        foreach (var (key, value) in keyValues)
            data.SetOrRemove(key.Trim(), value?.Trim());

        var updated = new InventoryItemInstance(stored.Item, stored.InstanceId, data, stored.Quantity);
        var instances = InstancesOf(stored.Item!);
        instances.Remove(stored);
        instances.Add(updated);
        return FrameTask<InventoryItemInstance?>.FromResult(updated);
    }

    /// <summary>
    /// Gives the stored list itself, not a copy, so changes to it reach Items. An unknown item gets
    /// an empty list first.
    /// </summary>
    private List<InventoryItemInstance> InstancesOf(BaseItem item)
    {
        if (!Items.TryGetValue(item, out var instances))
            Items[item] = instances = [];
        return instances;
    }

    /// <summary>
    /// The id is the first 16 of a new GUID's 32 hex digits, in capitals.
    /// </summary>
    private static InventoryItemInstance New(BaseItem item, int? quantity) =>
        new(item, Guid.NewGuid().ToString("N").ToUpperInvariant()[..16], null, quantity);

    /// <summary>
    /// Needs a list that isn't empty. The successor isn't in the list yet; the caller has to append
    /// it.
    /// </summary>
    private static InventoryItemInstance TakeFirstWithMore(List<InventoryItemInstance> instances, int quantity)
    {
        var first = instances[0];
        instances.RemoveAt(0);
        return new(first.Item, first.InstanceId, first.Data, (first.Quantity ?? 0) + quantity);
    }

    /// <summary>
    /// Builds the instances once, before storing them. Enumerating a lazy sequence twice would
    /// create new ids the second time, and the result would no longer match what is stored.
    /// </summary>
    private static List<InventoryItemInstance> Append(List<InventoryItemInstance> instances, IEnumerable<InventoryItemInstance> added)
    {
        List<InventoryItemInstance> result = [.. added];
        instances.AddRange(result);
        return result;
    }
}

namespace OskelShared.Package.Model.Economy;

/// <summary>What a player owns, for the rules engine to read and change.</summary>
public interface IPlayerInventory
{
    /// <summary>Whether the gear of the player's custodial wallet is here as well; without it, it may be missing.</summary>
    bool CustodialNftInventoryLoaded => false;

    FrameTask InitAsync() => FrameTask.CompletedTask;

    List<InventoryItemInstance> GetItemInstances(BaseItem item);

    /// <summary>The instances of every item of that kind.</summary>
    List<InventoryItemInstance> GetItemInstances<Titem>() where Titem : BaseItem;

    int GetCurrencyAmount(VirtualCurrency currency);

    /// <summary>Gives the instances that were created or changed.</summary>
    FrameTask<List<InventoryItemInstance>> GrantItem(BaseItem item, string? reason, int quantity);

    /// <summary>Removes the instance, whatever its quantity.</summary>
    FrameTask RevokeItem(InventoryItemInstance itemInstance);

    /// <summary>Reduces the instance's quantity.</summary>
    FrameTask ConsumeItem(InventoryItemInstance itemInstance, int quantity);

    /// <summary>Changes some of an instance's data and returns the new instance; a null value removes its key.</summary>
    FrameTask<InventoryItemInstance?> UpdateItemInstanceData(string itemInstanceId, Dictionary<string, string?> keyValues);

    /// <summary>Changes a balance, up or down, and gives the new one.</summary>
    FrameTask<int> GrantCurrency(VirtualCurrency currency, int amount);

    InventoryItemInstance? GetItemInstance(string itemInstanceId);

    Dictionary<VirtualCurrency, int> GetAllCurrencies();
}

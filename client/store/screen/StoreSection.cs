namespace Trailvex.Client.Store;

/// <summary>A group of cards in the store.</summary>
public class StoreSection : Component
{
    internal StoreItem[] storeItems = [];

    /// <summary>Redraws the section's cards.</summary>
    public virtual void Initialize(StorePVC storePanel)
    {
        foreach (var item in storeItems)
            item.Initialize(storePanel);
    }
}

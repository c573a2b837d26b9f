namespace Trailvex.Client.Store;

/// <summary>Lookups in the authored maps of the purchase modals.</summary>
internal static class PurchaseModalMaps
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PurchaseModalMaps));

    /// <summary>Null, with an error in the log, when the map lacks the key: a content error must not stop a modal that the player has to close.</summary>
    public static TValue? FindOrLog<TKey, TValue>(this Dictionary<TKey, TValue> map, TKey key) where TKey : notnull
    {
        if (!map.TryGetValue(key, out var value))
            log.Error($"{map.GetType().Name} has no entry for {key}.");
        return value;
    }
}

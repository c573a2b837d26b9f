/*
 * Spawns rows of different kinds into one list, keeping a pool for each template in use.
 * CreateOrUpdateFromPool looks up the key's template in Map, creates its pool on first use and
 * lets the base class add the row to AllEntries. Map must hold the key beforehand, or the call
 * throws.
 */
namespace Trailvex.Client.UI;

/// <summary>A list with several row templates, each selected by a key.</summary>
public class KeyedListHandler<T> : ListHandler where T : EngineObject
{
    internal List<KeyPair> Map = [];

    private readonly List<Pool> pools = [];

    public override bool overridesTemplateUsage => true;

    /// <summary>Adds a row from the template that <see cref="Map"/> has for the key.</summary>
    public virtual ListItem CreateOrUpdateFromPool(T key)
    {
        if (GetPoolFromKey(key) is not { } pool)
        {
            var pair = Get(key) ?? throw new ArgumentException($"The list {Name} has no row for {key.Name}.", nameof(key));
            pools.Add(pool = new(pair.Template));
        }

        return base.CreateOrUpdateFromPool(pool);
    }

    public KeyPair? Get(T key) => Map.Find(pair => pair.Key == key);

    /// <summary>
    /// Pools are matched by template, so keys with the same template share one. Null means either
    /// an unknown key or a pool not yet created.
    /// </summary>
    public Pool? GetPoolFromKey(T key) => Get(key) is { } pair ? pools.Find(pool => pool.Template == pair.Template) : null;

    public override void DespawnAll()
    {
        foreach (var pool in pools)
            pool.DespawnAll();
        AllEntries.Clear();
    }

    /// <summary>
    /// Rows leave this list together, through DespawnAll; a row's own Despawn also ends here and
    /// throws.
    /// </summary>
    public override void Despawn(ListItem entity) =>
        throw new NotImplementedException("Single entry removal is not implimented yet, feel free to add it!");

    public record KeyPair(T Key, ListItem Template);
}

namespace Trailvex.Client.UI;

/// <summary>Base of every list: spawns its rows from a pool of copies of a template.</summary>
public class ListHandler : Component
{
    internal ListItem template = null!;
    internal SpawningMode spawningMode = SpawningMode.Bottom;

    /// <summary>How many children stay before new rows (TopSkipFirst) or after them (BottomSkipLast).</summary>
    internal int skipAmount;

    private Pool? pool;

    /// <summary>The parent of the rows: the list's own rectangle unless another is set.</summary>
    public RectTransform ContentRoot { get => field ?? Transform; set; }

    /// <summary>The rows in spawn order, which may differ from their order on screen.</summary>
    public List<ListItem> AllEntries { get; } = [];

    public virtual bool overridesTemplateUsage => false;

    /// <summary>For layouts: makes <paramref name="content"/> the rows' parent and <typeparamref name="TItem"/> their template.</summary>
    internal Element FillWith<TItem>(Element content) where TItem : ListItem, ILayout<TItem>, new()
    {
        (ContentRoot, template) = (content.Transform, Ui.Template<TItem>());
        return content;
    }

    /// <summary>Adds a row.</summary>
    /// <param name="pool">Null to use the list's own pool.</param>
    public virtual ListItem CreateOrUpdateFromPool(Pool? pool = null)
    {
        var item = (pool ?? (this.pool ??= new(template))).Spawn<ListItem>(ContentRoot)!;
        AllEntries.Add(item);
        (item.ListHandler, item.Index) = (this, AllEntries.Count - 1);
        item.Transform.SiblingIndex = spawningMode switch
        {
            SpawningMode.Top => 0,
            SpawningMode.BottomSkipLast => Math.Max(0, ContentRoot.ChildCount - skipAmount - 1),
            SpawningMode.TopSkipFirst => skipAmount,
            _ => ContentRoot.ChildCount - 1,
        };
        return item;
    }

    public virtual void DespawnAll()
    {
        pool?.DespawnAll();
        AllEntries.Clear();
    }

    public virtual void Despawn(ListItem entity)
    {
        pool?.Despawn(entity);
        AllEntries.Remove(entity);
    }

    public void ResetScrollPosition() => ContentRoot.Position = ContentRoot.Position with
    {
        Y = spawningMode == SpawningMode.Bottom ? ContentRoot.OffsetMax.Y : 0,
    };

    /// <summary>A development hook for adding a sample row. Does nothing by default.</summary>
    public virtual void SpawnDevListItem() { }

    public enum SpawningMode
    {
        Top = 0,
        Bottom = 1,
        BottomSkipLast = 2,
        TopSkipFirst = 3,
    }
}

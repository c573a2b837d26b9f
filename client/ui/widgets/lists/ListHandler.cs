namespace Trailvex.Client.UI;

/// <summary>Base of every list of rows: copies them from a template and keeps them for the next time.</summary>
public class ListHandler : Component
{
    internal ListItem template = null!;
    internal SpawningMode spawningMode = SpawningMode.Bottom;

    /// <summary>How many children stay in front of new rows, or behind them.</summary>
    internal int skipAmount;

    private Pool? pool;

    /// <summary>The parent of the rows: the list's own rectangle unless another is set.</summary>
    public RectTransform ContentRoot { get => field ?? Transform; set; }

    /// <summary>In the order in which they came, whatever their place on the screen.</summary>
    public List<ListItem> AllEntries { get; } = [];

    public virtual bool overridesTemplateUsage => false;

    /// <summary>For layouts: the list adds rows of this kind to that row, column or grid.</summary>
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

    /// <summary>For a row to try the list with.</summary>
    public virtual void SpawnDevListItem() { }

    public enum SpawningMode
    {
        Top = 0,
        Bottom = 1,
        BottomSkipLast = 2,
        TopSkipFirst = 3,
    }
}

namespace Trailvex.Client.UI;

/// <summary>Base of the rows that a <see cref="Client.ListHandler"/> fills its list with.</summary>
public class ListItem : PoolableSceneObject
{
    private static readonly string nobody = Guid.Empty.ToString();

    internal string? id;

    /// <summary>The list that it is in.</summary>
    public ListHandler ListHandler { get; set; } = null!;

    /// <summary>Its number when it came in; it keeps it when others go.</summary>
    public int Index { get; set; }

    /// <summary>All rows without one have the same.</summary>
    public virtual string Id
    {
        get => string.IsNullOrEmpty(id) ? id = nobody : id;
        set => id = value;
    }

    public override void Despawn() => ListHandler.Despawn(this);
}

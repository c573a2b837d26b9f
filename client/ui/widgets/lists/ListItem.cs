using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Client.UI;

/// <summary>Base of the rows of a <see cref="UI.ListHandler"/>.</summary>
public class ListItem : PoolableSceneObject
{
    private static readonly string nobody = Guid.Empty.ToString();

    internal string? id;

    /// <summary>The list that spawned this row.</summary>
    public ListHandler ListHandler { get; set; } = null!;

    /// <summary>The row's index when it was spawned; not updated when other rows are removed.</summary>
    public int Index { get; set; }

    /// <summary>Defaults to the empty GUID, so rows without an id compare equal by it.</summary>
    public virtual string Id
    {
        get => string.IsNullOrEmpty(id) ? id = nobody : id;
        set => id = value;
    }

    public override void Despawn() => ListHandler.Despawn(this);

    /// <summary>For a row that forwards its selection to its list. Logs a warning when the list is of another kind.</summary>
    protected bool TryGetListHandler<T>([NotNullWhen(true)] out T? list) where T : ListHandler
    {
        list = ListHandler as T;
        if (list == null)
            LogManager.GetLogger(GetType().Name).Warn($"Trying to select item but {ListHandler.GetType().Name} list handler is not supported");
        return list != null;
    }
}

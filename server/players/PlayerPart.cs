namespace Trailvex.Server;

/// <summary>A part of a player's state that is kept in memory and written when it has changed.</summary>
public abstract class PlayerPart
{
    private bool hasChanged;

    internal virtual bool HasChanges => hasChanged;

    internal void Save(Sql sql)
    {
        if (!HasChanges)
            return;
        Write(sql);
        hasChanged = false;
    }

    protected abstract void Write(Sql sql);

    protected void Changed() => hasChanged = true;

    /// <summary>Clears the changed flag after loading from the database.</summary>
    protected void Loaded() => hasChanged = false;

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Changed();
    }
}

namespace Trailvex.Server;

/// <summary>A write transaction, rolled back when disposed without <see cref="Commit"/>.</summary>
public sealed class WriteTransaction : IDisposable
{
    private readonly Action end;
    internal WriteTransaction(Sql sql, Action end)
    {
        (Sql, this.end) = (sql, end);
        Sql.Execute("BEGIN IMMEDIATE");
    }

    public Sql Sql { get; }

    public void Commit() => Sql.Execute("COMMIT");

    public void Dispose()
    {
        try
        {
            // A full disk may have rolled it back already.
            if (Sql.IsInTransaction)
                Sql.Execute("ROLLBACK");
        }
        finally
        {
            end();
        }
    }
}

namespace Trailvex.Server;

/// <summary>Everything written until <see cref="Commit"/>, or nothing.</summary>
public sealed class WriteTransaction : IDisposable
{
    private readonly SemaphoreSlim turn;
    internal WriteTransaction(Sql sql, SemaphoreSlim turn)
    {
        (Sql, this.turn) = (sql, turn);
        Sql.Execute("BEGIN IMMEDIATE");
    }

    public Sql Sql { get; }

    public void Commit() => Sql.Execute("COMMIT");

    public void Dispose()
    {
        try
        {
            // A full disk may have ended it already.
            if (Sql.IsInTransaction)
                Sql.Execute("ROLLBACK");
        }
        finally
        {
            turn.Release();
        }
    }
}

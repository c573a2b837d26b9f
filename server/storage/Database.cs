using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Trailvex.Server;

/// <summary>The service's SQLite database: concurrent readers, one writer.</summary>
public sealed class Database : IDisposable
{
    private readonly ConcurrentBag<Sql> readers = [];
    private readonly SemaphoreSlim writing = new(1);
    private readonly FileStream claim;
    private readonly string file;
    private Thread? writingThread;
    private readonly Sql writer;

    /// <exception cref="IOException">Another service uses the folder, or the file in it can't be served.</exception>
    public Database(string folder)
    {
        OwnerOnly.PrepareDataFolder(folder);
        claim = Claim(folder);
        file = Path.GetFullPath(Path.Combine(folder, "service.db"));
        try
        {
            if (File.Exists(file))
                DatabaseCheck.Run(file);
            else
                File.WriteAllBytes(file, []);
            // SQLite gives its journal files the permissions of this one.
            OwnerOnly.Restrict(new FileInfo(file));
            writer = new Sql(file, readOnly: false);
            writer.Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON");
            Migrations.Apply(writer);
        }
        catch (Exception error)
        {
            writer?.Dispose();
            claim.Dispose();
            if (error is SqliteException)
                throw new IOException($"The database {file} can't be written ({error.Message.TrimEnd('.')}).", error);
            throw;
        }
    }

    /// <summary>Reads what has been committed.</summary>
    public T Read<T>(Func<Sql, T> work)
    {
        if (!readers.TryTake(out var reader))
            reader = new Sql(file, readOnly: true);
        try
        {
            return work(reader);
        }
        finally
        {
            readers.Add(reader);
        }
    }

    /// <summary>Begins a write transaction. It waits for the current writer, and blocks all others until it is disposed.</summary>
    public WriteTransaction BeginWrite()
    {
        if (writingThread == Thread.CurrentThread)
            throw new InvalidOperationException("This work writes already: it would wait for itself.");
        writing.Wait();
        writingThread = Thread.CurrentThread;
        try
        {
            return new WriteTransaction(writer, EndWrite);
        }
        catch
        {
            EndWrite();
            throw;
        }
    }

    /// <summary>Runs work in a transaction: commits when it returns, rolls back when it throws.</summary>
    public T Write<T>(Func<Sql, T> work)
    {
        using var transaction = BeginWrite();
        var result = work(transaction.Sql);
        transaction.Commit();
        return result;
    }

    /// <summary>True for a transient database error; false for a constraint violation.</summary>
    public static bool IsOutage(Exception error) => error is SqliteException { SqliteErrorCode: not raw.SQLITE_CONSTRAINT };

    private void EndWrite()
    {
        writingThread = null;
        writing.Release();
    }

    public void Dispose()
    {
        writing.Wait();
        while (readers.TryTake(out var reader))
            reader.Dispose();
        writer.Dispose();
        claim.Dispose();
    }

    /// <summary>Locks the data folder. Services cache players in memory, so two on the same data would overwrite each other's changes.</summary>
    private static FileStream Claim(string folder)
    {
        try
        {
            return new FileStream(Path.Combine(folder, "service.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException taken)
        {
            throw new IOException($"Another game service uses {Path.GetFullPath(folder)}.", taken);
        }
    }
}

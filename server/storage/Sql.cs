/*
 * Keeps one SQLite connection and a cache of commands keyed by statement text. Execute, Query,
 * First and Count go through Prepare, which binds the values to the cached command, while Run
 * bypasses the cache for scripts. Because a command is reused, a read callback must not run the
 * same statement text that it is being called from.
 */
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Trailvex.Server;

/// <summary>One connection to the database. Statements number their parameters $1, $2, and so on. For one thread at a time.</summary>
public sealed class Sql : IDisposable
{
    private readonly Dictionary<string, SqliteCommand> prepared = [];
    private readonly SqliteConnection connection;

    internal Sql(string file, bool readOnly)
    {
        // With pooling off, Dispose closes the file itself instead of handing the connection back
        // to a pool.
        connection = new(new SqliteConnectionStringBuilder
        {
            DataSource = file,
            Mode = readOnly ? SqliteOpenMode.ReadOnly : SqliteOpenMode.ReadWriteCreate,
            Pooling = false,
            ForeignKeys = true,
            DefaultTimeout = 5,
        }.ToString());
        try
        {
            connection.Open();
            // SQLite then waits up to five seconds for another connection's lock before it reports
            // the database as busy.
            Run("PRAGMA busy_timeout = 5000");
        }
        catch
        {
            // A using statement never receives an object whose constructor threw, so the
            // connection has to be closed here.
            connection.Dispose();
            throw;
        }
    }

    /// <summary>
    /// SQLite turns autocommit off between BEGIN and the end of the transaction, so 0 means one is
    /// open.
    /// </summary>
    internal bool IsInTransaction => raw.sqlite3_get_autocommit(connection.Handle) == 0;

    public int Execute(string statement, params ReadOnlySpan<object?> values) => Prepare(statement, values).ExecuteNonQuery();

    public List<T> Query<T>(string statement, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values)
    {
        using var reader = Prepare(statement, values).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(read(reader));
        return rows;
    }

    /// <summary>The first row, or default when there is none.</summary>
    public T? First<T>(string statement, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values)
    {
        // Disposing the reader after one row frees the cached command for its next use.
        using var reader = Prepare(statement, values).ExecuteReader();
        return reader.Read() ? read(reader) : default;
    }

    /// <summary>
    /// No row and a NULL value both count as 0, as with a SUM over no rows.
    /// </summary>
    public long Count(string statement, params ReadOnlySpan<object?> values) =>
        Convert.ToInt64(Prepare(statement, values).ExecuteScalar() is { } value and not DBNull ? value : 0L);

    /// <summary>Runs a script of several statements.</summary>
    internal void Run(string script)
    {
        using var command = connection.CreateCommand();
        command.CommandText = script;
        command.ExecuteNonQuery();
    }

    public void Dispose()
    {
        foreach (var command in prepared.Values)
            command.Dispose();
        connection.Dispose();
    }

    private SqliteCommand Prepare(string statement, ReadOnlySpan<object?> values)
    {
        if (!prepared.TryGetValue(statement, out var command))
        {
            command = connection.CreateCommand();
            command.CommandText = statement;
            // Parameters are created once, from the first call's values, so later calls with the
            // same text must pass as many. Two values make $1 and $2, at positions 0 and 1.
            for (var i = 1; i <= values.Length; i++)
                command.Parameters.Add(new SqliteParameter { ParameterName = "$" + i });
            prepared.Add(statement, command);
        }
        // SqliteParameter refuses a plain null, and times become Unix milliseconds, the form that
        // SqlRows.Time reads back.
        for (var i = 0; i < values.Length; i++)
            command.Parameters[i].Value = values[i] switch
            {
                null => DBNull.Value,
                DateTimeOffset time => time.ToUnixTimeMilliseconds(),
                var value => value,
            };
        return command;
    }
}

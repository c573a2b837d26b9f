using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Trailvex.Server;

/// <summary>Checks an existing database file before the service writes to it.</summary>
internal static class DatabaseCheck
{
    /// <exception cref="IOException">The file can't be served; the message is one sentence for whoever started the service.</exception>
    public static void Run(string file)
    {
        try
        {
            using var sql = new Sql(file, readOnly: true);
            var version = sql.Count("PRAGMA user_version");
            if (version > Migrations.Latest)
                throw new IOException($"The database {file} was written by a newer version of the game and has been left as it is.");
            if (sql.First("PRAGMA quick_check(1)", row => row.GetString(0)) != "ok" || !HasTablesOf(version, sql))
                throw Damaged(file, null);
        }
        catch (SqliteException error)
        {
            throw error.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB or raw.SQLITE_ERROR
                ? Damaged(file, error)
                : new IOException($"The database {file} can't be read ({error.Message.TrimEnd('.')}).", error);
        }
    }

    /// <summary>An operator may add tables, but version 0 with tables is some other program's file.</summary>
    private static bool HasTablesOf(long version, Sql sql)
    {
        using var model = new Sql(":memory:", readOnly: false);
        Migrations.Apply(model, upTo: version);
        return version > 0 ? !ColumnsOf(model).Except(ColumnsOf(sql)).Any() : ColumnsOf(sql).Count == 0;
    }

    private static List<string> ColumnsOf(Sql sql) => sql.Query(
        "SELECT t.name || '.' || c.name FROM sqlite_schema t, pragma_table_info(t.name) c WHERE t.type = 'table'", row => row.GetString(0));

    private static IOException Damaged(string file, Exception? cause) => new($"The database {file} is damaged and has been left as it is.", cause);
}

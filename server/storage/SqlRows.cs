/*
 * Reads columns that may be NULL, and times kept as the Unix milliseconds that Sql writes for a
 * DateTimeOffset.
 */
using Microsoft.Data.Sqlite;

namespace Trailvex.Server;

internal static class SqlRows
{
    public static string? Text(this SqliteDataReader row, int column) => row.IsDBNull(column) ? null : row.GetString(column);

    public static int? Number(this SqliteDataReader row, int column) => row.IsDBNull(column) ? null : row.GetInt32(column);

    /// <summary>
    /// The offset comes back as zero, since the stored number holds just the instant.
    /// </summary>
    public static DateTimeOffset Time(this SqliteDataReader row, int column) => DateTimeOffset.FromUnixTimeMilliseconds(row.GetInt64(column));

    public static DateTimeOffset? TimeOrNone(this SqliteDataReader row, int column) => row.IsDBNull(column) ? null : row.Time(column);
}

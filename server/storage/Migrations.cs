/*
 * Finds the numbered SQL scripts among the assembly's embedded resources and runs those above the
 * file's user_version in rising order, up to an optional limit.
 */
using System.Globalization;

namespace Trailvex.Server;

/// <summary>Brings a database file up to date: each numbered script once, in its own transaction.</summary>
internal static class Migrations
{
    /// <summary>
    /// Integer keys put script 10 after 9, where sorting by name would put it before 2; two scripts
    /// with the same number throw.
    /// </summary>
    private static readonly SortedDictionary<int, string> scripts = new(typeof(Migrations).Assembly.GetManifestResourceNames()
        .Where(name => char.IsAsciiDigit(name[0]))
        .ToDictionary(name => int.Parse(name[..name.IndexOf('-')], CultureInfo.InvariantCulture)));

    public static int Latest => scripts.Keys.Last();

    public static void Apply(Sql sql, long upTo = long.MaxValue)
    {
        var done = sql.Count("PRAGMA user_version");
        foreach (var (number, name) in scripts.Where(script => script.Key > done && script.Key <= upTo))
        {
            using var script = new StreamReader(typeof(Migrations).Assembly.GetManifestResourceStream(name)!);
            sql.Run($"BEGIN IMMEDIATE; {script.ReadToEnd()} PRAGMA user_version = {number}; COMMIT");
        }
    }
}

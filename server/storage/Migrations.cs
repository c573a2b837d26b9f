namespace Trailvex.Server;

/// <summary>Brings a database file up to date: each numbered script once, in its own transaction.</summary>
internal static class Migrations
{
    public static void Apply(Sql sql)
    {
        var assembly = typeof(Migrations).Assembly;
        var done = sql.Count("PRAGMA user_version");
        foreach (var name in assembly.GetManifestResourceNames().Where(name => char.IsAsciiDigit(name[0])).Order(StringComparer.Ordinal))
        {
            var number = int.Parse(name[..name.IndexOf('-')]);
            if (number <= done)
                continue;
            using var script = new StreamReader(assembly.GetManifestResourceStream(name)!);
            sql.Run($"BEGIN IMMEDIATE; {script.ReadToEnd()} PRAGMA user_version = {number}; COMMIT");
        }
    }
}

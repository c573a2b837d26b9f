namespace Trailvex.Server;

/// <summary>Records everything that a player has received and spent, and why. For each asset the entries add up to what the player owns.</summary>
public sealed class Ledger(string player, TimeProvider time) : PlayerPart
{
    private readonly List<Entry> added = [];

    public enum Kind { Item, Currency, Exp }

    /// <summary>The source recorded in new entries: usually the name of a function.</summary>
    public string Source { get; set; } = "";

    /// <summary>The match recorded in new entries, or null.</summary>
    public string? MatchId { get; set; }

    /// <summary>The id of the latest entry.</summary>
    public string? LastId { get; private set; }

    /// <param name="quantity">Negative for what is spent.</param>
    public void Add(Kind kind, string? assetId, int quantity)
    {
        var entry = new Entry(Guid.NewGuid().ToString(), kind, assetId, quantity, Source, MatchId, time.GetUtcNow());
        added.Add(entry);
        LastId = entry.Id;
        Changed();
    }

    protected override void Write(Sql sql)
    {
        foreach (var entry in added)
            sql.Execute(
                "INSERT INTO rewards (id, player, match, source, kind, asset, quantity, time) VALUES ($1, $2, $3, $4, $5, $6, $7, $8)",
                entry.Id, player, entry.MatchId, entry.Source, entry.Kind.ToString(), entry.AssetId, entry.Quantity, entry.Time);
        added.Clear();
    }

    private sealed record Entry(string Id, Kind Kind, string? AssetId, int Quantity, string Source, string? MatchId, DateTimeOffset Time);
}

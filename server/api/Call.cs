namespace Trailvex.Server;

/// <summary>One turn with a player's state: what it changes and writes is committed together, or not at all.</summary>
public sealed class Call : IDisposable
{
    private WriteTransaction? transaction;

    internal Call(ServerWorld world, ServerPlayer player) => (World, Player) = (world, player);

    public ServerWorld World { get; }
    public ServerPlayer Player { get; }
    public DateTimeOffset Now => World.Now;

    /// <summary>For tables beside the player's own state. From the first use on all other writers wait, so take it late.</summary>
    public Sql Sql => (transaction ??= World.Database.BeginWrite()).Sql;

    /// <summary>Notes that the player has had something that nobody gets twice.</summary>
    /// <exception cref="Refusal">The player has had it already.</exception>
    public void ClaimOnce(string claim)
    {
        if (Sql.Execute("INSERT OR IGNORE INTO claims (player, claim, time) VALUES ($1, $2, $3)", Player.TitlePlayerId, claim, Now) == 0)
            throw new Refusal(PlayFabErrorCode.InvalidRequest, "This has been claimed already.");
    }

    internal bool HasChanges => transaction != null || Player.HasChanges;

    /// <summary>Writes what has changed. It stands when it is committed.</summary>
    internal void Save()
    {
        if (HasChanges)
            Player.Save(Sql);
    }

    internal void Commit() => transaction?.Commit();

    void IDisposable.Dispose() => transaction?.Dispose();
}

namespace Trailvex.Server;

/// <summary>One turn of exclusive access to a player's state. Its changes are committed in one transaction, or not at all.</summary>
public sealed class Call : IDisposable
{
    private WriteTransaction? transaction;

    internal Call(ServerWorld world, ServerPlayer player) => (World, Player) = (world, player);

    public ServerWorld World { get; }
    public ServerPlayer Player { get; }
    public DateTimeOffset Now => World.Now;

    /// <summary>For tables outside the player's own state. The first use begins the write transaction and blocks other writers, so use it late.</summary>
    public Sql Sql => (transaction ??= World.Database.BeginWrite()).Sql;

    /// <summary>Records a one-time claim for the player.</summary>
    /// <exception cref="Refusal">The player has already made this claim.</exception>
    public void ClaimOnce(string claim)
    {
        if (Sql.Execute("INSERT OR IGNORE INTO claims (player, claim, time) VALUES ($1, $2, $3)", Player.TitlePlayerId, claim, Now) == 0)
            throw new Refusal(PlayFabErrorCode.InvalidRequest, "This has been claimed already.");
    }

    internal bool HasChanges => transaction != null || Player.HasChanges;

    /// <summary>Writes the changes into the transaction, without committing it.</summary>
    internal void Save()
    {
        if (HasChanges)
            Player.Save(Sql);
    }

    internal void Commit() => transaction?.Commit();

    void IDisposable.Dispose() => transaction?.Dispose();
}

namespace OskelShared.Package.Rules;

/// <summary>
/// What a player receives, and how much. Applying a reward computes what is due, but grants it only to players that implement
/// <see cref="IGrantsRewards"/>, as the game service's do; for others it is only traced.
/// </summary>
public abstract class BaseReward
{
    [DynamicContext, NumericValue] public IValue? Quantity = new IntValue(1);

    /// <summary>Applies the reward to a player of a battle. The grant is registered as a task of the battle and not awaited.</summary>
    public virtual void ApplyReward(IPlayerContext playerCtx)
    {
        using var trace = Tracelog.Current.StartNewContext(GetType().Name);
        var player = playerCtx.EternalPlayerContext;
        if (CreateRunRewardDetail(playerCtx, player) is not { } due)
            return;

        if (player is IGrantsRewards)
            playerCtx.GameContext.Register(Grant(player, due, playerCtx.GameContext?.MatchId ?? ""), $"{playerCtx.TitleEntityId} {GetType().Name}");
        else
            LogAsNotGranted(due);
    }

    /// <summary>Returns the granted reward; null when nothing was granted.</summary>
    public virtual FrameTask<RunReward?> ApplyReward(IEternalPlayerContext eternalPlayerCtx) => Apply(eternalPlayerCtx, eternalPlayerCtx);

    /// <inheritdoc cref="ApplyReward(IEternalPlayerContext)"/>
    public virtual FrameTask<RunReward?> ApplyReward(IEternalGameEventContext gameEventCtx) => Apply(gameEventCtx, gameEventCtx.Owner);

    /// <inheritdoc cref="ApplyReward(IEternalPlayerContext)"/>
    public virtual FrameTask<RunReward?> ApplyReward(IEternalGameEventTaskContext gameEventTaskCtx) =>
        Apply(gameEventTaskCtx, gameEventTaskCtx.Event?.Owner);

    /// <summary>What the player is due, as a record; null when nothing is due.</summary>
    public abstract RunReward? CreateRunRewardDetail<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx)
        where Tcontext : class;

    /// <inheritdoc cref="CreateRunRewardDetail"/>
    public abstract FrameTask<RunReward?> CreateRunRewardDetailAsync<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx)
        where Tcontext : class;

    public int ResolveQuantity<Tcontext>(Tcontext ctx) where Tcontext : class => ProvideFor(Quantity, ctx).AsIntOrZero();

    public async FrameTask<int> ResolveQuantityAsync<Tcontext>(Tcontext ctx) where Tcontext : class =>
        (await Quantity.ProvideInAsync(ctx)).AsIntOrZero();

    /// <param name="player">The recipient.</param>
    /// <param name="due">The record that this reward has made.</param>
    /// <param name="matchId">The run it was earned in; empty outside a run.</param>
    protected abstract FrameTask<RunReward?> Grant(IEternalPlayerContext player, RunReward due, string matchId);

    protected abstract void LogAsNotGranted(RunReward due);

    /// <summary>Evaluates a value; a battle's player is passed as a character context, the type that values support.</summary>
    protected static IValue? ProvideFor<Tcontext>(IValue? value, Tcontext context) where Tcontext : class =>
        context is ICharacterContext character ? value.ProvideIn(character) : value.ProvideIn(context);

    /// <summary>The check common to all rewards: there is a recipient, and the quantity is at least 1.</summary>
    /// <param name="what">The reward's name in the trace.</param>
    protected bool TryDueQuantity<Tcontext>(Tcontext context, IEternalPlayerContext? player, string what, out int quantity) where Tcontext : class
    {
        quantity = 0;
        return HasReceiver(player) && IsAtLeastOne(quantity = ResolveQuantity(context), what);
    }

    /// <inheritdoc cref="TryDueQuantity"/>
    protected async FrameTask<(bool, int)> TryDueQuantityAsync<Tcontext>(Tcontext context, IEternalPlayerContext? player, string what) where Tcontext : class
    {
        if (!HasReceiver(player))
            return (false, 0);
        var quantity = await ResolveQuantityAsync(context);
        return (IsAtLeastOne(quantity, what), quantity);
    }

    private static bool HasReceiver(IEternalPlayerContext? player)
    {
        if (player == null)
            Tracelog.Current.Log("Cannot grant reward when eternal player context is null.");
        return player != null;
    }

    private static bool IsAtLeastOne(int quantity, string what)
    {
        if (quantity < 1)
            Tracelog.Current.Log($"Not rewarding {what} because quantity < 1");
        return quantity >= 1;
    }

    private async FrameTask<RunReward?> Apply<Tcontext>(Tcontext context, IEternalPlayerContext? player) where Tcontext : class
    {
        using var trace = Tracelog.Current.StartNewContext(GetType().Name);
        if (await CreateRunRewardDetailAsync(context, player) is not { } due)
            return null;
        if (player is IGrantsRewards)
            return await Grant(player, due, "");

        LogAsNotGranted(due);
        return null;
    }
}

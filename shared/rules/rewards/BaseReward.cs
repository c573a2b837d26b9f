namespace OskelShared.Package.Rules;

/// <summary>
/// What a player receives, and how much of it. Applying a reward works out what is due. Only the game service grants
/// it, to players that carry <see cref="IGrantsRewards"/>; for everybody else it is a line in the trace.
/// </summary>
public abstract class BaseReward
{
    [DynamicContext, NumericValue] public IValue? Quantity = new IntValue(1);

    /// <summary>For a player of a battle. The battle keeps the work of granting and doesn't wait for it.</summary>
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

    /// <summary>Gives what was granted; none where nothing is.</summary>
    public virtual FrameTask<RunReward?> ApplyReward(IEternalPlayerContext eternalPlayerCtx) => Apply(eternalPlayerCtx, eternalPlayerCtx);

    /// <inheritdoc cref="ApplyReward(IEternalPlayerContext)"/>
    public virtual FrameTask<RunReward?> ApplyReward(IEternalGameEventContext gameEventCtx) => Apply(gameEventCtx, gameEventCtx.Owner);

    /// <inheritdoc cref="ApplyReward(IEternalPlayerContext)"/>
    public virtual FrameTask<RunReward?> ApplyReward(IEternalGameEventTaskContext gameEventTaskCtx) =>
        Apply(gameEventTaskCtx, gameEventTaskCtx.Event?.Owner);

    /// <summary>What the player is due, as a record; none when the reward comes to nothing.</summary>
    public abstract RunReward? CreateRunRewardDetail<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx)
        where Tcontext : class;

    /// <inheritdoc cref="CreateRunRewardDetail"/>
    public abstract FrameTask<RunReward?> CreateRunRewardDetailAsync<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx)
        where Tcontext : class;

    public int ResolveQuantity<Tcontext>(Tcontext ctx) where Tcontext : class => ProvideFor(Quantity, ctx).AsIntOrZero();

    public async FrameTask<int> ResolveQuantityAsync<Tcontext>(Tcontext ctx) where Tcontext : class =>
        (await Quantity.ProvideInAsync(ctx)).AsIntOrZero();

    /// <param name="player">Whom to grant it.</param>
    /// <param name="due">The record that this reward has made.</param>
    /// <param name="matchId">The run it was earned in; empty outside a run.</param>
    protected abstract FrameTask<RunReward?> Grant(IEternalPlayerContext player, RunReward due, string matchId);

    protected abstract void LogAsNotGranted(RunReward due);

    /// <summary>Players of a battle are asked as the characters they are, since that is what values know.</summary>
    protected static IValue? ProvideFor<Tcontext>(IValue? value, Tcontext context) where Tcontext : class =>
        context is ICharacterContext character ? value.ProvideIn(character) : value.ProvideIn(context);

    /// <summary>What all rewards have in common: somebody to receive it, and at least one of it.</summary>
    /// <param name="what">The reward in the words of the trace.</param>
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

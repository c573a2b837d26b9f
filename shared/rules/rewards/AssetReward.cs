namespace OskelShared.Package.Rules;

/// <summary>A reward that consists of a piece of content.</summary>
public abstract class AssetReward<Tasset> : BaseReward where Tasset : GameData
{
    /// <summary>The value that names the piece of content.</summary>
    protected abstract IValue? AssetValue { get; }

    /// <summary>The reward's name in the trace.</summary>
    protected abstract string What { get; }

    /// <summary>The trace message for a value that resolves to no such asset.</summary>
    protected abstract string Unresolved { get; }

    protected abstract Tasset? AssetOf(IValue? provided);

    /// <summary>Resolves the asset in persistent contexts, where the rule may differ.</summary>
    protected virtual Tasset? AssetInPersistence(IValue? provided) => AssetOf(provided);

    protected abstract RunReward CreateRecord(Tasset asset);

    public sealed override RunReward? CreateRunRewardDetail<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx) =>
        TryResolve(context, eternalPlayerCtx, out var quantity, out var asset) ? Record(asset!, quantity, eternalPlayerCtx!) : null;

    public sealed override async FrameTask<RunReward?> CreateRunRewardDetailAsync<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx) =>
        await TryResolveAsync(context, eternalPlayerCtx) is (true, var quantity, var asset) ? Record(asset!, quantity, eternalPlayerCtx!) : null;

    protected Tasset? Resolve<Tcontext>(Tcontext context) where Tcontext : class => AssetValue == null ? null : AssetOf(ProvideFor(AssetValue, context));

    protected async FrameTask<Tasset?> ResolveAsync<Tcontext>(Tcontext context) where Tcontext : class =>
        AssetValue == null ? null : AssetInPersistence(await AssetValue.ProvideInAsync(context));

    /// <summary>False, with the reason in the trace, when the player or the asset is missing or the quantity is below 1.</summary>
    protected bool TryResolve<Tcontext>(Tcontext context, IEternalPlayerContext? player, out int quantity, out Tasset? asset) where Tcontext : class
    {
        asset = null;
        return TryDueQuantity(context, player, What, out quantity) && IsResolved(asset = Resolve(context));
    }

    /// <inheritdoc cref="TryResolve"/>
    protected async FrameTask<(bool, int, Tasset?)> TryResolveAsync<Tcontext>(Tcontext context, IEternalPlayerContext? player) where Tcontext : class
    {
        var (isDue, quantity) = await TryDueQuantityAsync(context, player, What);
        var asset = isDue ? await ResolveAsync(context) : null;
        return (isDue && IsResolved(asset), quantity, asset);
    }

    private bool IsResolved(Tasset? asset)
    {
        if (asset == null)
            Tracelog.Current.Log($"Not rewarding {What} because resolved {Unresolved}.");
        return asset != null;
    }

    private RunReward Record(Tasset asset, int quantity, IEternalPlayerContext player)
    {
        var record = CreateRecord(asset);
        record.TitlePlayerId = player.TitlePlayerId;
        record.Quantity = quantity;
        return record;
    }
}

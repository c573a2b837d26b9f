namespace OskelShared.Package.Rules;

/// <summary>A reward that consists of a piece of content.</summary>
public abstract class AssetReward<Tasset> : BaseReward where Tasset : GameData
{
    /// <summary>The value that names the piece of content.</summary>
    protected abstract IValue? AssetValue { get; }

    /// <summary>The reward in the words of the trace.</summary>
    protected abstract string What { get; }

    /// <summary>The trace's words for a value that names nothing of the kind.</summary>
    protected abstract string Unresolved { get; }

    protected abstract Tasset? AssetOf(IValue? provided);

    /// <summary>The rule for persistent contexts, where it differs.</summary>
    protected virtual Tasset? AssetInPersistence(IValue? provided) => AssetOf(provided);

    protected abstract RunReward CreateRecord(Tasset asset);

    public sealed override RunReward? CreateRunRewardDetail<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx)
    {
        var quantity = DueQuantity(context, eternalPlayerCtx, What);
        if (quantity < 1)
            return null;

        var asset = AssetValue == null ? null : AssetOf(ProvideFor(AssetValue, context));
        return Record(asset, quantity, eternalPlayerCtx!);
    }

    public sealed override async FrameTask<RunReward?> CreateRunRewardDetailAsync<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx)
    {
        var quantity = await DueQuantityAsync(context, eternalPlayerCtx, What);
        if (quantity < 1)
            return null;

        var asset = AssetValue == null ? null : AssetInPersistence(await AssetValue.ProvideInAsync(context));
        return Record(asset, quantity, eternalPlayerCtx!);
    }

    private RunReward? Record(Tasset? asset, int quantity, IEternalPlayerContext player)
    {
        if (asset == null)
        {
            Tracelog.Current.Log($"Not rewarding {What} because resolved {Unresolved}.");
            return null;
        }

        var record = CreateRecord(asset);
        record.TitlePlayerId = player.TitlePlayerId;
        record.Quantity = quantity;
        return record;
    }
}

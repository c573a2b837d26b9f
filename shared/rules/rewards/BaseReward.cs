namespace OskelShared.Package.Rules;

/// <summary>What a player receives, and how much of it.</summary>
public abstract class BaseReward
{
    [DynamicContext, NumericValue]
    public IValue? Quantity = new IntValue(1);

    public abstract void ApplyReward(IPlayerContext playerCtx);
    public abstract FrameTask<RunReward?> ApplyReward(IEternalPlayerContext eternalPlayerCtx);
    public abstract FrameTask<RunReward?> ApplyReward(IEternalGameEventContext gameEventCtx);
    public abstract FrameTask<RunReward?> ApplyReward(IEternalGameEventTaskContext gameEventTaskCtx);
    public abstract RunReward? CreateRunRewardDetail<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx) where Tcontext : class;
    public abstract FrameTask<RunReward?> CreateRunRewardDetailAsync<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx) where Tcontext : class;
}

namespace OskelShared.Package.Rules;

public sealed class PlayerExpReward : BaseReward
{
    private const string what = "player exp";

    public override RunReward? CreateRunRewardDetail<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx) =>
        Record(DueQuantity(context, eternalPlayerCtx, what), eternalPlayerCtx);

    public override async FrameTask<RunReward?> CreateRunRewardDetailAsync<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx) =>
        Record(await DueQuantityAsync(context, eternalPlayerCtx, what), eternalPlayerCtx);

    protected override async FrameTask<RunReward?> Grant(IEternalPlayerContext player, RunReward due, string matchId) =>
        await player.RewardPlayerExp(due.Quantity, matchId);

    protected override void LogAsNotGranted(RunReward due) =>
        Tracelog.Current.Log("{Quantity} of player exp will not be rewarded because this is the local client simulation.", due.Quantity);

    private static PlayerExpRunReward? Record(int quantity, IEternalPlayerContext? player) =>
        quantity < 1 ? null : new() { TitlePlayerId = player!.TitlePlayerId, Quantity = quantity };
}

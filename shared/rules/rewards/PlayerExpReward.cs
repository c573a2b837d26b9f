/*
 * Grants experience to the player rather than to a piece of gear. There is no asset to resolve, so
 * it derives from BaseReward directly and a recipient plus a quantity of at least 1 is enough.
 * Both detail methods turn that check into a record, which the base class passes to Grant or
 * LogAsNotGranted.
 */
namespace OskelShared.Package.Rules;

public sealed class PlayerExpReward : BaseReward
{
    private const string what = "player exp";

    /// <summary>
    /// The player is non-null in Record because the check fails without a recipient.
    /// </summary>
    public override RunReward? CreateRunRewardDetail<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx) =>
        TryResolveQuantity(context, eternalPlayerCtx, out var quantity) ? Record(quantity, eternalPlayerCtx!) : null;

    public override async FrameTask<RunReward?> CreateRunRewardDetailAsync<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx) =>
        await TryResolveQuantityAsync(context, eternalPlayerCtx) is (true, var quantity) ? Record(quantity, eternalPlayerCtx!) : null;

    /// <summary>
    /// False comes with quantity 0 when there is no player; the quantity value is then not
    /// evaluated.
    /// </summary>
    public bool TryResolveQuantity<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx, out int quantity) where Tcontext : class =>
        TryDueQuantity(context, eternalPlayerCtx, what, out quantity);

    public FrameTask<(bool success, int quantity)> TryResolveQuantityAsync<Tcontext>(Tcontext context, IEternalPlayerContext? eternalPlayerCtx)
        where Tcontext : class => TryDueQuantityAsync(context, eternalPlayerCtx, what);

    /// <summary>
    /// Takes the amount from the record, so the quantity isn't evaluated a second time.
    /// </summary>
    protected override async FrameTask<RunReward?> Grant(IEternalPlayerContext player, RunReward due, string matchId) =>
        await player.RewardPlayerExp(due.Quantity, matchId);

    protected override void LogAsNotGranted(RunReward due) =>
        Tracelog.Current.Log("{Quantity} of player exp will not be rewarded because this is the local client simulation.", due.Quantity);

    private static PlayerExpRunReward Record(int quantity, IEternalPlayerContext player) => new() { TitlePlayerId = player.TitlePlayerId, Quantity = quantity };
}

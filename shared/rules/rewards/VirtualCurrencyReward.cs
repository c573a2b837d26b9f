/*
 * Grants an amount of a virtual currency. The base class resolves the currency and quantity into a
 * CurrencyRunReward, and the player's RewardCurrency performs the grant. Players that don't
 * implement IGrantsRewards get a trace line instead.
 */
namespace OskelShared.Package.Rules;

public sealed class VirtualCurrencyReward : AssetReward<VirtualCurrency>
{
    [DynamicContext, VirtualCurrencyValue] public IValue? Currency = new VirtualCurrencyValue();

    protected override IValue? AssetValue => Currency;
    protected override string What => "currency";
    protected override string Unresolved => "currency is null";

    /// <summary>
    /// A value of another kind gives null, which the base class traces as unresolved and treats as
    /// nothing due. This holds for the asynchronous path too, as AssetInPersistence isn't
    /// overridden here.
    /// </summary>
    protected override VirtualCurrency? AssetOf(IValue? provided) => (provided as VirtualCurrencyValue)?.TheValue;

    /// <summary>
    /// Skips the recipient and quantity checks and traces no reason for a null result;
    /// TryResolveCurrencyAndQuantity does both.
    /// </summary>
    public VirtualCurrency? ResolveCurrency<Tcontext>(Tcontext context) where Tcontext : class => Resolve(context);

    public FrameTask<VirtualCurrency?> ResolveCurrencyAsync<Tcontext>(Tcontext context) where Tcontext : class => ResolveAsync(context);

    public bool TryResolveCurrencyAndQuantity<Tcontext>(
        Tcontext context, IEternalPlayerContext? eternalPlayerCtx, out int quantity, out VirtualCurrency? rewardCurrency) where Tcontext : class =>
        TryResolve(context, eternalPlayerCtx, out quantity, out rewardCurrency);

    /// <summary>
    /// When the quantity is below 1, the currency is left unresolved and comes back null.
    /// </summary>
    public FrameTask<(bool success, int quantity, VirtualCurrency? rewardCurrency)> TryResolveCurrencyAndQuantityAsync<Tcontext>(
        Tcontext context, IEternalPlayerContext? eternalPlayerCtx) where Tcontext : class => TryResolveAsync(context, eternalPlayerCtx);

    protected override RunReward CreateRecord(VirtualCurrency asset) => new CurrencyRunReward { Currency = asset };

    /// <summary>
    /// The match id is empty for rewards applied outside a battle.
    /// </summary>
    protected override async FrameTask<RunReward?> Grant(IEternalPlayerContext player, RunReward due, string matchId) =>
        await player.RewardCurrency(((CurrencyRunReward)due).Currency!, due.Quantity, matchId);

    protected override void LogAsNotGranted(RunReward due) => Tracelog.Current.Log(
        "{Quantity} of currency {CurrencyCode} will not be rewarded because this is the local client simulation.",
        due.Quantity,
        ((CurrencyRunReward)due).CurrencyCode);
}

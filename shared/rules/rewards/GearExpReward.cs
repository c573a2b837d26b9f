/*
 * Grants gear experience by giving the player the gear's sparks item. The base class checks
 * recipient and quantity, resolves the gear and builds the record, then passes it to Grant or, for
 * players that can't be granted rewards, to LogAsNotGranted. The public resolve methods expose the
 * same steps without granting anything.
 */
namespace OskelShared.Package.Rules;

/// <summary>Experience for a piece of gear, which a player has as the gear's sparks.</summary>
public sealed class GearExpReward : AssetReward<Gear>
{
    [DynamicContext, GearValue] public IValue? Gear = new GearValue();

    protected override IValue? AssetValue => Gear;
    protected override string What => "gear exp";
    protected override string Unresolved => "Gear is null or invalid";

    protected override Gear? AssetOf(IValue? provided) => provided.AsGear();

    /// <summary>
    /// Evaluates the gear alone, so it can return one even when the quantity is below 1 or there is
    /// no recipient.
    /// </summary>
    public Gear? ResolveGear<Tcontext>(Tcontext context) where Tcontext : class => Resolve(context);

    public FrameTask<Gear?> ResolveGearAsync<Tcontext>(Tcontext context) where Tcontext : class => ResolveAsync(context);

    public bool TryResolveGearAndQuantity<Tcontext>(
        Tcontext context, IEternalPlayerContext? eternalPlayerCtx, out int quantity, out Gear? gear) where Tcontext : class =>
        TryResolve(context, eternalPlayerCtx, out quantity, out gear);

    public FrameTask<(bool success, int quantity, Gear? gear)> TryResolveGearAndQuantityAsync<Tcontext>(
        Tcontext context, IEternalPlayerContext? eternalPlayerCtx) where Tcontext : class => TryResolveAsync(context, eternalPlayerCtx);

    /// <summary>
    /// The base class fills in the player id and quantity afterwards.
    /// </summary>
    protected override RunReward CreateRecord(Gear asset) => new GearExpRunReward { Gear = asset };

    protected override async FrameTask<RunReward?> Grant(IEternalPlayerContext player, RunReward due, string matchId)
    {
        var gear = ((GearExpRunReward)due).Gear!;
        // Checked before the grant, so gear without a sparks item fails with an exception and
        // gives the player nothing.
        var sparks = gear.SparksItem ?? throw new InvalidOperationException($"{gear.Name} can't earn experience: it has no sparks item.");
        return await player.RewardItem(sparks, due.Quantity, matchId);
    }

    protected override void LogAsNotGranted(RunReward due) => Tracelog.Current.Log(
        "{Quantity} of sparks for gear {GearId} will not be rewarded because this is the local client simulation.",
        due.Quantity,
        ((GearExpRunReward)due).GearId);
}

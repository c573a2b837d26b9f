namespace OskelShared.Package.Rules;

/// <summary>Experience for a piece of gear, which a player has as the gear's sparks.</summary>
public sealed class GearExpReward : AssetReward<Gear>
{
    [DynamicContext, GearValue] public IValue? Gear = new GearValue();

    protected override IValue? AssetValue => Gear;
    protected override string What => "gear exp";
    protected override string Unresolved => "Gear is null or invalid";

    protected override Gear? AssetOf(IValue? provided) => provided.AsGear();

    protected override RunReward CreateRecord(Gear asset) => new GearExpRunReward { Gear = asset };

    protected override async FrameTask<RunReward?> Grant(IEternalPlayerContext player, RunReward due, string matchId) =>
        ((GearExpRunReward)due).Gear!.SparksItem is { } sparks ? await player.RewardItem(sparks, due.Quantity, matchId) : null;

    protected override void LogAsNotGranted(RunReward due) => Tracelog.Current.Log(
        "{Quantity} of sparks for gear {GearId} will not be rewarded because this is the local client simulation.", due.Quantity, ((GearExpRunReward)due).GearId);
}

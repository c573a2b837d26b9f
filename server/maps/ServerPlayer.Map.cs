namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    public FrameTask<ISingleplayerMapContext?> GetCurrentSingleplayerMapAsync() => FrameTask<ISingleplayerMapContext?>.FromResult(Map.Detail);

    /// <summary>Credits a stretch that the player has run: statistics, whoever counts kilometres, and the way on the map.</summary>
    public async FrameTask AddRunDistance(DistanceValue distance)
    {
        if (distance <= DistanceValue.Zero)
            return;
        AddStatistic(BuiltInStatistic.DistanceTraveled, distance.Kilometers);
        EventParameters.DistanceTraveledKilometers = new FloatValue(distance.Kilometers);
        await OnDistanceTraveled();
        Map.Walk(distance);
    }
}

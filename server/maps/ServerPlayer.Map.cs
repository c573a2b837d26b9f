namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    public FrameTask<ISingleplayerMapContext?> GetCurrentSingleplayerMapAsync() => FrameTask<ISingleplayerMapContext?>.FromResult(Map.Detail);

    /// <summary>Credits a distance that the player has run to statistics, events, quests and the map.</summary>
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

namespace Trailvex.Server;

[CloudFunction("UpgradePlayerLevel")]
internal sealed class UpgradePlayerLevel : ICloudFunction<NoRequest, PlayerLevelUpResponse>
{
    public async FrameTask<PlayerLevelUpResponse> Run(Call call, NoRequest request)
    {
        var player = call.Player;
        var rewards = await player.LevelUpAsync();
        return new PlayerLevelUpResponse
        {
            Rewards = rewards,
            NewPlayerLevel = player.PlayerLevel,
            NewPlayerExp = player.PlayerExp,
            UnlockedMissionAreaIds = [.. call.World.Content.All<MissionArea>()
                .Where(area => area.Enabled && area.RequiredPlayerLevel == player.PlayerLevel)
                .Select(area => area.Id)],
        };
    }
}

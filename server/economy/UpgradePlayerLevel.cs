/*
 * Raises the player's level and answers with the rewards, the new level and experience, and the
 * mission areas this level opens.
 */
namespace Trailvex.Server;

internal sealed class UpgradePlayerLevel() : PlayerFunction<NoRequest, PlayerLevelUpResponse>(PlayerFunctions.UpgradePlayerLevel)
{
    public override async FrameTask<PlayerLevelUpResponse> Run(Call call, NoRequest request)
    {
        var player = call.Player;
        // Has to run first, since the values below are read from the changed player.
        var rewards = await player.LevelUpAsync();
        // Areas are matched by equality, so those opened at lower levels are not listed again.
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

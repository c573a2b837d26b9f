using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>This phone's player, with the gear in use.</summary>
public class LocalHumanPlayer : LocalSimConfig.Player
{
    public override string TitleID => PlayerController.Instance.Id!;
    public override string DisplayName => PlayerController.Instance.CurrentDisplayName!;
    public override Gear? Gear => PlayerController.Instance.EquippedGear;
    public override int GearLevel => PlayerController.Instance.EquippedGearLevel;
    public override Role? Role => PlayerController.Instance.CurrentRole;

    public override IPlayerContext CreateNewContext(bool isLocal, IGameContext gameCtx)
    {
        var player = new PlayerContext(TitleID, isLocal);
        player.Equipment = [Gear!.CreateNewContext(player, PlayerController.Instance.EquippedGearItem)];
        return player;
    }
}

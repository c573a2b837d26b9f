/*
 * Describes the local player by asking PlayerController on each access, so nothing is stored here
 * and a change of gear shows at once. CreateNewContext replaces the inherited one, which would
 * give the gear level 1.
 */
using Trailvex.Client.Player;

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
        // Passes the player's own gear item instead of a level. The character is created first
        // because the gear's context needs its owner, and some gear has to be equipped.
        player.Equipment = [Gear!.CreateNewContext(player, PlayerController.Instance.EquippedGearItem)];
        return player;
    }
}

using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>This phone's player in the first run, with the gear that everybody starts with.</summary>
public class LocalHumanFTUEPlayer : LocalSimConfig.Player
{
    public override string TitleID => PlayerController.Instance.Id!;
    public override string DisplayName => PlayerController.Instance.CurrentDisplayName!;
    public override Gear? Gear => GameDataController.Instance.GetAllOfType<Gear>().Find(gear => gear.IsInitialGearForNewPlayers);
    public override int GearLevel => PlayerController.Instance.EquippedGearLevel;
}

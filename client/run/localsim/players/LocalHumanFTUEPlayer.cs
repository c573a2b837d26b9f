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

/// <summary>This phone's player in the first run, with the gear that everybody starts with.</summary>
public class LocalHumanFTUEPlayer : LocalSimConfig.Player
{
    public override string TitleID => PlayerController.Instance.Id!;
    public override string DisplayName => PlayerController.Instance.CurrentDisplayName!;
    public override Gear? Gear => GameDataController.Instance.GetAllOfType<Gear>().Find(gear => gear.IsInitialGearForNewPlayers);
    public override int GearLevel => PlayerController.Instance.EquippedGearLevel;
}

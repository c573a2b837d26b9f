using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Lets any button offer a new name.</summary>
public class ChangeNameButton : Component
{
    internal PanelTypeAssetReference ChangeNamePanel = new(SettingsPanels.ChangeName);

    public void OnChangeNameButtonPressed() => ChangeNameHelper.OpenChangeNameModal(ChangeNamePanel).Forget();
}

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
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>A button of the three-button popup, and the answer that it gives.</summary>
public class GenericModalPopupButtonDetails(string? label, EGenericThreeButtonModalResult result)
{
    public string? label = label;
    public EGenericThreeButtonModalResult result = result;

    internal bool IsDisplayed => !string.IsNullOrEmpty(label) && result != EGenericThreeButtonModalResult.None;
}

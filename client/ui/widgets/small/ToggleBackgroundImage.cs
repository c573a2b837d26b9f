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

/// <summary>Tints an image by the state of a toggle.</summary>
public class ToggleBackgroundImage : Component
{
    internal Image? image;
    internal Color colorWhenToggled = Color.White;
    internal Color colorWhenNotToggled = Color.White;

    /// <summary>For the toggle's change of value.</summary>
    public void OnToggleValueChanged(bool value)
    {
        if (image.Exists())
            image.Color = value ? colorWhenToggled : colorWhenNotToggled;
    }
}

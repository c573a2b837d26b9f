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
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Stands in for a translation: looks texts up by their key.</summary>
public class MockLocalizationController : GameController<MockLocalizationController>
{
    public KeyPairValue[] Dictionary = [];

    /// <summary>A key without a text stands out on the screen.</summary>
    public string Get(string value)
    {
        foreach (var entry in Dictionary)
            if (entry.Key == value)
                return entry.Value;
        return $"→{value}←";
    }
}

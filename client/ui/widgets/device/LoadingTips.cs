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

/// <summary>What the game tells while the player waits.</summary>
public class LoadingTips : Asset, IAuthoredCheck
{
    /// <summary>For the very first wait, when nobody is known yet.</summary>
    public List<string> BootstrapperOnlyTips = [];
    public List<string> BasicTips = [];
    public List<string> Tier2tips = [];
    public List<string> Tier3tips = [];

    public IEnumerable<string> Check()
    {
        if (BasicTips.Count == 0)
            yield return "It needs basic tips, which everybody gets.";
        if (BootstrapperOnlyTips.Concat(BasicTips).Concat(Tier2tips).Concat(Tier3tips).Any(string.IsNullOrWhiteSpace))
            yield return "A tip is empty.";
    }
}

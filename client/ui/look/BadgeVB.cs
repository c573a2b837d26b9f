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

/// <summary>Fills a badge from a path: a number as it is, a true flag as "!". Sits on what stays visible when the badge is empty.</summary>
public class BadgeVB : DataStoreViewBinding
{
    internal string path = "";
    internal Badge badge = null!;

    protected override void Start() => Follow<object?>(path, Show, init: true);

    private void Show(object? value)
    {
        if (value is int count)
            badge.Show(count);
        else
            badge.Show(value is true ? "!" : "");
    }
}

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

/// <summary>The styles that texts name themselves.</summary>
internal static class NamedStyles
{
    [BeforeFirstScene(50)]
    public static void Define()
    {
        Label.DefineStyle("Checkpoint", "<size=44><color=#FFC42E>", "</color></size>");
        Label.DefineStyle("Damage", "<b><color=#A93A1C>", "</color></b>");
        Label.DefineStyle("UsingSkill", "<color=#FFC42E>", "</color>");
    }
}

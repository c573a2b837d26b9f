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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>An authored tutorial: when it may show, what it says step by step, and what is learned with it.</summary>
public partial class Tutorial : Asset
{
    public Operation Operator;

    /// <summary>Without any the tutorial never shows.</summary>
    public Condition[] Conditions = [];

    /// <summary>What lies over the screen meanwhile.</summary>
    public Color ScrimColor = Palette.Ink.WithAlpha(0.7f);

    public State[] States = [];
    public bool CompletesSelfWhenDone;
    public Tutorial[] CompletesOthersWhenDone = [];

    /// <summary>How the conditions combine.</summary>
    public enum Operation
    {
        All = 0,
        Any = 1,
    }
}

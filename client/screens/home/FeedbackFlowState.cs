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

/// <summary>The way to a page outside the game and back.</summary>
public enum FeedbackFlowState
{
    None = 0,

    /// <summary>The page has been opened.</summary>
    InProgress = 1,

    /// <summary>The player has come back.</summary>
    Completed = 2,
}

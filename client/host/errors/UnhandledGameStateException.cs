using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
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
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>A state that the game can't go on from. A log entry that names it stops the game.</summary>
public class UnhandledGameStateException : Exception
{
    public UnhandledGameStateException()
    {
    }

    public UnhandledGameStateException(string? message) : base(message)
    {
    }

    public UnhandledGameStateException(string? message, Exception? inner) : base(message, inner)
    {
    }
}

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

public static class ErrorLogExtensions
{
    /// <summary>Reports a refusal that nobody knows how to handle, which stops the game.</summary>
    public static void FatalUnknownErrorCode(this ILog log, RequestErrorException refusal)
    {
        var message = $"Unknown Error Code {refusal.ErrorCode}";
        log.Fatal(message, new UnhandledGameStateException(message, refusal));
    }
}

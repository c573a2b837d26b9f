using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>How a login from input fields has ended.</summary>
public enum ETryLoginResult
{
    None = 0,
    Success = 1,
    InvalidEmailOrPassword = 2,
    PasswordIncorrect = 3,
    EmailNotFound = 4,
    AccountNotFound = 5,
    UnknownError = 6,
}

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

/// <summary>Why a new password is refused.</summary>
public enum ESetPasswordValidationResult
{
    None = 0,
    Success = 1,
    IsEmpty = 2,
    TooShort = 3,
    TooLong = 4,
    NoUppercase = 5,
    NoLowercase = 6,
    NoNumber = 7,
    NoSpecialCharacter = 8,
}

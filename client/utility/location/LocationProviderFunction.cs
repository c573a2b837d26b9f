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

/// <summary>The methods of the phone's location plugin, under their own names.</summary>
public enum LocationProviderFunction
{
    None = 0,
    ShowToast = 1,
    HasLocation = 2,
    HasSpeed = 3,
    CreateLocationRequest = 4,
    StartLocationUpdates = 5,
    StopLocationUpdates = 6,
    GetLatitude = 7,
    GetLongitude = 8,
    GetSpeed = 9,
    GetAccuracy = 10,
    GetTime = 11,
    GetProvider = 12,
    SetPriorityHighAccuracy = 13,
    SetPriorityBalanced = 14,
    HasLocationPermission = 15,
    RequestLocationPermission = 16,
}

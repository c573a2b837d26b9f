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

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

public static class LocationUtilities
{
    /// <summary>The class of the phone's location plugin.</summary>
    public const string ActivityName = "com.raduruvuvava.location.LocationActivity";

    public static string GetFunctionName(LocationProviderFunction function) => function.ToString();

    /// <summary>Whether the game may not, or can't, learn where the phone is.</summary>
    public static bool ShouldDisplayGPSErrorPanel() =>
        !new NativeObject(ActivityName).Call<bool>(GetFunctionName(LocationProviderFunction.HasLocationPermission))
        || !Device.Phone.LocationEnabledByUser;
}

namespace Trailvex.Client.Utility;

public static class LocationUtilities
{
    /// <summary>The class of the phone's location plugin.</summary>
    public const string ActivityName = "com.raduruvuvava.location.LocationActivity";

    /// <summary>The plugin object that was made last.</summary>
    private static NativeObject? androidJavaObject;

    public static string GetFunctionName(LocationProviderFunction function) => function.ToString();

    /// <summary>True when the location permission is missing or location is unavailable.</summary>
    public static bool ShouldDisplayGPSErrorPanel()
    {
        androidJavaObject = new(ActivityName);
        return !androidJavaObject.Call<bool>(GetFunctionName(LocationProviderFunction.HasLocationPermission)) || !Device.Phone.LocationEnabledByUser;
    }
}

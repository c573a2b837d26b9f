namespace Trailvex.Client.Utility;

public static class LocationUtilities
{
    /// <summary>The class of the phone's location plugin.</summary>
    public const string ActivityName = "com.raduruvuvava.location.LocationActivity";

    /// <summary>The plugin object that was made last.</summary>
    private static NativeObject? androidJavaObject;

    public static string GetFunctionName(LocationProviderFunction function) => function.ToString();

    /// <summary>Whether the game may not, or can't, learn where the phone is.</summary>
    public static bool ShouldDisplayGPSErrorPanel()
    {
        androidJavaObject = new(ActivityName);
        return !androidJavaObject.Call<bool>(GetFunctionName(LocationProviderFunction.HasLocationPermission)) || !Device.Phone.LocationEnabledByUser;
    }
}

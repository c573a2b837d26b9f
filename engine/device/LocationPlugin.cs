/*
 * Answers location calls, made by method name, from the phone's LocationSensor. The first switch
 * returns readings; the second performs actions and returns null, and a name that neither knows
 * throws. Latitude, longitude, speed and time need a fix, so callers should check HasLocation
 * first.
 */
namespace Trailvex.Engine;

internal sealed class LocationPlugin(SimulatedPhone phone) : NativePlugin
{
    public const string ClassName = "com.raduruvuvava.location.LocationActivity";
    public const string Permission = "android.permission.ACCESS_FINE_LOCATION";

    /// <summary>
    /// Stopping the updates keeps the last fix readable; starting them again clears it until the
    /// next one arrives.
    /// </summary>
    private LocationFix Fix => phone.Location.Last ?? throw new InvalidOperationException("There has been no fix since the updates were started.");

    public override object? Call(string method, object?[] args)
    {
        switch (method)
        {
            case "HasLocationPermission":
                return Device.Permissions.Has(Permission);
            case "HasLocation" or "HasSpeed":
                return phone.Location.Last != null;
            case "GetLatitude":
                return Fix.Latitude;
            case "GetLongitude":
                return Fix.Longitude;
            case "GetSpeed":
                // In metres per second, as taken at the fix: a phone speed of 36 km/h reads as 10.
                return Fix.Speed;
            case "GetAccuracy":
                return LocationSensor.AccuracyMeters;
            case "GetTime":
                return Fix.Time.ToUnixTimeMilliseconds();
            case "GetProvider":
                return "fused";
            case "IsMock":
                return false;
        }
        switch (method)
        {
            case "RequestLocationPermission":
                // The player's answer isn't awaited; HasLocationPermission shows it once it is
                // given.
                Device.Permissions.Request(Permission).Forget();
                break;
            case "StartLocationUpdates":
                phone.Location.Start();
                break;
            case "StopLocationUpdates":
                phone.Location.Stop();
                break;
            case "ShowToast":
                Device.Screen.ShowToast((string)args[0]!);
                break;
            default:
                throw Missing(method);
        }
        return null;
    }
}

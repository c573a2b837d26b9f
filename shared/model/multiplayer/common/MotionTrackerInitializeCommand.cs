/*
 * Names the three configurations that a motion tracker should start with. The sender builds the
 * command from configuration objects, and only their ids go into the JSON. On receipt the JSON
 * constructor looks the ids up in the local game data, through Find, and so restores the objects.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>Starts a player's motion tracker on the match server.</summary>
public class MotionTrackerInitializeCommand : BaseServerCommand
{
    public MotionTrackerInitializeCommand(
        MotionTrackerGeneralConfiguration? generalConfig, MotionTrackerGpsConfiguration? gpsConfig, MotionTrackerAccelerometerConfig? accelerometerConfig)
    {
        GeneralConfig = generalConfig;
        GpsConfig = gpsConfig;
        AccelerometerConfig = accelerometerConfig;
        GeneralConfigId = generalConfig?.Id;
        GpsConfigId = gpsConfig?.Id;
        AccelerometerConfigId = accelerometerConfig?.Id;
    }

    /// <summary>An unknown id selects the default configuration of its kind.</summary>
    [JsonConstructor]
    public MotionTrackerInitializeCommand(string? generalConfigId, string? gpsConfigId, string? accelerometerConfigId)
    {
        // Json.NET matches these parameters to the JSON by name, so rename them together with the
        // properties. The id is kept as received even when Find falls back, so it can differ from
        // the id of GeneralConfig.
        GeneralConfigId = generalConfigId;
        GpsConfigId = gpsConfigId;
        AccelerometerConfigId = accelerometerConfigId;
        GeneralConfig = Find<MotionTrackerGeneralConfiguration>(generalConfigId, config => config.IsDefault);
        GpsConfig = Find<MotionTrackerGpsConfiguration>(gpsConfigId, config => config.IsDefault);
        AccelerometerConfig = Find<MotionTrackerAccelerometerConfig>(accelerometerConfigId, config => config.IsDefault);
    }

    public string? GeneralConfigId { get; }
    public string? GpsConfigId { get; }
    public string? AccelerometerConfigId { get; }

    [JsonIgnore] public MotionTrackerGeneralConfiguration? GeneralConfig { get; }
    [JsonIgnore] public MotionTrackerGpsConfiguration? GpsConfig { get; }
    [JsonIgnore] public MotionTrackerAccelerometerConfig? AccelerometerConfig { get; }

    /// <summary>
    /// Tries the id first, then the configuration marked as default. The caller passes the default
    /// test because the GameData constraint alone doesn't give access to IsDefault.
    /// </summary>
    private static T? Find<T>(string? id, Func<T, bool> isDefault) where T : GameData
    {
        if (ContentLink<T>.Find(id) is { } config)
            return config;

        var all = SharedGameDataControllerProvider.Instance.GetAllOfType<T>();
        // If several are marked as default, the first in the list wins. If none is, the first of
        // the type is used, and the result is null when there are none.
        return all.Find(candidate => isDefault(candidate)) ?? all.FirstOrDefault();
    }
}

/*
 * Creates the location source and lets the game start, stop or swap it. Initialize must come
 * first, because starting, stopping and swapping use LocationSource, which is null until then; it
 * does not start the fixes, which StartLocationSources does. A swap goes through
 * LoadNewLocationSource, which starts the new source itself and then raises OnSourceReload.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

/// <summary>Owns the active <see cref="LocationSource"/>.</summary>
public class LocationController : GameController<LocationController>, IInitializableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LocationController));

    /// <summary>Raised when the location source has been replaced.</summary>
    public event Action? OnSourceReload;

    public LocationSource LocationSource { get; private set; } = null!;

    /// <summary>Creates the default source. The first run starts it.</summary>
    public void Initialize()
    {
        var type = GetDefaultLocationSourceType();
        log.Info($"Loading {type} location source...");
        LocationSource = LocationFactory(type);
        log.Info($"Location source: {type} type initialized.");
    }

    public LocationSourceType GetDefaultLocationSourceType() => LocationSourceType.AndroidFused;

    public LocationSource LocationFactory(LocationSourceType sourceType)
    {
        switch (sourceType)
        {
            case LocationSourceType.Mock:
                return new MockLocationSource();
            case LocationSourceType.IosNative:
                return new IosNativeLocationSource();
            case LocationSourceType.AndroidFused:
                return new AndroidFusedLocationSource();
            default:
                // None lands here, and so does Default when it is passed straight in;
                // LoadNewLocationSource resolves Default beforehand.
                log.Info("No location source type provided.");
                return new AndroidFusedLocationSource();
        }
    }

    public FrameTask StartLocationSources() => LocationSource.Initialize();

    public void StopLocationSources() => LocationSource.StopLocationUpdates();

    /// <summary>Switches to another kind of source, even during a run. The old one is dropped without being stopped.</summary>
    public void LoadNewLocationSource(LocationSourceType sourceType)
    {
        // Resolved before the comparison below, so asking for Default while the fused source is
        // active changes nothing: the object and its state stay, and no event is raised.
        if (sourceType == LocationSourceType.Default)
            sourceType = GetDefaultLocationSourceType();
        if (sourceType == LocationSource.LocationSourceType)
            return;
        if (sourceType == LocationSourceType.IosNative)
        {
            log.Warn("Cannot load ios Native Location source on android devices.");
            return;
        }

        LocationSource = LocationFactory(sourceType);
        // Not awaited: listeners of OnSourceReload find the new source in place, but it may still
        // be waiting for the permission or its first fix.
        LocationSource.Initialize().Forget();
        log.Info($"location source: {LocationSource.LocationSourceType} type initialized.");
        OnSourceReload?.Invoke();
    }

    /// <param name="sourceTypeString">The name of a <see cref="LocationSourceType"/>, exactly.</param>
    public void LoadNewLocationSource(string sourceTypeString)
    {
        // Enum.Parse alone would also take numbers, such as "2" for Mock; the name check turns
        // those away, and "mock" too, since it is case-sensitive.
        if (Enum.GetNames<LocationSourceType>().Contains(sourceTypeString))
            LoadNewLocationSource(Enum.Parse<LocationSourceType>(sourceTypeString));
        else
            log.Warn($"Input: {sourceTypeString} is not a valid string for this enum!");
    }

    public void LoadMockLocationSource(bool mockMovement) =>
        LoadNewLocationSource(mockMovement ? LocationSourceType.Mock : LocationSourceType.AndroidFused);

    /// <summary>
    /// Drops the listeners, so they must subscribe again after the controller has been disabled.
    /// </summary>
    protected override void OnDisable() => OnSourceReload = null;
}

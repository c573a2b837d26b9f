namespace Trailvex.Client.Run;

/// <summary>Base of the providers of location fixes.</summary>
public abstract class LocationSource
{
    /// <summary>The data that a source's fixes carry besides the position.</summary>
    [Flags]
    public enum SupportedFeatures
    {
        None = 0,
        Speed = 1,
        Accuracy = 2,
        Provider = 4,
        Satellites = 8,
        Mock = 16,
    }

    /// <summary>Fixes may be asked for. A run stands still while it is not set, unless it goes by steps.</summary>
    public bool HasLocationPermission { get; protected set; }

    /// <summary>Fixes are coming in.</summary>
    public bool LocationReady { get; protected set; }

    public abstract SupportedFeatures Supports { get; }
    public abstract LocationSourceType LocationSourceType { get; }

    /// <summary>Starts the fixes, after asking for the permission if that is needed.</summary>
    public abstract FrameTask Initialize();

    public abstract void StopLocationUpdates();

    /// <summary>Asks the player, and starts the fixes once that is allowed.</summary>
    public abstract FrameTask RequestLocationPermission();

    /// <summary>The newest fix at once, or <see cref="Coordinate.Invalid"/>.</summary>
    public abstract Coordinate GetLocation();
}

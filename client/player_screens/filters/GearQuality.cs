namespace Trailvex.Client;

public enum GearQuality
{
    Basic = 0,

    /// <summary>Collectible gear.</summary>
    Elemental = 1,
}

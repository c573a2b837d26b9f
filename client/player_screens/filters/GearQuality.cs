/*
 * Names the two groups into which QualityFilter divides gear by IsNft.
 */
namespace Trailvex.Client.PlayerScreens;

public enum GearQuality
{
    Basic = 0,

    /// <summary>Collectible gear.</summary>
    Elemental = 1,
}

namespace Trailvex.Client.PlayerScreens;

/// <summary>The item categories of <see cref="TypeFilter"/>, derived from an item's tags.</summary>
public enum ItemKind
{
    Misc = 0,
    Fragment = 1,
    Spark = 2,
    Pulse = 3,
}

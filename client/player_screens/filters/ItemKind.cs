namespace Trailvex.Client.PlayerScreens;

/// <summary>What an item is for.</summary>
public enum ItemKind
{
    Misc = 0,
    Fragment = 1,
    Spark = 2,
    Pulse = 3,
}

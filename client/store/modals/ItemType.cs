namespace Trailvex.Client.Store;

/// <summary>What a row of a purchase modal shows.</summary>
public enum ItemType
{
    Currency = 0,
    Item = 1,
}

namespace Trailvex.Client.Store;

/// <summary>Which sound greets a purchase.</summary>
public enum AudioEventRewardType
{
    Sparks = 0,
    Coins = 1,
    Fragments = 2,
}

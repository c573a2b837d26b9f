namespace Trailvex.Client.Store;

/// <summary>Which sound the success modal posts.</summary>
public enum AudioEventRewardType
{
    Sparks = 0,
    Coins = 1,
    Fragments = 2,
}

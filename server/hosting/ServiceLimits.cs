namespace Trailvex.Server;

/// <summary>The service's rate limits, for each player or source address.</summary>
public sealed record ServiceLimits
{
    /// <summary>20 a second, with bursts of 100.</summary>
    public RateRule Calls { get; init; } = new(100, TimeSpan.FromSeconds(5));

    /// <summary>Rejected attempts don't count, so that a reconnecting client can't lock itself out.</summary>
    public RateRule RealtimeOpenings { get; init; } = new(10, TimeSpan.FromSeconds(10));

    public RateRule WrongPartyCodes { get; init; } = new(20, TimeSpan.FromMinutes(10));

    /// <summary>For one sender and one receiver. A request that is sent again after that shows in the game without a push message.</summary>
    public RateRule FriendRequestPushes { get; init; } = new(1, TimeSpan.FromHours(1));

    public RateRule UserDataWrites { get; init; } = new(30, TimeSpan.FromSeconds(10));

    /// <summary>For a source that isn't this machine.</summary>
    public RateRule NewAccounts { get; init; } = new(10, TimeSpan.FromHours(1));

    public RateRule FailedLoginsForAddressFromSource { get; init; } = new(10, TimeSpan.FromMinutes(15));

    /// <summary>Past this a source has only one try for each address.</summary>
    public RateRule FailedLoginsFromSource { get; init; } = new(30, TimeSpan.FromMinutes(15));

    public RateRule FailedLoginsForAddress { get; init; } = new(100, TimeSpan.FromMinutes(15));
    public RateRule RecoveryMails { get; init; } = new(3, TimeSpan.FromHours(1));
    public RateRule VerificationMails { get; init; } = new(1, TimeSpan.FromMinutes(1));

    /// <summary>Kept low, so that password hashing leaves most cores to the matches.</summary>
    public int HashesAtOnce { get; init; } = Math.Max(1, Environment.ProcessorCount / 4);

    public int WaitingHashes { get; init; } = 64;
}

using System.Diagnostics.CodeAnalysis;
using Microsoft.AspNetCore.Identity;
using Microsoft.Extensions.Options;

namespace Trailvex.Server;

/// <summary>
/// Hashes passwords, with limited concurrency. A hash takes a tenth of a second on purpose, so don't compute it during a player's turn (see <see
/// cref="Call"/>).
/// </summary>
[SuppressMessage("Design", "CA1001", Justification = "A semaphore whose wait handle is never used holds nothing to release.")]
internal sealed class Passwords(ServiceLimits limits)
{
    private const int Shortest = 8;
    private const int Longest = 128;

    private static readonly PasswordHasher<string> hasher = new(Options.Create(new PasswordHasherOptions { IterationCount = 210_000 }));
    private static readonly Lazy<string> dummyHash = new(() => hasher.HashPassword("", Secrets.NewToken()));

    private readonly SemaphoreSlim workers = new(limits.HashesAtOnce);
    private int admitted;
    private int hashCount;

    /// <summary>How many hashes have been computed so far.</summary>
    public int HashCount => hashCount;

    /// <exception cref="Refusal">The password is too short or too long, or too many hashes are waiting.</exception>
    public Task<string> Hash(string? password) => password?.Length is >= Shortest and <= Longest
        ? Compute(() => hasher.HashPassword("", password))
        : throw new Refusal(PlayFabErrorCode.InvalidPassword, "Passwords have 8 to 128 characters.");

    /// <param name="hash">Null for an unknown address, which takes as long as a known one.</param>
    /// <exception cref="Refusal">Too many hashes are waiting.</exception>
    public Task<bool> IsRight(string? hash, string? password) =>
        Compute(() => hasher.VerifyHashedPassword("", hash ?? dummyHash.Value, password ?? "") != PasswordVerificationResult.Failed && hash != null);

    private async Task<T> Compute<T>(Func<T> hash)
    {
        try
        {
            if (Interlocked.Increment(ref admitted) > limits.HashesAtOnce + limits.WaitingHashes)
                throw new Refusal(PlayFabErrorCode.ServiceUnavailable, "The service is busy. Please try again.") { RetryAfter = TimeSpan.FromSeconds(5) };
            await workers.WaitAsync().ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
            try
            {
                Interlocked.Increment(ref hashCount);
                return hash();
            }
            finally
            {
                workers.Release();
            }
        }
        finally
        {
            Interlocked.Decrement(ref admitted);
        }
    }
}

using Microsoft.AspNetCore.Identity;
using Microsoft.Extensions.Options;

namespace Trailvex.Server;

/// <summary>Hashes passwords. Takes a tenth of a second on purpose: do it outside of players' turns.</summary>
internal static class Passwords
{
    private const int Shortest = 8;
    private const int Longest = 128;

    private static readonly PasswordHasher<string> hasher = new(Options.Create(new PasswordHasherOptions { IterationCount = 210_000 }));
    private static readonly Lazy<string> nobodys = new(() => hasher.HashPassword("", Secrets.NewToken()));

    private static int hashCount;

    /// <summary>How many passwords have been checked so far.</summary>
    public static int HashCount => hashCount;

    public static string Hash(string? password) => password?.Length is >= Shortest and <= Longest
        ? hasher.HashPassword("", password)
        : throw new Refusal(PlayFabErrorCode.InvalidPassword, "Passwords have 8 to 128 characters.");

    /// <param name="hash">None for an unknown address, which takes as long as a known one.</param>
    public static bool IsRight(string? hash, string? password)
    {
        Interlocked.Increment(ref hashCount);
        return hasher.VerifyHashedPassword("", hash ?? nobodys.Value, password ?? "") != PasswordVerificationResult.Failed && hash != null;
    }
}

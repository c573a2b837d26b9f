/*
 * Tests an environment against a set of flags and parses environment names.
 */
namespace OskelShared.Package.Core;

public static class ApplicationEnvironmentExtensions
{
    /// <summary>
    /// Only single-bit environments may be cast: Testing is 3, which as flags means Nonprod and
    /// Production together, and Unknown is 0, which HasFlag finds in any set. Both throw instead.
    /// </summary>
    public static bool IsFlaggedForEnvironment(this ApplicationEnvironmentFlags flags, ApplicationEnvironment environment) =>
        environment is ApplicationEnvironment.Nonprod or ApplicationEnvironment.Production
            ? flags.HasFlag((ApplicationEnvironmentFlags)environment)
            : throw new ArgumentException("Invalid environment", nameof(environment));

    /// <summary>
    /// Ignores case; null and unlisted names give Unknown.
    /// </summary>
    public static ApplicationEnvironment GetEnvironmentFromString(string? environmentName) => environmentName?.ToLowerInvariant() switch
    {
        "nonprod" or "development" => ApplicationEnvironment.Nonprod,
        "production" => ApplicationEnvironment.Production,
        "testing" => ApplicationEnvironment.Testing,
        _ => ApplicationEnvironment.Unknown,
    };
}

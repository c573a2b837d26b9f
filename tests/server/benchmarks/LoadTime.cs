using System.Globalization;

namespace Trailvex.Server.Tests;

/// <summary>How long the load runs take: ten minutes, or what TRAILVEX_LOAD_MINUTES says.</summary>
internal static class LoadTime
{
    public static TimeSpan Value { get; } =
        TimeSpan.FromMinutes(double.Parse(Environment.GetEnvironmentVariable("TRAILVEX_LOAD_MINUTES") ?? "10", CultureInfo.InvariantCulture));
}

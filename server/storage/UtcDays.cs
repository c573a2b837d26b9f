/*
 * Counts days by dividing Unix seconds: 86,399 gives day 0, 86,400 day 1.
 */
namespace Trailvex.Server;

internal static class UtcDays
{
    extension(DateTimeOffset time)
    {
        /// <summary>Days since 1970, in UTC.</summary>
        public long DayNumber => Math.DivRem(time.ToUnixTimeSeconds(), 86_400L).Quotient;
    }
}

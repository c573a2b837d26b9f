using log4net.Util;

namespace Trailvex.Client.Utility;

/// <summary>Writes the local time at which the game was started, in a form that suits file names.</summary>
public class AppStartTimeConverter : PatternConverter
{
    private static string? cachedStartTime;

    public override void Convert(TextWriter writer, object? state) =>
        writer.Write(cachedStartTime ??= $"{Time.Now - TimeSpan.FromSeconds(Time.SinceStart):MM-dd_HH-mm-ss}");
}

using System.Globalization;

namespace Trailvex.Server;

/// <summary>The port of the service's last start, kept in its data folder: links in mails name it.</summary>
internal static class LastPort
{
    /// <summary>Null before the first start.</summary>
    public static int? Read(string folder) =>
        File.Exists(PathIn(folder)) && ushort.TryParse(File.ReadAllText(PathIn(folder)), CultureInfo.InvariantCulture, out var port) ? port : null;

    public static void Write(string folder, int port) => File.WriteAllText(PathIn(folder), port.ToString(CultureInfo.InvariantCulture));

    private static string PathIn(string folder) => Path.Combine(folder, "service.port");
}

using System.Globalization;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Desktop;

/// <summary>The command-line options.</summary>
/// <param name="Service">The address of a shared game service; null starts a local one.</param>
/// <param name="FirstScene">The game's own first scene, or one for developers.</param>
sealed record StartOptions(string DataFolder, bool UseOpenGl, Uri? Service, string FirstScene)
{
    /// <summary>The clock of game and service while a script plays (see <see cref="ScriptInput"/>); null for a player.</summary>
    public ScriptClock? ScriptClock { get; init; }

    public TimeProvider Time => ScriptClock ?? TimeProvider.System;

    private const string Known = "--data FOLDER, --service HOST:PORT, --cpu, --scripted DATE";

    public static StartOptions Read(string[] arguments)
    {
        // Not created here: with --data the home folder may be read-only.
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        var data = Path.Combine(home, "Trailvex");
        var useOpenGl = true;
        Uri? service = null;
        ScriptClock? clock = null;
        var firstScene = BootScene.Name;
        for (var i = 0; i < arguments.Length; i++)
            switch (arguments[i])
            {
                case "--data" when i + 1 < arguments.Length:
                    data = Path.GetFullPath(arguments[++i]);
                    break;
                case "--service" when i + 1 < arguments.Length
                    && Uri.TryCreate(WithScheme(arguments[i + 1]), UriKind.Absolute, out service)
                    && service.Scheme is "http" or "https":
                    i++;
                    break;
                case "--scripted" when i + 1 < arguments.Length && DateTimeOffset.TryParse(arguments[i + 1], CultureInfo.InvariantCulture, out var start):
                    clock = new(start);
                    i++;
                    break;
                case "--cpu":
                    useOpenGl = false;
                    break;
#if DEBUG
                case "--gallery":
                    firstScene = GalleryScene.Name;
                    break;
#endif
                case "--help":
                    Console.WriteLine($"Options: {Known}.");
                    Environment.Exit(0);
                    break;
                default:
                    Console.Error.WriteLine($"Can't use {arguments[i]}. Known are: {Known}.");
                    Environment.Exit(2);
                    break;
            }
        return new StartOptions(data, useOpenGl, service, firstScene) { ScriptClock = clock };
    }

    private static string WithScheme(string address) => address.Contains("://", StringComparison.Ordinal) ? address : $"http://{address}";
}

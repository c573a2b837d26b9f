/*
 * Turns the program's arguments into GameServiceOptions. Parse first collects names and values in
 * a dictionary, checking each name against the usage text, and then converts them, with defaults
 * for what is absent. Malformed input ends in a FormatException whose message is meant for the
 * user.
 */
using System.Net;

namespace Trailvex.Server;

/// <summary>The command-line options of the standalone service.</summary>
internal static class CommandLine
{
    /// <summary>
    /// Also serves as the list of valid options: Parse accepts only names that appear here followed
    /// by a space, so a new option must be added here as well.
    /// </summary>
    public const string Usage = """
        Trailvex.Server [options]
          --listen ADDRESS:PORT   where to answer calls (127.0.0.1:7777); another address opens the service to others
          --data FOLDER           where players and mails are kept (./service)
          --content FOLDER        the game's content (beside the program)
          --public-address HOST   the name by which players reach this service
          --production            production schedules, no debug commands
          --debug-commands        lets clients skip ahead in a run
          --telemetry FILE        keeps the events that clients report
          --mail-server HOST:PORT --mail-from ADDRESS   sends mails instead of writing them to files
        The mail server's name and password come from TRAILVEX_MAIL_USER and TRAILVEX_MAIL_PASSWORD.
        """;

    /// <exception cref="FormatException">The message says what is wrong with the arguments.</exception>
    public static GameServiceOptions Parse(IReadOnlyList<string> arguments)
    {
        // An option that is given twice keeps its last value.
        var given = new Dictionary<string, string>();
        for (var i = 0; i < arguments.Count; i++)
        {
            var name = arguments[i];
            // The added space rejects beginnings such as "--list". The test for "--" rejects other
            // words of the text, such as "FOLDER", and an empty argument.
            if (!Usage.Contains(name + " ", StringComparison.Ordinal) || !name.StartsWith("--", StringComparison.Ordinal))
                throw new FormatException($"There is no option \"{name}\".");
            // The two switches store an empty text, as only their presence counts. Other options
            // advance i to consume the next argument, so a trailing "--data" fails here.
            given[name] = name is "--production" or "--debug-commands" ? ""
                : ++i < arguments.Count ? arguments[i] : throw new FormatException($"{name} needs a value.");
        }

        var options = new GameServiceOptions
        {
            Listen = EndPoint(given.GetValueOrDefault("--listen", "127.0.0.1:7777")),
            DataFolder = given.GetValueOrDefault("--data", "service"),
            PublicAddress = given.GetValueOrDefault("--public-address"),
            Environment = given.ContainsKey("--production") ? ApplicationEnvironment.Production : ApplicationEnvironment.Nonprod,
            AllowDebugCommands = given.ContainsKey("--debug-commands"),
            TelemetryFile = given.GetValueOrDefault("--telemetry"),
            Mail = given.TryGetValue("--mail-server", out var server) ? MailServerAt(server, given.GetValueOrDefault("--mail-from")) : null,
        };
        // Set only when given, so that the record's own default, the folder beside the program,
        // stays in force otherwise.
        return given.TryGetValue("--content", out var content) ? options with { ContentFolder = content } : options;
    }

    /// <summary>
    /// An address without a port parses as port 0, which makes GameService reuse its last port or
    /// take a free one.
    /// </summary>
    private static IPEndPoint EndPoint(string text) =>
        IPEndPoint.TryParse(text, out var address) ? address : throw new FormatException($"\"{text}\" is no address and port.");

    /// <summary>
    /// Called only if --mail-server is given; --mail-from alone leaves the service without a mail
    /// server.
    /// </summary>
    private static MailServer MailServerAt(string text, string? from)
    {
        // Exactly one colon is allowed, so an IPv6 address is refused. User and password are null
        // if their variables are not set.
        var parts = text.Split(':');
        if (parts.Length != 2 || !int.TryParse(parts[1], out var port) || from is null)
            throw new FormatException("A mail server needs HOST:PORT and --mail-from.");
        return new(
            parts[0], port, from, Environment.GetEnvironmentVariable("TRAILVEX_MAIL_USER"), Environment.GetEnvironmentVariable("TRAILVEX_MAIL_PASSWORD"));
    }
}

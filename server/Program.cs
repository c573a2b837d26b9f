/*
 * Starts the game service from the command line and keeps it running until a signal asks it to
 * stop. Options are read first, then logging is set up, then the service starts; leaving the block
 * disposes it. The exit code is 0 for help or a normal stop, 1 when starting fails on files or
 * access, and 2 for unreadable arguments.
 */
using System.Runtime.InteropServices;
using log4net;
using log4net.Appender;
using log4net.Config;
using log4net.Core;
using log4net.Layout;
using log4net.Repository.Hierarchy;
using Trailvex.Server;

if (args.Contains("--help"))
{
    Console.WriteLine(CommandLine.Usage);
    return 0;
}

GameServiceOptions options;
try
{
    options = CommandLine.Parse(args);
}
catch (FormatException unreadable)
{
    Console.Error.WriteLine($"{unreadable.Message}\n{CommandLine.Usage}");
    return 2;
}

var layout = new PatternLayout("%utcdate{yyyy-MM-dd HH:mm:ss.fff}Z %-5level %logger: %message%newline");
BasicConfigurator.Configure(new ConsoleAppender { Layout = layout });
LogManager.GetRepository().Threshold = Level.Info;
((Logger)LogManager.GetLogger(nameof(BattleDriver)).Logger).Level = Level.Warn; // it logs every objective of every match
var stop = new TaskCompletionSource();
Console.CancelKeyPress += (_, pressed) =>
{
    // Keeps the process alive, so that the service can be disposed in order. TrySetResult
    // tolerates repeated signals.
    pressed.Cancel = true;
    stop.TrySetResult();
};
// Registered before the start: a signal during it ends the wait below at once.
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Stop); // the terminal has been closed

GameService service;
try
{
    service = await GameService.StartAsync(options);
}
catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(refusal.Message);
    return 1;
}

await using (service)
{
    Console.WriteLine($"Ready on {service.Address}");
    await stop.Task;
}
return 0;

void Stop(PosixSignalContext signal)
{
    signal.Cancel = true;
    stop.TrySetResult();
}

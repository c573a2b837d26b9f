using System.Runtime;
using System.Runtime.InteropServices;
using Trailvex.Desktop;
using Trailvex.Engine;

var options = StartOptions.Read(args);
var phone = new SimulatedPhone { AsksPlayer = true };
HostApp app;
FileStream? folderLock;
try
{
    folderLock = DataFolder.Lock(options.DataFolder);
    if (folderLock == null)
        return 1;
    app = new HostApp(options.DataFolder, Path.Combine(options.DataFolder, "cache"));
    Device.Fill(phone, app, new DesktopPhone(phone, app.DataPath));
}
catch (Exception error) when (error is IOException or UnauthorizedAccessException)
{
    StartNotice.Show($"Trailvex can't keep its data in {options.DataFolder}: {error.Message}");
    return 1;
}

using var locked = folderLock;
await using var backend = new Backend(options);
GameHost.Preload();
backend.WarmUp();
using var messages = new PushLine((LocalPush)Device.Push, backend.FindAddress, TimeSpan.FromSeconds(10));
#if DEBUG
Device.Console.Enabled = true;
#endif

var bar = new SensorBar(phone, Path.Combine(AppContext.BaseDirectory, "fonts", "Inter-SemiBold.ttf"));
using var window = new PhoneWindow("Trailvex", bar, options.UseOpenGl);
// Records the methods that are compiled until the program ends; the next start compiles them ahead on another core.
// Not before the window is open: until then all cores are busy.
ProfileOptimization.SetProfileRoot(app.CachePath);
ProfileOptimization.StartProfile("start.profile");
using var audio = new AudioDevice();
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit); // the terminal has been closed
IHostWindow host = window;
if (options.ScriptClock is { } clock)
{
    var timed = new TimedWindow(window);
    new ScriptInput(window, timed, phone, clock).Start();
    host = timed;
}
new GameHost(host, audio).Run(options.FirstScene, options.Time);
return 0;

void Quit(PosixSignalContext signal)
{
    signal.Cancel = true;
    app.Quit();
}

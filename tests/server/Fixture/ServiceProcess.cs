/*
 * Runs the service in a child process, so that tests can end it abruptly and measure its processor
 * time and memory. Start returns only once the child has printed its address, so callers can
 * connect at once.
 */
using System.Diagnostics;

namespace Trailvex.Server.Tests;

/// <summary>The service as a program of its own, which can be killed.</summary>
public sealed class ServiceProcess : IDisposable
{
    private readonly Process process;

    private ServiceProcess(Process process, Uri address) => (this.process, Address) = (process, address);

    public Uri Address { get; }
    public TimeSpan ProcessorTime => Now.TotalProcessorTime;
    public long Memory => Now.WorkingSet64;

    private Process Now
    {
        get
        {
            // Process keeps the figures it has read before; without Refresh, later readings would
            // repeat them.
            process.Refresh();
            return process;
        }
    }

    public static async Task<ServiceProcess> Start(string dataFolder)
    {
        // Port 0 lets the system pick a free port, so the actual address has to come from the
        // output.
        var process = Process.Start(new ProcessStartInfo("dotnet")
        {
            ArgumentList = { typeof(GameService).Assembly.Location, "--listen", "127.0.0.1:0", "--data", dataFolder, "--content", TestService.FindContent() },
            RedirectStandardOutput = true,
        })!;
        const string ready = "Ready on ";
        // A null line means that the output has ended before the service was ready, which leads to
        // the exception below.
        while (await process.StandardOutput.ReadLineAsync() is { } line)
        {
            if (!line.StartsWith(ready, StringComparison.Ordinal))
                continue;
            // Unread output would hold the service up sooner or later.
            _ = process.StandardOutput.BaseStream.CopyToAsync(Stream.Null);
            return new(process, new Uri(line[ready.Length..]));
        }
        throw new InvalidOperationException("The service has ended.");
    }

    public void Kill()
    {
        process.Kill();
        // Kill may return before the process is gone, so wait until it has really ended.
        process.WaitForExit();
    }

    public void Dispose()
    {
        // A test may have killed the process already.
        if (!process.HasExited)
            Kill();
        process.Dispose();
    }
}

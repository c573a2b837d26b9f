/*
 * Starts the game against the service that command line arguments choose, and checks whether the
 * player gets into the world or reads a refusal. The tests in this process hand their arguments to
 * PressPlay, which builds a Backend from them, loads the boot scene and clicks New User;
 * ExpectRefusal then waits for the blocked screen. One test runs the program as a process of its
 * own instead and reads its exit code and standard error. What has been started is kept in one
 * list, and Dispose ends it before deleting the folder.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Desktop;
using Trailvex.Server;
using Trailvex.Server.Tests;

namespace Trailvex.Game.Tests;

/// <summary>The game with the service that its command line chooses.</summary>
public sealed class BackendTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("trailvex-backend-").FullName;
    private readonly List<IAsyncDisposable> running = [];
    private readonly TestHost host;

    public BackendTests()
    {
        Assets.Store = new(RepositoryContent.Folder);
        host = new();
    }

    public void Dispose()
    {
        // Static, so a login left here would still be set when the next test begins.
        AuthenticationManagementController.Login = null;
        host.Dispose();
        // Dispose can't await, so each part is disposed on a pool thread and waited for. The
        // folder may only go once nothing uses it any more.
        running.ForEach(part => Task.Run(async () => await part.DisposeAsync()).Wait());
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(ApplicationEnvironment.Production)]
    [InlineData(ApplicationEnvironment.Nonprod)]
    public void A_shared_service_of_either_kind_lets_the_player_in(ApplicationEnvironment environment)
    {
        var options = new GameServiceOptions
        {
            DataFolder = folder,
            ContentFolder = RepositoryContent.Folder,
            Environment = environment,
            Time = new ServiceClock(),
            Seed = TestDefaults.Seed,
        };
        var service = Start(options);

        PressPlay("--service", service.Address.Authority);

        host.StepUntil(() => ServedGame.IsInWorld);
        // The test sets no title ID, so the options supply one, and the client must end up with
        // the same.
        Assert.Equal(options.TitleId, PlayFabSettings.TitleId);
    }

    [Fact]
    public void A_wrong_address_is_told_in_plain_words()
    {
        using var unanswered = new Socket(SocketType.Stream, System.Net.Sockets.ProtocolType.Tcp);
        // Port 0 lets the system pick a free port. The socket is bound but never listens, so the
        // port stays taken while connections to it are refused.
        unanswered.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        var address = $"127.0.0.1:{((IPEndPoint)unanswered.LocalEndPoint!).Port}";

        PressPlay("--service", address);

        ExpectRefusal($"No game service answers at {address}.");
    }

    [Fact]
    public void The_player_reads_why_the_own_service_can_not_start_and_gets_in_once_it_can()
    {
        var file = Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "service")).FullName, "service.db");
        File.WriteAllText(file, "This is not what a database looks like.");

        PressPlay("--data", folder);

        ExpectRefusal($"The database {file} is damaged and has been left as it is.");

        File.Delete(file);
        host.Click("Got it");
        // New User alone isn't enough, because it would also match while the text about the retry
        // is still up.
        host.StepUntil(() => host.Texts().Contains("New User") && !host.Texts().Contains("Retry available"));
        host.Click("New User");
        host.StepUntil(() => ServedGame.IsInWorld);
    }

    /// <summary>
    /// Runs the program without a display, where it can't open its message box. Only Linux does without one. The home folder can't be written, either.
    /// </summary>
    [Theory]
    [InlineData("game.lock", true, "Trailvex is already open.")]
    [InlineData("cache", true, "Trailvex can't keep its data in ")]
    [InlineData("home", false, "Trailvex can't keep its data in ")]
    public void A_start_that_can_not_succeed_ends_with_one_sentence(string file, bool namesFolder, string words)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "A message box would wait for an answer.");
        // One open file serves all three cases. As game.lock it is held without sharing, as
        // another running game would hold it; as cache it is a file under a name in the data
        // folder; as home it only blocks the path built from it below.
        using var taken = new FileStream(Path.Combine(folder, file), FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        string[] arguments = namesFolder ? ["--data", folder] : [];
        var command = new ProcessStartInfo("dotnet", [typeof(Backend).Assembly.Location, .. arguments]) { RedirectStandardError = true };
        command.Environment["XDG_DATA_HOME"] = Path.Combine(taken.Name, "below a file");
        command.Environment.Remove("DISPLAY");
        command.Environment.Remove("WAYLAND_DISPLAY");

        using var program = Process.Start(command)!;
        // Reading to the end comes before the wait: a program that fills the pipe would otherwise
        // never exit.
        var errors = program.StandardError.ReadToEnd();
        program.WaitForExit();

        Assert.Equal(1, program.ExitCode);
        Assert.StartsWith(words, Assert.Single(errors.Split('\n', StringSplitOptions.RemoveEmptyEntries)));
    }

    private GameService Start(GameServiceOptions options)
    {
        var service = Task.Run(() => GameService.StartAsync(options)).GetAwaiter().GetResult();
        running.Add(service);
        return service;
    }

    private void PressPlay(params string[] arguments)
    {
        running.Add(new Backend(StartOptions.Read(arguments)));
        // The transport is read only once the Backend exists, and the TestLine then takes its
        // place with the old one inside. The host counts as waiting for the service as long as
        // that line isn't quiet.
        var line = new TestLine(PlayFabSettings.Transport!);
        (PlayFabSettings.Transport, host.AwaitsService) = (line, () => !line.IsQuiet);
        Scenes.LoadAsync(BootScene.Name);
        host.StepUntil(() => host.Texts().Contains("New User"));
        host.Click("New User");
    }

    private void ExpectRefusal(string words)
    {
        host.StepUntil(() => host.Texts().Contains("The way in is blocked"));
        host.Step(frames: 4);
        Assert.Contains(words, host.Texts());
    }
}

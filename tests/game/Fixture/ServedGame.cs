using System.Net;
using Trailvex.Client;
using Trailvex.Server;

namespace Trailvex.Game.Tests;

/// <summary>The whole game without a window, with its own controllers and a game service of its own. Nobody is logged in.</summary>
public sealed class ServedGame : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("trailvex-game-").FullName;
    private readonly GameServiceOptions options;
    private GameService service;
    private bool isServing = true;
    private readonly HttpBackendTransport transport;

    /// <param name="setUp">Otherwise the test starts the game itself, from its first scene.</param>
    /// <param name="serviceTime">The service's clock; none is the real one.</param>
    /// <param name="serviceVersion">None is that of the sources.</param>
    public ServedGame(bool setUp = true, TimeProvider? serviceTime = null, string? serviceVersion = null)
    {
        options = new() { DataFolder = folder, ContentFolder = RepositoryContent.Folder, Time = serviceTime ?? TimeProvider.System };
        if (serviceVersion != null) options = options with { Version = serviceVersion };
        service = StartService();
        transport = new(Task.FromResult(service.Address), TimeSpan.FromSeconds(15));
        PlayFabSettings.TitleId = options.TitleId;
        PlayFabSettings.Transport = Line = new(transport);
        Assets.Store = new(RepositoryContent.Folder);
        Host = new() { AwaitsService = () => !Line.IsQuiet };
        if (setUp)
            Host.Run(GameMaster.Instance.SetupControllers());
    }

    /// <summary>The boot screen has given way to the game.</summary>
    public static bool IsInWorld => Scenes.IsLoaded("World") && !Scenes.IsLoaded(BootScene.Name);

    public TestHost Host { get; }
    public TestLine Line { get; }
    public GameService Service => service;

    /// <summary>A new player starts the game and presses the only button that leads on.</summary>
    public void PressPlay()
    {
        Scenes.LoadAsync(BootScene.Name);
        Host.StepUntil(() => Host.Texts().Contains("New User"));
        Host.Click("New User");
    }

    /// <summary>The same, up to the home screen.</summary>
    public void Enter()
    {
        PressPlay();
        Host.StepUntil(() => IsInWorld);
    }

    /// <summary>From the next start on, the game has no more to explain and hardly anything to ask.</summary>
    public void MarkFirstRunDone()
    {
        Host.Phone.Grant("android.permission.ACCESS_FINE_LOCATION", true);
        OskelPlayerPrefs.LocationConfirmation = true;
        var tutorials = Directory.GetFiles(Path.Combine(RepositoryContent.Folder, "tutorials")).Select(Path.GetFileNameWithoutExtension);
        TutorialController.Instance.MarkAsCompleted([.. tutorials.Select(name => Assets.Get<Tutorial>($"tutorials/{name}"))]);
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = Time.Now.AddDays(7);
        Host.Step(frames: 20);
        // Data is written in turns: when this has arrived, all of it has.
        Host.Run(PlayerCustomDataController.Instance.UpdateUserData(nameof(PlayerCustomDataController.HasSeenRegistrationPrompt), "True"));
    }

    /// <summary>Gives things or money, as many runs would.</summary>
    public void Give(string asset, int quantity)
    {
        var world = Service.World;
        var content = world.Content.Get<GameData>(Assets.Get<GameData>(asset).Id);
        Host.Run(world.Players.Use(PlayerController.Instance.Id!, call => content is VirtualCurrency money
            ? call.Player.RewardCurrency(money, quantity, "")
            : call.Player.RewardItem((Item)content!, quantity, "")).AsFrameTask());
        Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
    }

    /// <summary>The service makes up a match for this player and nobody else yet.</summary>
    public JoinMatchResponse JoinMatch()
    {
        var request = new JoinMatchRequest { Nickname = Nickname.Default, RunType = ScheduledRunType.BATTLE };
        var answer = Host.Run(KelvadiPlayFabAPI.ExecuteFunctionAsync(new() { FunctionName = "JoinMatch", FunctionParameter = request }));
        Assert.True(answer.TryGetFunctionResponse<JoinMatchResponse>(out var match, out var error), error?.ErrorMessage);
        return match!;
    }

    /// <summary>The service goes away, with everybody who is connected to it.</summary>
    public void StopService()
    {
        if (!isServing) return;
        isServing = false;
        Task.Run(async () => await service.DisposeAsync()).Wait();
    }

    /// <summary>It comes back at the same place.</summary>
    public void RestartService() => (service, isServing) = (StartService(), true);

    /// <summary>Every mail that the service has sent, newest first.</summary>
    public IEnumerable<string> Mails()
    {
        service.World.Mail.Sent().Wait();
        return new DirectoryInfo(Path.Combine(folder, "mail")).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc).Select(file => File.ReadAllText(file.FullName));
    }

    public void Dispose()
    {
        AuthenticationManagementController.Login = null;
        Host.Dispose();
        transport.Dispose();
        StopService();
        Directory.Delete(folder, recursive: true);
    }

    private GameService StartService() => Task.Run(() => GameService.StartAsync(
        service == null ? options : options with { Listen = new(IPAddress.Loopback, service.Address.Port) })).GetAwaiter().GetResult();
}

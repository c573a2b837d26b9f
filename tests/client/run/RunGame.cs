using RaduruvUvava.NativeStepTracking;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

/// <summary>The game with all its content and controllers, a logged-in player and a simulated phone.</summary>
public sealed class RunGame : IDisposable
{
    public const string PlayerId = "ada";

    private readonly AssetStore before = Assets.Store;
    private readonly TestGame game;
    private readonly EngineLogTail log;

    public RunGame()
    {
        Assets.Store = new(before.Folder);
        game = new();
        Host.Run(GameMaster.Instance.SetupControllers());
        Host.Run(GameDataController.Instance.LoadGameDataOperation.RunningTask!.AsFrameTask());
        AuthenticationManagementController.Login = new() { EntityToken = new() { Entity = new() { Id = PlayerId } }, SessionTicket = "ticket" };
        Backend.Answer("UpdateUserData", new UpdateUserDataResult())
            .Answer<BaseJsonObject>("LookupPlayerProfile", _ => PlayerController.Instance.CachedLocalPlayerProfileResponse)
            .Answer("GetGameEvents", new GetGameEventsResponse { GameEvents = [] })
            .Answer("ListMissionInvitesFromFriends", new ListMissionInvitesResponse([]));
        Backend.Answer<UpdatePlayerProfileSettingsRequest>("UpdatePlayerSettings", request => new PlayerProfileSettingsDetail
        {
            BaselinePaceKmh = request.BaselinePaceKmh ?? 0,
            FastPaceKmh = request.FastPaceKmh ?? 0,
            SlowPaceKmh = request.SlowPaceKmh ?? 0,
        });
        Host.Phone.Grant("android.permission.ACTIVITY_RECOGNITION", true);
        NativeStepTrackingController.InitializeBeforeSceneLoad();

        GameMaster.Instance.BootstrapControllers.Clear();
        Host.Run(BootstrapperController.Instance.BootstrapAsync());
        foreach (var controller in GameMaster.Instance.InitializableControllers)
            controller.Initialize();
        SetUpNewPlayer();
        log = new();
    }

    public TestHost Host => game.Host;
    public FakeBackend Backend => game.Backend;
    public ActiveRunController Run => ActiveRunController.Instance;

    /// <summary>Everything that was logged since the game began.</summary>
    public List<string> Log => log.Texts;

    /// <summary>Sets the paces in the player's cached profile.</summary>
    public PlayerProfileSettingsDetail Paces
    {
        set => PlayerController.Instance.CachedLocalPlayerProfileResponse!.PlayerSettings = value;
    }

    /// <summary>Steps until the condition is true, without waiting in real time: the fake backend answers synchronously.</summary>
    public void PlayUntil(Func<bool> test, float limitSeconds = 60)
    {
        for (var left = limitSeconds; !test(); left -= 0.25f)
        {
            Assert.True(left > 0, $"What the test waits for has not come true within {limitSeconds} s.");
            Host.Step();
        }
    }

    /// <summary>Creates a local run whose messages all come from the test.</summary>
    public ActiveRun EnterLobby(ScheduledRunType type = ScheduledRunType.BATTLE)
    {
        var creating = Run.CreateLocalSimRun(type);
        PlayUntil(() => creating.IsCompleted);
        return Run.CurrentRun!;
    }

    /// <summary>Loads the world scene and its panels as the bootstrap does, but leaves no screen open: home would show a new player's popups.</summary>
    public void OpenWorld()
    {
        foreach (var step in BootstrapperController.Instance.CreateOperations())
        {
            if (step.Phase is not (BootstrappingOperationPhase.SceneLoad or BootstrappingOperationPhase.ScenePreperation))
                continue;
            step.Run();
            PlayUntil(() => step.RunningTask!.IsCompleted);
            Assert.Null(step.RunningTask!.Exception);
        }
        Host.Run(Assets.Get<PanelStackSystem>("panels/MainStack").ClearAsync().AsFrameTask());
        Learn("BattleBasics");
    }

    /// <summary>Marks a tutorial as completed.</summary>
    public static void Learn(string tutorial) => TutorialController.Instance.MarkAsCompleted(Assets.Get<Tutorial>($"tutorials/{tutorial}"));

    public static void Receive(BaseJsonObject message) => DownstreamController.Instance.SimulateReceivedMessage(message);

    public static PlayerDetail Player(string id, float distance = 0) =>
        new() { TitleId = id, DisplayName = id, RunDistance = distance, Nickname = new("Otter", id) };

    public void Dispose()
    {
        log.Dispose();
        AuthenticationManagementController.Login = null;
        game.Dispose();
        Assets.Store = before;
    }

    /// <summary>Gives the player the profile, gear and user data that start-up would fetch for a new account.</summary>
    private static void SetUpNewPlayer()
    {
        var player = PlayerController.Instance;
        var profile = new LookupPlayerProfileResponse { TitlePlayerId = PlayerId, Assets = new() { InventoryItems = [Own("GaleCleats"), Own("CairnShell")] } };
        player.CachedLocalPlayerProfileResponse = profile;
        player.SetupInventory(profile.Assets);
        PlayerCustomDataController.Instance.CurrentUserData = new() { Data = [] };
        player.EquippedGearItem = player.GetItemInstanceFromInstanceId("GaleCleats");

        static InventoryItemInstance Own(string gear) => new(Assets.Get<Gear>("gear/" + gear), gear, null, null);
    }
}

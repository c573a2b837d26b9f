namespace Trailvex.Client.Tests;

/// <summary>The game between two runs: all controllers, content and panels, a player logged in, and a backend of the test's own.</summary>
public sealed class WorldStage : IDisposable
{
    private readonly EngineLogTail log;

    public WorldStage()
    {
        Profile = new()
        {
            TitlePlayerId = "ada",
            DisplayName = "Ada",
            PlayerLevel = 4,
            PlayerExp = 1210,
            PlayerSettings = new() { BaselinePaceKmh = 10 },
            Assets = new() { InventoryItems = [], Wallet = [], CraftingRecipes = [] },
        };
        Backend.Answer("LoginWithAndroidDeviceID", PlayerGame.Account("ada", device: Device.Phone.Id))
            .Answer("GetUserData", new GetUserDataResult { Data = [] })
            .Answer("UpdateUserData", new UpdateUserDataResult())
            .Answer("GetGameEvents", new GetGameEventsResponse { GameEvents = [] })
            .Answer("ListMissionInvitesFromFriends", new ListMissionInvitesResponse([]))
            .Answer("LookupPlayerProfile", Profile);
        Host.Run(SetUp());
        Host.Step(0, 3);
        log = new();
    }

    public TestHost Host { get; } = new();
    public FakeBackend Backend { get; } = new();

    /// <summary>What the backend knows of the player.</summary>
    public LookupPlayerProfileResponse Profile { get; }

    /// <summary>What the log says of errors and exceptions.</summary>
    public List<string> Errors => log.Errors;

    /// <summary>The panels on the screen, the lowest first.</summary>
    public string Sight() => string.Join(" ", SceneObject.FindAll<PanelViewBase>().Select(view => view.Name.Replace("(Clone)", "")));

    /// <summary>Opens a screen, and waits until it stands.</summary>
    public void Push(string panel)
    {
        Host.Run(PVCHelper.Instance.PushMain(Assets.Get<PanelType>($"panels/{panel}")).AsFrameTask());
        Settle();
    }

    /// <summary>Lets movements end.</summary>
    public void Settle() => Host.Step(0.1f, 10);

    public void Dispose()
    {
        log.Dispose();
        AuthenticationManagementController.Login = null;
        Host.Dispose();
        Backend.Dispose();
    }

    private static async FrameTask SetUp()
    {
        await GameMaster.Instance.SetupControllers();
        await Scenes.LoadAsync("World"); // the first scene makes the data store anew
        foreach (var controller in GameMaster.Instance.InitializableControllers) controller.Initialize();
        await AuthenticationManagementController.Instance.LoginWithDeviceId();
        await PlayerCustomDataController.Instance.GetUserData();
        await GameDataController.Instance.LoadGameDataOperation.RunningTask!;
        await PlayerController.Instance.LookupLocalPlayerProfile(includeSettings: true, includeRoleAndLoadout: true, includeAssets: true);
        foreach (var operation in TutorialController.Instance.CreateOperations()!)
        {
            operation.Run();
            await operation.RunningTask!;
        }
        var panels = SceneObject.Instantiate(Assets.Get<PanelControllers>("ui/PanelControllers"), SceneObject.FindByTag("WorldCanvas")!.Transform);
        foreach (var panel in panels.SceneObject.GetComponentsInChildren<PanelViewControllerRegisterer>()) await panel.RegisterAsync();
    }
}

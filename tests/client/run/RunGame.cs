using RaduruvUvava.NativeStepTracking;

namespace Trailvex.Client.Tests;

/// <summary>The game with all its own content and controllers, a player logged in and a phone to run with.</summary>
public sealed class RunGame : IDisposable
{
    public const string PlayerId = "ada";

    private readonly AssetStore before = Assets.Store;

    public RunGame()
    {
        Assets.Store = new(before.Folder);
        Game = new();
        Host.Run(GameMaster.Instance.SetupControllers());
        Host.Run(GameDataController.Instance.LoadGameDataOperation.RunningTask!.AsFrameTask());
        LogIn();
        _ = new SceneObject("Sound") { Tag = "WwiseGlobal" };
        NativeStepTrackingController.InitializeBeforeSceneLoad();

        foreach (var controller in GameMaster.Instance.InitializableControllers)
            controller.Initialize();
        GameMaster.Instance.BootstrapControllers.Clear();
        Host.Run(BootstrapperController.Instance.BootstrapAsync());
        Dress();
    }

    public TestGame Game { get; }
    public TestHost Host => Game.Host;
    public ActiveRunController Run => ActiveRunController.Instance;

    /// <summary>Steps without leaving time for anybody outside: here everything answers at once.</summary>
    public void PlayUntil(Func<bool> test, float limitSeconds = 60)
    {
        for (var left = limitSeconds; !test(); left -= 0.25f)
        {
            Assert.True(left > 0, $"What the test waits for has not come true within {limitSeconds} s.");
            Host.Step();
        }
    }

    public void Dispose()
    {
        AuthenticationManagementController.Login = null;
        Game.Dispose();
        Assets.Store = before;
    }

    private void LogIn()
    {
        AuthenticationManagementController.Login = new() { EntityToken = new() { Entity = new() { Id = PlayerId } } };
        Game.Backend.Answer<UpdatePlayerProfileSettingsRequest>("UpdatePlayerSettings", request => new PlayerProfileSettingsDetail
        {
            BaselinePaceKmh = request.BaselinePaceKmh ?? 0,
            FastPaceKmh = request.FastPaceKmh ?? 0,
            SlowPaceKmh = request.SlowPaceKmh ?? 0,
        });
        Game.Backend.Answer("UpdateUserData", new UpdateUserDataResult());
    }

    /// <summary>What the start-up fetches of a player who has just begun.</summary>
    private static void Dress()
    {
        var player = PlayerController.Instance;
        var cleats = new InventoryItemInstance(Assets.Get<Gear>("gear/GaleCleats"), "cleats", null, null);
        player.CachedLocalPlayerProfileResponse = new() { TitlePlayerId = PlayerId };
        player.SetupInventory(new() { InventoryItems = [cleats] });
        player.EquippedGearItem = cleats;
    }
}

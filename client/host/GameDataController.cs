namespace Trailvex.Client;

/// <summary>Holds the game's whole content and finds it by id and by kind.</summary>
public class GameDataController : GameController<GameDataController>,
    IInitializableController, IPreBootstrapInitializableController, IBootstrapController, IDisposableController, IGameDataController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GameDataController));

    public string GameDataLabel = "";

    public BootstrappingOperation LoadGameDataOperation => throw new NotImplementedException();

    public void Initialize() => throw new NotImplementedException();

    public FrameTask PreBootstrapInitializeAsync() => throw new NotImplementedException();

    public List<BootstrappingOperation>? CreateOperations() => throw new NotImplementedException();

    public FrameTask LoadAllGameData(DecimalProgress progress) => throw new NotImplementedException();

    public FrameTask Dispose() => throw new NotImplementedException();

    public T? Get<T>(string? id) where T : GameData => throw new NotImplementedException();

    public List<T> GetAllOfType<T>() where T : GameData => throw new NotImplementedException();

    public void RegisterGameDataAssetRefForCleanupLater(IGameDataAssetReferenceCached assetReferenceCached) => throw new NotImplementedException();
}

namespace Trailvex.Client.UI;

/// <summary>Reads the health store of phones that have one. This platform has none, so it takes itself away.</summary>
public class HealthStoreController : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(HealthStoreController));

    protected override void Awake()
    {
        log.Debug("There is no health store on this platform.");
        SceneObject.Destroy(SceneObject);
    }
}

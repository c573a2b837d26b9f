namespace Trailvex.Client.UI;

/// <summary>Destroys its own object, because this platform has no health store to read.</summary>
public class HealthStoreController : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(HealthStoreController));

    protected override void Awake()
    {
        log.Debug("There is no health store on this platform.");
        SceneObject.Destroy(SceneObject);
    }
}

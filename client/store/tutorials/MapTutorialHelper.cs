using Trailvex.Client.Map;

namespace Trailvex.Client.Store;

/// <summary>On the map's tutorial panels: ends the map's wait when the panel goes.</summary>
public class MapTutorialHelper : Component
{
    protected override void OnDisable()
    {
        if (PathroverMapController.InstanceExists)
            PathroverMapController.Instance.pathroverMapMainView?.awaitingTutorial = false;
    }
}

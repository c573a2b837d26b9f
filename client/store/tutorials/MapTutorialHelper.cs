using Trailvex.Client.Map;

namespace Trailvex.Client.Store;

/// <summary>Attached to the map's tutorial panels: clears the map's <c>awaitingTutorial</c> flag when the panel is hidden.</summary>
public class MapTutorialHelper : Component
{
    protected override void OnDisable()
    {
        if (PathroverMapController.InstanceExists)
            PathroverMapController.Instance.pathroverMapMainView?.awaitingTutorial = false;
    }
}

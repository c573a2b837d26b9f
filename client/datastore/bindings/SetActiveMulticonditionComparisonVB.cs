using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Datastore;

/// <summary>Shows its object while a condition on the global data store holds.</summary>
public class SetActiveMulticonditionComparisonVB : Component
{
    public Condition condition = null!;

    public bool Evaluate() => condition.Evaluate();

    public void Refresh() => SceneObject.SetActive(Evaluate());

    protected override void Awake()
    {
        condition.AddListeners(Refresh);
        Refresh();
    }

    protected override void OnDestroy() => condition.RemoveListeners(Refresh);
}

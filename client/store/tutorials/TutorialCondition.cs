using Trailvex.Client.Datastore;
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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>Asks whether the player has been through a tutorial.</summary>
public class TutorialCondition : Tutorial.Condition
{
    public Actions Action;
    public Tutorial? TutorialParam;

    public override bool Evaluate() => Action switch
    {
        Actions.IsCompleted => TutorialController.Instance.IsCompleted(TutorialParam),
        Actions.IsNotCompleted => !TutorialController.Instance.IsCompleted(TutorialParam),
        var other => throw new NotImplementedException($"Action: {other} is not setup!"),
    };

    public enum Actions
    {
        IsNotCompleted = 0,
        IsCompleted = 1,
    }
}

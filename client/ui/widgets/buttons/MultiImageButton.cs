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
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>A button that tints everything on it, not only its background.</summary>
public class MultiImageButton : Button
{
    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        if (Transition != SelectableTransition.ColorTint)
            return;
        base.DoStateTransition(state, instant);
        foreach (var graphic in SceneObject.GetComponentsInChildren<Graphic>())
            graphic.FadeColor(Colors.Of(state), instant ? 0 : Colors.FadeTime);
    }
}

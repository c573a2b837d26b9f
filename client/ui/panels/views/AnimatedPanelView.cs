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

/// <summary>A view that comes and goes with the panel animators on its object.</summary>
public class AnimatedPanelView : PanelViewBase
{
    private List<IPanelAnimator>? animatorList;

    public override Task LoadAsync() => Task.CompletedTask;

    public override Task ShowAsync(CancellationToken cancellationToken)
    {
        SceneObject.SetActive(true);
        return Task.WhenAll(GetAnimators().Select(animator => animator.TransitionShowAsync()));
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        if (!SceneObject.ActiveSelf)
            return;
        await Task.WhenAll(GetAnimators().Select(animator => animator.TransitionHideAsync()));
        if (!cancellationToken.IsCancellationRequested && Loop.IsPlaying)
            SceneObject.SetActive(false);
    }

    /// <summary>Those on this very object.</summary>
    public List<IPanelAnimator> GetAnimators() => animatorList ??=
        [.. SceneObject.GetComponentsInChildren<IPanelAnimator>(includeInactive: true).Where(animator => ((Component)animator).SceneObject == SceneObject)];
}

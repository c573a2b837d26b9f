namespace Trailvex.Client.UI;

/// <summary>A view that is shown and hidden by the <see cref="IPanelAnimator"/> components on its object.</summary>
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

    /// <summary>The animators on the view's own object, not those on its children.</summary>
    public List<IPanelAnimator> GetAnimators() => animatorList ??=
        [.. SceneObject.GetComponentsInChildren<IPanelAnimator>(includeInactive: true).Where(animator => ((Component)animator).SceneObject == SceneObject)];
}

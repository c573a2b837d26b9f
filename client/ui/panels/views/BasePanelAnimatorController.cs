namespace Trailvex.Client.UI;

/// <summary>Plays a panel's transitions as states of an animator.</summary>
public abstract class BasePanelAnimatorController : Component, IPanelAnimator
{
    private const float Tolerance = 1e-6f;

    public Animator animator = null!;

    public abstract Task TransitionShowAsync();
    public abstract Task TransitionHideAsync();

    /// <summary>Plays a state. Completes when it has played to its end or the animator has left it.</summary>
    protected async Task TransitionAsync(int stateHash, int layer)
    {
        while (Loop.IsPlaying && animator.Exists() && (!animator.IsInitialized || !animator.SceneObject.ActiveInHierarchy))
            await FrameTask.NextFrame();
        if (!Loop.IsPlaying || !animator.Exists())
            return;
        animator.Play(stateHash);
        if (animator.GetState(layer).ShortNameHash != stateHash)
        {
            EngineLog.Write(LogKind.Error, $"The animator has no state with the hash {stateHash} on layer {layer}: the panel changes without it.", this);
            return;
        }

        var time = 0f;
        while (Loop.IsPlaying && animator.Exists() && time < 1 - Tolerance)
        {
            var now = animator.GetState(layer);
            time = now.ShortNameHash == stateHash && now.NormalizedTime >= time ? now.NormalizedTime : 1;
            await FrameTask.NextFrame();
        }
    }
}

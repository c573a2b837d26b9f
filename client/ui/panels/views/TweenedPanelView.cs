namespace Trailvex.Client.UI;

/// <summary>A view that plays its registered tweens when it is shown and hidden.</summary>
public class TweenedPanelView : PanelViewBase
{
    private readonly List<Tween> showTweens = [];
    private readonly List<Tween> dynamicShowTweens = [];
    private readonly List<Tween> hideTweens = [];
    private readonly List<Tween> dynamicHideTweens = [];

    /// <summary>Whether a hide skips its tweens. Read when the hide starts.</summary>
    public bool SkipTweenOut { get; set; }

    /// <summary>Registers a tween to play on every show. Registering completes it, so its end values apply immediately.</summary>
    public T RegisterShowTween<T>(T tween) where T : Tween => Register(tween, showTweens);

    /// <summary>Plays on every hide.</summary>
    public T RegisterHideTween<T>(T tween) where T : Tween => Register(tween, hideTweens);

    /// <summary>Plays on the next show only.</summary>
    public T RegisterDynamicShowTween<T>(T tween) where T : Tween => Register(tween, dynamicShowTweens);

    /// <summary>Plays on the next hide only.</summary>
    public T RegisterDynamicHideTween<T>(T tween) where T : Tween => Register(tween, dynamicHideTweens);

    public override Task LoadAsync() => Task.CompletedTask;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        SceneObject.SetActive(true);
        await Play(showTweens, dynamicShowTweens, CancellationToken.None);
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        if (!SkipTweenOut)
            await Play(hideTweens, dynamicHideTweens, cancellationToken);
        if (!cancellationToken.IsCancellationRequested)
            SceneObject.SetActive(false);
    }

    /// <summary>Completes the hide tweens and deactivates the view.</summary>
    public void HideImmediate()
    {
        foreach (var tween in hideTweens)
            tween.Complete();
        SceneObject.SetActive(false);
    }

    internal override void Join(PanelMotion motion)
    {
        RegisterHideTween(motion.Out());
        RegisterShowTween(motion.In());
    }

    private static T Register<T>(T tween, List<Tween> tweens) where T : Tween
    {
        tween.SetAutoKill(false);
        tweens.Add(tween);
        tween.Complete();
        return tween;
    }

    /// <summary>Restarts the tweens and awaits them all. Cancelling the token completes them immediately.</summary>
    private static async Task Play(List<Tween> lasting, List<Tween> dynamic, CancellationToken token)
    {
        Tween[] once = [.. dynamic];
        Tween[] all = [.. lasting, .. once];
        dynamic.Clear(); // tweens registered from here on play in the next transition
        foreach (var tween in all)
            tween.Restart();
        using (token.Register(() => Array.ForEach(all, tween => tween.Complete())))
            await FrameTask.WhenAll(all.Select(tween => tween.Finished()));
        foreach (var tween in once)
            tween.Kill();
    }
}

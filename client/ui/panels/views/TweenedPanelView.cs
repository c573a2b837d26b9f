namespace Trailvex.Client.UI;

/// <summary>A view that comes and goes with the tweens that it has registered.</summary>
public class TweenedPanelView : PanelViewBase
{
    private readonly List<Tween> showTweens = [];
    private readonly List<Tween> dynamicShowTweens = [];
    private readonly List<Tween> hideTweens = [];
    private readonly List<Tween> dynamicHideTweens = [];

    /// <summary>Read when a hide starts: it then takes the view away at once.</summary>
    public bool SkipTweenOut { get; set; }

    /// <summary>Plays on every show. The tweened values jump to their ends until then.</summary>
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

    /// <summary>Takes the view away without waiting for anything.</summary>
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

    /// <summary>Ends with the last tween; a cancelled token makes them all jump to their ends.</summary>
    private static async Task Play(List<Tween> lasting, List<Tween> dynamic, CancellationToken token)
    {
        Tween[] once = [.. dynamic];
        Tween[] all = [.. lasting, .. once];
        dynamic.Clear(); // what is registered from now on belongs to the next time
        foreach (var tween in all)
            tween.Restart();
        using (token.Register(() => Array.ForEach(all, tween => tween.Complete())))
            await FrameTask.WhenAll(all.Select(tween => tween.Finished()));
        foreach (var tween in once)
            tween.Kill();
    }
}

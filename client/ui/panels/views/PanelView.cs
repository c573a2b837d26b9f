namespace Trailvex.Client.UI;

/// <summary>A view that is simply switched on and off. Parts with a <see cref="PanelMotion"/> follow.</summary>
public class PanelView : PanelViewBase
{
    private readonly List<PanelMotion> motions = [];

    /// <summary>Another panel covers it, or did so until now.</summary>
    internal bool IsCovered { get; set; }

    /// <summary>Comes or goes at once.</summary>
    internal bool SkipMotions { get; set; }

    public override Task LoadAsync() => Task.CompletedTask;

    public override Task ShowAsync(CancellationToken cancellationToken)
    {
        SceneObject.SetActive(true);
        foreach (var motion in motions)
        {
            var comes = motion.In();
            if (SkipMotions)
                comes.Complete();
        }
        return Task.CompletedTask;
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        if (!SkipMotions)
            await FrameTask.WhenAll(motions.Select(motion => motion.Out().Finished())).WithToken(cancellationToken);
        SceneObject.SetActive(false);
    }

    internal override void Join(PanelMotion motion) => motions.Add(motion);
}

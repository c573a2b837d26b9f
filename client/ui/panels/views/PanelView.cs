namespace Trailvex.Client.UI;

/// <summary>A view that is shown and hidden by activating its object. Children with a <see cref="PanelMotion"/> are animated.</summary>
public class PanelView : PanelViewBase
{
    private readonly List<PanelMotion> motions = [];

    /// <summary>True when the view was hidden but stayed on the stack, until it is shown again.</summary>
    internal bool IsCovered { get; set; }

    /// <summary>Whether the next show or hide skips its animations.</summary>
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

using System.Numerics;
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>Base of every scrolling list of players: fades, refreshes when pulled, loads pages while scrolling, and changes relationships.</summary>
public abstract partial class PlayerListViewBase : ListHandler
{
    private const float FadeSeconds = 0.1f;

    // Pull-down thresholds, as the content's vertical position.
    private const float PullToRefresh = -30;
    private const float PullToGrowIcon = -60;
    private const float LongestPull = -70;

    private const float IconDegreesPerUnit = 5;
    private const float GrownIconScale = 1.3f;
    private const float IconSeconds = 0.25f;

    private static readonly ILog log = LogManager.GetLogger(nameof(PlayerListViewBase));

    internal ScrollView scrollRect = null!;
    internal CanvasGroup canvasGroup = null!;
    internal Image refreshIcon = null!;
    internal LoadingWheel? loadingWheel;

    private Tween? fade;
    private Tween? iconScaling;

    /// <summary>Shared by all rows, so that only one profile opens while its screen waits for the backend.</summary>
    internal SinglePush ProfilePush { get; set; } = new();

    /// <summary>Fades the list in; an empty one is refreshed first.</summary>
    public virtual FrameTask Show()
    {
        if (AllEntries.Count == 0)
            OnRefresh();
        return Fade(visible: true);
    }

    /// <summary>Fades the list out. It keeps its rows.</summary>
    public virtual FrameTask Hide() => Fade(visible: false);

    /// <summary>Moves the refresh icon with the pull, and limits the pull.</summary>
    public virtual void OnScroll(Vector2 position)
    {
        var (content, icon) = (scrollRect.Content, refreshIcon.Transform);
        var y = content.AnchoredPosition.Y;
        if (y is > LongestPull and < 0)
            icon.Rotation = IconDegreesPerUnit * y;
        if (y <= PullToGrowIcon && icon.LocalScale.X < GrownIconScale)
            ScaleIcon(GrownIconScale);
        if (y > PullToGrowIcon && icon.LocalScale.X > 1)
            ScaleIcon(1);
        if (y < LongestPull)
            content.AnchoredPosition = content.AnchoredPosition with { Y = LongestPull };
    }

    public virtual void OnRefresh() => Refresh().Forget();

    /// <summary>Empties the list. An override calls this first and then loads its first page.</summary>
    public virtual FrameTask Refresh()
    {
        ClearRows();
        return FrameTask.CompletedTask;
    }

    /// <summary>Handler for the end of a drag: refreshes if the list was pulled down far enough.</summary>
    public void CheckForManualRefresh()
    {
        if (IsPulledToRefresh(scrollRect))
            OnRefresh();
    }

    internal static bool IsPulledToRefresh(ScrollView scroll) => scroll.Content.AnchoredPosition.Y < PullToRefresh;

    /// <summary>Enables or disables input immediately, and fades. The task also completes when another fade interrupts it.</summary>
    protected FrameTask Fade(bool visible)
    {
        SetTakesInput(visible);
        fade?.Kill();
        fade = canvasGroup.TweenAlpha(visible ? 1 : 0, FadeSeconds);
        return fade.Finished();
    }

    protected void SetTakesInput(bool takesInput) => canvasGroup.Interactable = canvasGroup.BlocksRaycasts = takesInput;

    protected void ShowLoadingWheel(bool visible) => loadingWheel?.SceneObject.SetActive(visible);

    private void ScaleIcon(float scale)
    {
        iconScaling?.Kill();
        iconScaling = refreshIcon.Transform.TweenScale(scale, IconSeconds);
    }
}

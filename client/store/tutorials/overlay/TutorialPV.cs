using System.Numerics;
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>The tutorial overlay: a frame that dims all but one object, message boxes, a video and two highlights.</summary>
public partial class TutorialPV : PanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TutorialPV));

    // The frame's eight pieces reach from the framed object to the screen's edges. Left and Right are turned by 90°, so their width runs
    // along the frame's side. BottomLeftCorner stands on the right and BottomRightCorner on the left.
    internal RectTransform Top = null!, Bottom = null!, Left = null!, Right = null!;
    internal RectTransform TopLeftCorner = null!, TopRightCorner = null!, BottomLeftCorner = null!, BottomRightCorner = null!;
    internal Image TopImage = null!, BottomImage = null!, LeftImage = null!, RightImage = null!;
    internal Image TopLeftCornerImage = null!, TopRightCornerImage = null!, BottomLeftCornerImage = null!, BottomRightCornerImage = null!;

    /// <summary>Blocks all input while nothing is framed.</summary>
    internal RectTransform FullScreenUIBlocker = null!;

    internal Image FullScreenUIBlockerImage = null!;
    internal RectTransform ClickAnywhere = null!;
    internal TextBox[] Textboxes = [];
    internal RectTransform TapToContinue = null!;
    internal Image VideoPlayerImage = null!;
    internal SceneObject? VideoPlayerBackground;
    internal SceneObject? VideoSizeReference;
    internal VideoPlayer VideoPlayer = null!;
    internal SceneObject VideoAudioSource = null!;
    internal HighlightAnimationSetup ButtonHighlightSetup = new();
    internal HighlightAnimationSetup ClickToProgressSetup = new();

    private PanelViewControllerProvider provider = null!;
    private PanelType tutorialPanel = null!;
    private TutorialPVC? controller;

    private CanvasGroup group = null!;
    private TutorialHighlighter outline = null!;
    private Image[] frameImages = [];

    /// <summary>The parent of <see cref="TapToContinue"/> while no message box is shown.</summary>
    private RectTransform hintPlace = null!;

    public void OnAdvanceTutorial() => controller!.AdvanceTutorial();

    public void SetColors(Tutorial tutorial)
    {
        foreach (var image in frameImages)
            image.Color = tutorial.ScrimColor;
        FullScreenUIBlockerImage.Color = tutorial.ScrimColor;
    }

    /// <summary>Shows the state's message in the boxes at its location; null hides all boxes.</summary>
    public void SetTextBox(Tutorial.State? state)
    {
        var hintParent = hintPlace;
        foreach (var box in Textboxes)
        {
            var isShown = box.Location == state?.MessageLocation;
            box.Root.SceneObject.SetActive(isShown);
            if (isShown)
                (box.Message.Text, hintParent) = (state!.Message, box.Message.Transform.Parent!);
        }

        TapToContinue.SetParent(hintParent, keepWorldPlacement: false);
    }

    public void ToggleVideo(bool on)
    {
        VideoPlayerImage.SceneObject.SetActive(on);
        VideoPlayerBackground?.SetActive(on);
        VideoSizeReference?.SetActive(on);
    }

    public void ToggleFocusBox(bool on)
    {
        foreach (var image in frameImages)
            image.SceneObject.SetActive(on);
        outline.SceneObject.SetActive(on);
    }

    /// <summary>A hidden overlay is not drawn and lets all input through.</summary>
    public void SetHidden(bool hidden) => (group.Alpha, group.BlocksRaycasts) = (hidden ? 0 : 1, !hidden);

    /// <param name="padding">The margin around the target, in world units.</param>
    public void FocusOnTarget(Canvas canvas, float padding, RectTransform target)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        target.GetWorldCorners(corners);
        var bottomLeft = OnPixel(corners[0] + new Vector2(-padding, -padding));
        var topLeft = OnPixel(corners[1] + new Vector2(-padding, padding));
        var topRight = OnPixel(corners[2] + new Vector2(padding, padding));
        var bottomRight = OnPixel(corners[3] + new Vector2(padding, -padding));
        (TopLeftCorner.Position, TopRightCorner.Position) = (topLeft, topRight);
        (BottomLeftCorner.Position, BottomRightCorner.Position) = (bottomRight, bottomLeft);

        // Use the canvas's world scale, not ScaleFactor, which is in pixels and depends on the window.
        var scale = canvas.Transform.LossyScale.X;
        var (width, height) = (Vector2.Distance(topLeft, topRight) / scale, Vector2.Distance(topLeft, bottomLeft) / scale);
        PlaceBar(Top, topLeft, topRight, width);
        PlaceBar(Bottom, bottomRight, bottomLeft, width);
        PlaceBar(Left, topLeft, bottomLeft, height);
        PlaceBar(Right, topRight, bottomRight, height);
        PlaceOutline(target, padding + OutlineWidth - 1);

        // Snaps to whole pixels: translucent pieces that meet inside a pixel leave a bright seam.
        Vector2 OnPixel(Vector2 point) => Vector2.Round(point * canvas.ScaleFactor) / canvas.ScaleFactor;
    }

    public void ToggleHighlightObject(bool on, HighlightAnimationSetup setup, RectTransform? target)
    {
        setup.HighlightObject.SetActive(on && target != null);
        if (target != null)
        {
            Span<Vector2> corners = stackalloc Vector2[4];
            target.GetWorldCorners(corners);
            setup.HighlightObject.Transform.Position = (corners[0] + corners[1] + corners[2] + corners[3]) / 4;
        }

        if (on && setup.Animations is not { Length: > 0 })
        {
            SetUpHighlightAnimations(setup.LargeHighlight, setup.SmallHighlight, out setup.Animations);
            log.Info($"Animations null: {setup.Animations == null} animations number: {setup.Animations?.Length}");
        }

        foreach (var animation in setup.Animations ?? [])
        {
            if (on)
                animation.Play();
            else
                animation.Pause();
        }
    }

    /// <summary>Two endless loops of 4 s; the small ring trails the large one by half a second.</summary>
    public static void SetUpHighlightAnimations(Image large, Image small, out Sequence[] sequences) =>
        sequences = [GrowAndFade(large, before: 0, after: 1), GrowAndFade(small, before: 0.5f, after: 0.5f)];

    protected override void Awake()
    {
        base.Awake();
        controller = provider.Get<TutorialPVC>(tutorialPanel);
    }

    /// <summary>Pauses the highlights, because tweens keep running while their objects are inactive.</summary>
    protected override void OnDisable()
    {
        ToggleHighlightObject(false, ButtonHighlightSetup, null);
        ToggleHighlightObject(false, ClickToProgressSetup, null);
    }

    private static Sequence GrowAndFade(Image ring, float before, float after)
    {
        var sequence = new Sequence()
            .Append(ring.Transform.TweenScale(0, 0))
            .AppendInterval(before)
            .Append(ring.Transform.TweenScale(ring.Transform.LocalScale.X, 2))
            .AppendInterval(1)
            .Join(ring.TweenAlpha(0, 1))
            .AppendInterval(after);
        sequence.SetLoops(-1);
        return sequence;
    }

    private static void PlaceBar(RectTransform bar, Vector2 from, Vector2 to, float width)
    {
        bar.SizeDelta = bar.SizeDelta with { X = width };
        bar.Position = (from + to) / 2;
    }

    private void PlaceOutline(RectTransform target, float margin)
    {
        var shift = (2 * target.Pivot - Vector2.One) * margin;
        outline.rectTransform.Pivot = target.Pivot;
        (outline.framedTransform, outline.padding) = (target, new(shift.X, shift.Y, 2 * margin, 2 * margin));
        outline.Follow();
    }

    /// <summary>A message box for one <see cref="Tutorial.State.TextLocation"/>.</summary>
    public record TextBox(Tutorial.State.TextLocation Location, RectTransform Root, Label Message);
}

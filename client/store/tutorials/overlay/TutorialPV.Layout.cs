/*
 * Builds the overlay's elements and stores references to them in fields, through which the rest of
 * the class moves, recolours and toggles them. The frame, outline, message boxes, video and
 * highlights start inactive, and the controller switches on what a state needs. Layout has to run
 * before Awake, which looks up the controller with the provider and panel type set here.
 */
using System.Numerics;
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Template("ui/Tutorial")]
public partial class TutorialPV : ILayout<TutorialPV>
{
    /// <summary>The size of a frame piece: more than the screen's height, so that it reaches the edge from anywhere.</summary>
    private const float Reach = 1400;

    /// <summary>
    /// PlaceOutline adds this less 1 to the padding: a padding of 10 gives a margin of 13, so the
    /// outline is 26 wider and higher than its target.
    /// </summary>
    private const float OutlineWidth = 4;
    private const float EdgeDistance = 140;

    public static Element Layout(TutorialPV v)
    {
        v.provider = Assets.Get<PanelViewControllerProvider>(StackName.Tutorial.ProviderId);
        v.tutorialPanel = Assets.Get<PanelType>(TutorialPanels.Tutorial);
        var blocker = Ui.Image().As(out v.FullScreenUIBlockerImage).Fill();
        var tapArea = Ui.Layer().Fill().OnClick(v.OnAdvanceTutorial);
        (v.FullScreenUIBlocker, v.ClickAnywhere) = (blocker.Transform, tapArea.Transform);
        var outline = PositionedByCode(Ui.Shape(new(Color.Clear, 2 * OutlineWidth, Palette.Sun, OutlineWidth)), new(0.5f), 0).With(out v.outline).Inactive();
        // Later children lie above earlier ones. The tap area would take the press meant for a
        // framed control, so UpdateOverlay switches it off while the state waits for one.
        return Ui.Layer(
            blocker,
            Frame(v),
            tapArea,
            IgnoringPointer(Ui.Layer(outline, Video(v), Boxes(v)).Fill()),
            Hint(v),
            Highlight(v.ButtonHighlightSetup, 150, Palette.Card),
            Highlight(v.ClickToProgressSetup, 46, Palette.Teal)
        ).Fill().With(out v.group);
    }

    /// <summary>
    /// Each pivot is the point that FocusOnTarget puts on the framed rectangle, and the piece
    /// extends outwards from there. Top has its pivot on its lower edge and reaches up; Left has
    /// the same pivot, but its 90° turn makes it reach left. BottomLeftCorner's pivot is its own
    /// top left, so it spreads right and down from the rectangle's bottom right.
    /// </summary>
    private static Element Frame(TutorialPV v)
    {
        Element<Image>[] pieces =
        [
            Piece(new(0.5f, 0), 0, out v.Top).As(out v.TopImage),
            Piece(new(0.5f, 1), 0, out v.Bottom).As(out v.BottomImage),
            Piece(new(0.5f, 0), 90, out v.Left).As(out v.LeftImage),
            Piece(new(0.5f, 0), -90, out v.Right).As(out v.RightImage),
            Piece(new(1, 0), 0, out v.TopLeftCorner).As(out v.TopLeftCornerImage),
            Piece(new(0, 0), 0, out v.TopRightCorner).As(out v.TopRightCornerImage),
            Piece(new(0, 1), 0, out v.BottomLeftCorner).As(out v.BottomLeftCornerImage),
            Piece(new(1, 1), 0, out v.BottomRightCorner).As(out v.BottomRightCornerImage),
        ];
        v.frameImages = [.. pieces.Select(piece => piece.Component)];
        return Ui.Layer(pieces).Fill();
    }

    private static Element<Image> Piece(Vector2 pivot, float rotation, out RectTransform rect)
    {
        var piece = PositionedByCode(Ui.Image(), pivot, Reach).Inactive();
        rect = piece.Transform;
        rect.Rotation = rotation;
        return piece;
    }

    private static Element Boxes(TutorialPV v)
    {
        List<TextBox> boxes = [];
        var all = Ui.Layer(
            Box(Tutorial.State.TextLocation.Top, Align.Top, -EdgeDistance),
            Box(Tutorial.State.TextLocation.Middle, Align.Center, 0),
            Box(Tutorial.State.TextLocation.Bottom, Align.Bottom, EdgeDistance)).Fill();
        // Box adds to the list as the arguments above are evaluated, so the array can be filled
        // only after that call.
        v.Textboxes = [.. boxes];
        return all;

        Element Box(Tutorial.State.TextLocation location, Align at, float y)
        {
            // The message has a column to itself because SetTextBox moves the tap hint into the
            // message's parent, where it joins the text.
            var box = Ui.Row(
                Parts.Tile("runners/wren", Palette.Sky, 96),
                Ui.Column(Ui.Text("", Look.Label with { LineHeight = 1.35f }).As(out var message)).Gap(8).Flex()
            ).AlignTo(Align.Left).Back(Look.Card).Padding(20, 20).Gap(18).Size(500, 0).Place(at, 0, y).Inactive();
            boxes.Add(new(location, box.Transform, message));
            return box;
        }
    }

    private static Element Hint(TutorialPV v)
    {
        var dot = Ui.Shape(new(Palette.Teal, 6)).Size(12, 12);
        var hint = Ui.Row(Ui.Text("Tap to go on", Look.Small), dot)
            .AlignTo(Align.Left).Gap(22).Back(new(Palette.Card, 16)).Size(0, 32).OnClick(v.OnAdvanceTutorial);
        // The highlight's focus is the dot, not the place, so the rings follow the hint when it
        // moves into a message box.
        var place = Ui.Layer(hint).Place(Align.Bottom, 0, EdgeDistance);
        (v.TapToContinue, v.ClickToProgressSetup.Focus, v.hintPlace) = (hint.Transform, dot.Transform, place.Transform);
        return place;
    }

    private static Element Video(TutorialPV v)
    {
        var background = Ui.Shape(Look.Card).Fill();
        // The margins of 12 leave 476 by 324 for the picture. The audio source sits on this
        // inactive root, so PlayVideo activates it before playing.
        var video = Ui.Layer(background, Ui.Image().As(out v.VideoPlayerImage).With(out v.VideoPlayer).Fill(12, 12, 12, 12))
            .Size(500, 348).Place(Align.Center, 0, 100).Inactive();
        (v.VideoPlayerBackground, v.VideoSizeReference, v.VideoAudioSource) = (background.Object, video.Object, video.Object);
        return video;
    }

    /// <summary>
    /// The small ring is 0.7 of the large one: a size of 150 gives 150 and 105, both with an arc
    /// width of 2 + 150 / 40 = 5.75. The centred pivot lets ToggleHighlightObject put the rings on
    /// the middle of a target.
    /// </summary>
    private static Element Highlight(HighlightAnimationSetup setup, float size, Color color)
    {
        var rings = PositionedByCode(Ui.Layer(Ring(1).As(out setup.LargeHighlight), Ring(0.7f).As(out setup.SmallHighlight)), new(0.5f), size).Inactive();
        setup.HighlightObject = rings.Object;
        return IgnoringPointer(rings);

        Element<Image> Ring(float share) => PositionedByCode(Parts.Arc(color, 1, 2 + size / 40), new(0.5f), size * share);
    }

    /// <summary>Makes the element a square that is positioned by code, not by a layout group.</summary>
    private static E PositionedByCode<E>(E element, Vector2 pivot, float size) where E : Element
    {
        var rect = element.Fill().Transform;
        // With both anchors at one point, SizeDelta is the actual size, as PlaceBar and Follow
        // expect; with the stretched anchors of Fill it would be relative to the parent.
        rect.AnchorMin = rect.AnchorMax = new(0.5f);
        (rect.Pivot, rect.AnchoredPosition, rect.SizeDelta) = (pivot, Vector2.Zero, new(size));
        return element;
    }

    /// <summary>Makes the element and its children ignore pointer input.</summary>
    private static Element IgnoringPointer(Element element)
    {
        // Inactive children count too, since the boxes and video are built inactive. The hint
        // joins a box only later, so it stays clickable there.
        foreach (var graphic in element.Object.GetComponentsInChildren<Graphic>(includeInactive: true))
            graphic.RaycastTarget = false;
        return element;
    }
}

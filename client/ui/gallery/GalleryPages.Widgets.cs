/*
 * Builds the gallery page for things that move or react: buttons with extra components, layout
 * groups, tabs, an arrow that points and the shared animations. Widgets lays out the page and
 * takes its last two sections from Pointer and Moving. The private components do what needs live
 * objects: Dotted fills the layout groups, PointsAt places the arrow once it starts, and Explained
 * opens and closes a tooltip. Elements are created first and wired afterwards, since the handlers
 * need their transforms or components.
 */
namespace Trailvex.Client.UI;

/// <summary>The page of interactive widgets, layout groups and animations.</summary>
internal static partial class GalleryPages
{
    public static Element Widgets()
    {
        // The label is created further down, but the hold handler needs it here. The lambda
        // captures the variable, not its present null, so it finds the label as long as the page
        // is complete before a hold ends.
        Label? held = null;
        var hold = Parts.Button("Hold me", Nothing, Look.Quiet)
            .With<Element<Button>, ClickAndHoldButton>(button => button.OnCompletedBoundEvent.Bind(() => held!.Text = "Held"));
        return Page(
            Parts.Heading("Held, squashed, with a tooltip"),
            Ui.Row(
                hold.Flex(),
                Parts.Button("Squash", Nothing).With(out AnimatedButton _).Flex(),
                Parts.Button("What?", Nothing).With(out Explained _).Flex()).Gap(12),
            Ui.Text("Not held yet", Look.Note).As(out held),
            Parts.Heading("On an arc, in a grid"),
            Ui.Row(
                Ui.Shape(new(Color.Clear)).Size(220, 170).With<Element, RadialLayoutGroup>(arc => (arc.radius, arc.shift) = (76, 90)).With(out Dotted _),
                Ui.Shape(new(Color.Clear)).Size(240, 170).With<Element, GridLayoutGroupExt>(grid =>
                {
                    (grid.Constraint, grid.ConstraintCount) = (GridConstraint.FixedColumnCount, 5);
                    (grid.CellSize, grid.Spacing, grid.ChildAlignment) = (new(36, 36), new(8, 8), Align.Center);
                }).With(out Dotted _)).AlignTo(Align.Center),
            Parts.Heading("Tabs of the menu screens"),
            Parts.BottomTabs(
                Parts.BottomTab("bag", "Kit", "Inventory", Nothing),
                Parts.BottomTab("quest", "Quests", "Quests", Nothing).Set(tab => tab.Badge.Show("!")),
                Parts.BottomTab("run", "Run", "Home", Nothing),
                Parts.BottomTab("friends", "Friends", "Friends", Nothing).Set(tab => tab.Badge.Show(3)),
                Parts.BottomTab("shop", "Store", "Store", Nothing)),
            Parts.Heading("Pointing"),
            Pointer(),
            Parts.Heading("Moving"),
            Moving());
    }

    /// <summary>
    /// Each button replays one animation of Motion on something that is already on the page, so it
    /// can be pressed again and again.
    /// </summary>
    private static Element Moving()
    {
        var count = Ui.Text("2,480", Look.Strong);
        // Made with an empty action because the real handler animates the button's own transform,
        // which exists only after this call.
        var refused = Parts.Button("Refuse", () => { });
        refused.Component.OnClick.Bind(() => Motion.Refuse(refused.Transform));
        var chosen = Parts.Button("Choose", () => { });
        // The current scale serves as the state: at exactly 1 the button grows to 1.05, and at any
        // other value it returns to 1. A click while it is still growing therefore shrinks it
        // again.
        chosen.Component.OnClick.Bind(() => Motion.Choose(chosen.Transform, chosen.Transform.LocalScale.X == 1));
        // The lists run in parallel: inTurn holds the texts to lay out, groups the canvas group of
        // each text, in the order in which they fade in.
        var (inTurn, groups) = (new List<Element>(), new List<CanvasGroup>());
        for (var i = 1; i <= 3; i++)
        {
            inTurn.Add(Ui.Text($"{i}", Look.Heading).Flex().With(out CanvasGroup group));
            groups.Add(group);
        }

        // CountUp gets the label that is also the button's content, so the number changes in
        // place. The three digits start to fade in after 0, 0.06 and 0.12 seconds.
        return Ui.Row(
            Ui.Button(() => Motion.CountUp(count.Component, 0, 2480), count).Back(Look.Quiet).Size(0, 76).Flex(),
            refused.Flex(),
            chosen.Flex(),
            Ui.Button(() => Motion.EnterInTurn(groups), Ui.Row([.. inTurn]).Padding(14, 0)).Back(Look.Quiet).Size(0, 76).Flex()).Gap(12);
    }

    private static Element Pointer()
    {
        var target = Parts.Tile("gear/sunlamp").Place(Align.Center);
        // The pivot at the middle of the lower edge makes the arrow's tip, not its centre, the
        // point that is positioned.
        var arrow = Parts.Icon("down", Palette.Coral, 40).Place(Align.Center).Set(image => image.Transform.Pivot = new(0.5f, 0));
        return Ui.Layer(target, arrow).Size(0, 170).With<Element, UIAttachmentView>(view =>
            (view._attachment, view.keepInView, view.Padding) = (arrow.Transform, true, 20))
            .With<Element, PointsAt>(it => it.Target = target.Transform);
    }

    /// <summary>
    /// Delays the call of Show until Start, as the target has no final position while Pointer is
    /// still building the elements.
    /// </summary>
    private sealed class PointsAt : Component
    {
        public RectTransform Target { get; set; } = null!;

        protected override void Start()
        {
            // The layout has to be computed before Show, or the arrow would be placed by positions
            // that are out of date.
            LayoutGroup.RebuildNow(Transform);
            GetComponent<UIAttachmentView>()!.Show(Target);
        }
    }

    /// <summary>Fills a group with seven dots.</summary>
    private sealed class Dotted : Component
    {
        /// <summary>
        /// Seven dots leave the grid's second row partly filled: five in the first, two in the
        /// second. The first dot is coral, which shows where the group begins and in which
        /// direction it runs.
        /// </summary>
        protected override void Awake()
        {
            for (var i = 0; i < 7; i++)
            {
                var dot = new SceneObject($"Dot {i}", Transform);
                dot.Transform.SizeDelta = new(24, 24);
                dot.AddComponent<Shape>().Style = new(i == 0 ? Palette.Coral : Palette.Teal, 12);
            }
        }
    }

    /// <summary>Toggles a tooltip below its button on each click, drawn over the rest of the screen.</summary>
    private sealed class Explained : Component
    {
        /// <summary>
        /// The tooltip's parent, created on the first click and reused until the button is
        /// disabled. It hangs under the canvas root, not under the button, so it has to be
        /// destroyed separately.
        /// </summary>
        private SceneObject? place;
        private Tooltip? tooltip;

        protected override void Awake() => GetComponent<Button>()!.OnClick.AddListener(() =>
        {
            if (tooltip.Exists())
            {
                tooltip.Close();
                return;
            }

            place ??= new("Explanation", SceneObject.GetComponentInParent<Canvas>()!.Root.Transform);
            // Keeps a layout group on the canvas root from moving the object. On later clicks the
            // component is already there, hence the get-or-add.
            place.GetOrAddComponent<LayoutElement>().Ignore = true;
            // A point 20 units below the button's lower edge, converted to world space because the
            // two objects have different parents. It is set on each opening, in case the button
            // has moved.
            place.Transform.Position = Transform.ToWorld(new(0, Transform.Rect.YMin - 20));
            tooltip = SceneObject.Instantiate(Ui.Template<Tooltip>(), place.Transform);
            tooltip.InitializeDynamic("Pulses", "A pulse is good for one throw, so throw it at something.");
        });

        protected override void OnDisable()
        {
            // Takes the tooltip along, as it is a child of this object. The field is then cleared
            // so that the next click creates a new place.
            SceneObject.Destroy(place);
            place = null;
        }
    }
}

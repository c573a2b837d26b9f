/*
 * Tests a set of small widgets that have nothing in common but their size. Each test puts what it
 * needs on a fresh WidgetStage, lets time pass through Host.Step where the widget works over time,
 * and reads the visible result from a label, an image or a transform. Fields are mostly set in the
 * callback of stage.Add, because that runs before the component's Awake. The stage also clears the
 * DataStore when it is built, so a value stored by one test does not reach the next.
 */
using System.Numerics;
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using Location = Trailvex.Client.UI.UIAttachmentView.Location;

namespace Trailvex.Client.Tests;

public sealed class SmallWidgetTests : IDisposable
{
    private readonly WidgetStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The target is 100 high, so its edges lie 50 from its middle. At 485 the place above would be
    /// 535, too close to the view's upper end at 585, so the arrow goes below, to 485 - 50 = 435,
    /// turned by 180. At -520 the lower right place flips to the upper right one: -520 + 50 = -470,
    /// with the side kept. At -200 there is room and the chosen place stands.
    /// </summary>
    [Theory]
    [InlineData(Location.TopMiddle, 0, false, 0, 50, 0)]
    [InlineData(Location.TopMiddle, 485, true, 0, 435, 180)]
    [InlineData(Location.BottomLeft, -200, true, -50, -250, 135)]
    [InlineData(Location.BottomRight, -520, true, 50, -470, -45)]
    public void An_arrow_takes_the_other_side_where_there_is_no_room(Location location, float y, bool keepInView, float atX, float atY, float turned)
    {
        var target = WidgetStage.New("Target", stage.Canvas).Transform;
        target.AnchoredPosition = new(0, y);
        var view = stage.Add<UIAttachmentView>(
            it => (it._attachment, it.keepInView) = (WidgetStage.New("Arrow", stage.Canvas).Transform, keepInView),
            width: 540,
            height: 1170);
        // The view hides its attachment when it wakes, and only Show brings it out.
        Assert.False(view._attachment!.SceneObject.ActiveSelf);
        view.Show(target, location);
        Assert.Equal(
            (new Vector2(atX, atY), turned, true),
            (view._attachment.AnchoredPosition, view._attachment.Rotation, view._attachment.SceneObject.ActiveSelf));
    }

    [Fact]
    public void A_progress_bar_restarts_from_its_beginning()
    {
        var bar = stage.Add<ButtonProgressBar>(it => (it.anim, it.animationNameString) = (it.SceneObject.AddComponent<Animator>(), "Fill"));
        bar.anim.Add(new("Fill", 2, _ => { }));
        bar.RestartAnimation();
        stage.Host.Step(0.25f, 4);
        // Makes sure the animation has really advanced; otherwise the zero below would prove
        // nothing.
        Assert.True(bar.anim.GetState(0).NormalizedTime > 0);

        bar.ResetProgressBar();
        bar.RestartAnimation();
        // Read without a step in between, so the restart itself has to rewind the state.
        Assert.Equal(0, bar.anim.GetState(0).NormalizedTime);
    }

    /// <summary>
    /// Flipping both ways must swap top with bottom and left with right: BottomLeft has to come
    /// back as a place that is top and right. The loop takes its values from the enum, so a new
    /// place is covered as soon as it is declared.
    /// </summary>
    [Fact]
    public void Every_place_of_an_attachment_mirrors_into_its_opposite()
    {
        foreach (var location in Enum.GetValues<Location>())
        {
            var mirrored = UIAttachmentView.FlipVertical(UIAttachmentView.FlipHorizontal(location));
            Assert.Equal(
                (UIAttachmentView.IsTop(location), UIAttachmentView.IsBottom(location), UIAttachmentView.IsLeft(location), UIAttachmentView.IsRight(location)),
                (UIAttachmentView.IsBottom(mirrored), UIAttachmentView.IsTop(mirrored), UIAttachmentView.IsRight(mirrored), UIAttachmentView.IsLeft(mirrored)));
        }

        // 9 is not a declared place. The questions about a side reject such a value, while
        // flipping hands it back unchanged.
        Assert.Throws<ArgumentOutOfRangeException>(() => UIAttachmentView.IsTop((Location)9));
        Assert.Equal((Location)9, UIAttachmentView.FlipHorizontal((Location)9));
    }

    /// <summary>
    /// 330 is 5 * 60 + 30. Seconds are rounded before they are split, so 59.5 becomes a full minute
    /// and not 00'60. Halves go to the even number, which is why 58.5 gives 58. Minutes run on past
    /// the hour, and a value that is no number is shown as it is.
    /// </summary>
    [Theory]
    [InlineData(330, "05'30")]
    [InlineData(59.5f, "01'00")]
    [InlineData(58.5f, "00'58")]
    [InlineData(3600, "60'00")]
    [InlineData("soon", "soon")]
    public void A_pace_reads_as_minutes_and_seconds(object value, string text)
    {
        DataStore.Set("pace", value);
        var label = stage.Add<Label>();
        stage.Add<SecondsPerDistanceUnitRichTextLabelVB>(it => (it.Path, it.Label) = ("pace", label));
        stage.Host.Step();
        Assert.Equal(text, label.Text);
    }

    [Fact]
    public void Dots_grow_while_something_is_waited_for()
    {
        var label = stage.Add<Label>(it => it.Text = "Old");
        label.StartRoutine(token => ThreeDotsAnimator.AnimateDotsText(label, "Reconnecting", token));
        var texts = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            // The text is read before each step, so the first entry shows that starting the
            // routine leaves the old text until a frame has run. After three dots the cycle begins
            // again with none.
            texts.Add(label.Text);
            stage.Host.Step(0.5f);
        }

        Assert.Equal(["Old", "Reconnecting", "Reconnecting.", "Reconnecting..", "Reconnecting...", "Reconnecting"], texts);
    }

    [Fact]
    public void Tips_fit_the_players_level()
    {
        var text = stage.Add<Label>();
        var panel = stage.Add<LoadingScreenTipPanel>(it => (it.tipTextReference, it.tips) = (text, new()));
        stage.Host.Step(5, 2);
        // With no tips to choose from, the panel shows an empty text and keeps running.
        Assert.Equal("", text.Text);

        panel.tips = new() { BootstrapperOnlyTips = ["boot"], BasicTips = ["basic"], Tier2tips = ["two"], Tier3tips = ["three"] };
        stage.Host.Step(5, 2);
        // No level has been given yet, so the tips for the start of the program may still appear.
        // They drop out once SetAndDisplayTips is called.
        Assert.Contains(text.Text, (string[])["boot", "basic"]);
        // Tier two joins from level 2 and tier three from level 6, each added to the lower ones. A
        // hundred calls collect what can come up at a level, and the sorted set puts "three"
        // before "two".
        foreach (var (level, tips) in (ReadOnlySpan<(int, string)>)[(1, "basic"), (2, "basic two"), (5, "basic two"), (6, "basic three two")])
        {
            var seen = new SortedSet<string>();
            for (var i = 0; i < 100; i++)
            {
                panel.SetAndDisplayTips(level);
                seen.Add(text.Text);
            }

            Assert.Equal(tips, string.Join(' ', seen));
        }
    }

    /// <summary>
    /// A level below zero is shown as an empty bar. Green falls more slowly than the length: half a
    /// charge still has 0.85 of it.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.5f, 0.85f)]
    [InlineData(-1, 0, 0)]
    public void A_battery_shows_its_level_by_length_and_colour(float level, float fill, float green)
    {
        var image = stage.Add<Image>();
        // The level must be set before the widget is added, because its first reading is checked
        // without any step.
        stage.Host.Phone.BatteryLevel = 1;
        stage.Add<Battery>(it => it.batteryFillReference = image);
        Assert.Equal((1, new Color(0, 1, 0)), (image.FillAmount, image.Color));
        stage.Host.Phone.BatteryLevel = level;
        stage.Host.Step(30);
        // The widget does not follow the level at once: 30 seconds after the change it still shows
        // the old reading, and after 60 the new one.
        Assert.Equal(1, image.FillAmount);
        stage.Host.Step(30);
        Assert.Equal((fill, green), (image.FillAmount, MathF.Round(image.Color.G, 2)));
    }

    [Fact]
    public void A_mask_leaves_a_hole_that_moves_and_lets_touches_through()
    {
        var hole = stage.Add<Shape>();
        // The dimming image is a child of the hole, so moving the hole would drag it along.
        // transformToCenter holds it on the canvas while only the hole moves, and the parent shape
        // is switched to mask what lies outside it.
        var dim = stage.Add<ImageInverseMask>(
            it => (it.Color, it.transformToCenter) = (Color.Black, stage.Canvas.Transform), parent: hole.SceneObject, width: 540, height: 1170);
        hole.Transform.AnchoredPosition = new(100, 200);
        stage.Host.Step();
        Assert.Equal((MaskMode.Outside, stage.Canvas.Transform.Position), (hole.Mask, dim.Transform.Position));
    }
}

/*
 * Tests small interface components and helpers that share little but the TestHost. Those that need
 * a screen are shown through private layouts at the end of the class, which wire up the component
 * under test and keep references to its parts. The others are created directly and asked for their
 * result.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class SmallComponentTests : IDisposable
{
    private readonly TestHost game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Characters_that_the_font_lacks_don_t_stay_in_a_field()
    {
        var field = game.Show<NameField>().Input;
        game.Step();

        // The first odd character is a surrogate pair, of which both halves must go; the ampersand
        // and the spaces around it stay.
        field.Text = "Wren\U0001F3C3 & Ed\u0B85";

        Assert.Equal("Wren & Ed", field.Text);
    }

    [Fact]
    public void Children_are_sorted_by_name()
    {
        var parent = new SceneObject("list");
        // The names are added out of order, so the order of creation can't pass for a sorted one.
        foreach (var name in new[] { "c", "a", "b" })
            _ = new SceneObject(name, parent.Transform);

        parent.AddComponent<SortChildrenAlphabetically>().Sort();

        Assert.Equal(["a", "b", "c"], Enumerable.Range(0, 3).Select(i => parent.Transform.GetChild(i).Name));
    }

    /// <summary>
    /// The error is absent just when the permission is granted and location is switched on; lacking
    /// one of them is enough to show it.
    /// </summary>
    [Theory]
    [InlineData(true, true, false)]
    [InlineData(false, true, true)]
    [InlineData(true, false, true)]
    public void The_GPS_error_is_due_without_permission_or_location_services(bool isAllowed, bool isOn, bool isError)
    {
        game.Phone.Grant("android.permission.ACCESS_FINE_LOCATION", isAllowed);
        game.Phone.LocationEnabled = isOn;

        Assert.Equal(isError, LocationUtilities.ShouldDisplayGPSErrorPanel());
    }

    [Fact]
    public void A_slider_has_a_divider_between_any_two_steps()
    {
        var view = game.Show<PaceSlider>();
        view.Slider.Max = 5;
        game.Step();
        view.Segments.SliderUpdated();
        var dividers = view.Segments.segments.AllEntries.ToArray();

        // Updating again with the same range must keep the same divider objects, not replace them.
        view.Segments.SliderUpdated();

        Assert.Equal(4, dividers.Length);
        Assert.Equal(dividers, view.Segments.segments.AllEntries);
        // Five steps need four dividers, and a slider 300 wide spaces them 300 / 5 = 60 apart.
        Assert.Equal(view.Slider.Transform.Rect.Width / 5, view.Segments.layoutGroup.Spacing);
    }

    [Fact]
    public void A_text_without_translation_stands_out()
    {
        var texts = new MockLocalizationController { Dictionary = [new() { Key = "greeting", Value = "Hello" }] };

        // Keys are case-sensitive, so "Greeting" is not found and comes back as the key between
        // arrows.
        Assert.Equal(("Hello", "→Greeting←"), (texts.Get("greeting"), texts.Get("Greeting")));
    }

    /// <summary>
    /// An empty hash gives null, and a full one of 40 digits is cut to its first eight.
    /// </summary>
    [Theory]
    [InlineData("", null)]
    [InlineData("0123456789abcdef0123456789abcdef01234567", "01234567")]
    public void A_revision_is_shown_short(string hash, string? shown)
    {
        var revision = new GitHash();
        revision.Setup(hash);

        Assert.Equal(shown, revision.ShortenHash);
    }

    private sealed class NameField : Component, ILayout<NameField>
    {
        public TextInput Input = null!;

        /// <summary>
        /// The sanitizer works by sitting on the input's object, so nothing needs to keep a
        /// reference to it.
        /// </summary>
        public static Element Layout(NameField view) =>
            Ui.Input(null, "Your name", new TextStyle(20, Color.Black)).As(out view.Input).With(out InputFieldNoBoxesSanitizer _).Size(300, 60);
    }

    private sealed class PaceSlider : Component, ILayout<PaceSlider>
    {
        public Slider Slider = null!;
        public SegmentedSlider Segments = null!;

        public static Element Layout(PaceSlider view)
        {
            var dividers = Ui.Row().With(out ListHandler list);
            list.template = Ui.Template<Divider>();
            list.ContentRoot = dividers.Transform;
            // This expression assigns view.Slider and view.Segments, so the wiring below has to
            // come after it.
            var all = Ui.Layer(Ui.Slider(null, 0, 3).As(out view.Slider).Size(300, 40), dividers).With(out view.Segments);
            (view.Segments.slider, view.Segments.segments, view.Segments.layoutGroup) =
                (view.Slider, list, dividers.Object.GetComponent<HorizontalLayoutGroup>()!);
            return all;
        }
    }

    private sealed class Divider : ListItem, ILayout<Divider>
    {
        public static Element Layout(Divider view) => Ui.Space(2);
    }
}

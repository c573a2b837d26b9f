/*
 * Checks that Ui.Template builds one sleeping template for a view, that SceneObject.Instantiate
 * makes independent copies of it, and that templates can be loaded by path and end with the game.
 * LampRow and LampMenu are the two views used; each one's Layout asks for the other's template.
 */
using static Trailvex.Engine.Tests.SampleLook;

namespace Trailvex.Engine.Tests;

public sealed class TemplateTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_template_never_wakes_up_and_its_copies_share_nothing()
    {
        var template = Ui.Template<LampRow>();
        Assert.Same(template, Ui.Template<LampRow>());
        host.Step();
        Assert.False(template.SceneObject.ActiveInHierarchy);

        var list = Stage.Show(() => Ui.Column().Size(300, 0).Place(Align.Center));
        var (first, second) = (SceneObject.Instantiate(template, list.Transform), SceneObject.Instantiate(template, list.Transform));
        first.Title.Text = "Old Weir";
        host.Step();
        // The new title shows in the first copy only; the second still has the layout's text.
        Assert.Equal("Old Weir\nLamp", host.Texts());
        Assert.Equal((1, 1, 0), (first.Wakes, second.Wakes, template.Wakes));
        Assert.Equal("LampRow(Clone)", first.Name);
        Assert.Equal(300, first.Transform.Rect.Width);

        // A copy takes over the template's own active flag, so copies of a template that is
        // switched off start switched off.
        template.SceneObject.SetActive(false);
        Assert.False(SceneObject.Instantiate(template, list.Transform).SceneObject.ActiveSelf);
    }

    /// <summary>
    /// LampRow's Layout asks for LampMenu, whose Layout asks for LampRow again. Ui.Template must
    /// hand out the row's template while that is still being laid out, or the calls would never
    /// end.
    /// </summary>
    [Fact]
    public void Layouts_may_refer_to_each_other_in_circles() => Assert.Same(Ui.Template<LampRow>(), Ui.Template<LampMenu>().Row);

    [Fact]
    public void A_marked_layout_is_an_asset()
    {
        using var content = new ContentFolder();
        var store = new AssetStore(content.Path);
        host.Run(Instantiate());

        async FrameTask Instantiate()
        {
            // The path is the one in LampMenu's Template attribute.
            var menu = await store.InstantiateAsync("ui/tests/LampMenu");
            Assert.Equal("LampMenu(Clone)", menu.Name);
            Assert.NotNull(menu.GetComponent<LampMenu>()!.Row);
        }
    }

    [Fact]
    public void Another_look_of_a_view_is_a_template_of_its_own()
    {
        // A layout passed in is used in place of LampRow.Layout, and its result is kept apart from
        // the plain template.
        var other = Ui.Template<LampRow>(row => Ui.Text("Another", Body).As(out row.Title));
        Assert.NotSame(Ui.Template<LampRow>(), other);
        Assert.Equal("Another", SceneObject.Instantiate(other).Title.Text);
    }

    [Fact]
    public void What_a_layout_leaves_behind_ends_with_the_game()
    {
        SceneObject? left = null;
        Ui.Template<LampRow>(row =>
        {
            // Made during the layout but not part of the element returned, so nothing in the
            // template holds it.
            left = new SceneObject("left");
            return Ui.Text("", Body).As(out row.Title);
        });

        // The test framework calls Dispose again after the test, so the host has to bear a second
        // call.
        host.Dispose();

        Assert.False(left.Exists());
    }

    private sealed class LampRow : Component, ILayout<LampRow>
    {
        public Label Title = null!;
        public LampMenu Menu = null!;
        public int Wakes;

        public static Element Layout(LampRow v)
        {
            v.Menu = Ui.Template<LampMenu>();
            return Ui.Row(Ui.Image().Set(image => image.Sprite = Check), Ui.Text("Lamp", RowLabel).As(out v.Title).Flex()).Gap(8);
        }

        protected override void Awake() => Wakes++;
    }

    [Template("ui/tests/LampMenu")]
    private sealed class LampMenu : Component, ILayout<LampMenu>
    {
        public LampRow Row = null!;

        public static Element Layout(LampMenu v)
        {
            v.Row = Ui.Template<LampRow>();
            return Ui.Layer().Fill();
        }
    }
}

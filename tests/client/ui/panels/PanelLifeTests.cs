/*
 * Follows single panel controllers through load, show and hide without a stack, and checks how a
 * provider keeps one controller per panel type. AddPanel puts each scripted panel into a shared
 * tab container, and its Steps list records the lifecycle calls in order. ScriptedView.Loading and
 * Moving are static hooks that make loads and moves slow or let them fail, so a test must set them
 * before the show or hide they are meant for.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class PanelLifeTests : IDisposable
{
    private readonly PanelStage stage = new();

    private readonly IPanelViewContainer container;

    /// <summary>
    /// Needs the stage, which an instance field initializer may not refer to, so the container is
    /// made here.
    /// </summary>
    public PanelLifeTests() => container = stage.AddTabs(new());

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_hide_overtakes_a_show_and_the_reverse()
    {
        var panel = AddPanel("Map");
        // Honours the token, so an overtaken move ends early instead of lasting its full second.
        ScriptedView.Moving = (_, token) => FrameTask.Delay(1000, token: token);

        var show = panel.ShowAsync();
        stage.Host.Step();
        var hide = panel.HideAsync();
        // The overtaken show ends by itself, without waiting for the hide: the state is still
        // Disappearing, and "appeared" is missing from the steps.
        stage.Run(show);
        Assert.Equal(PanelViewControllerState.Disappearing, panel.State);
        stage.Run(hide);
        Assert.Equal(["loaded", "appears", "disappears", "disappeared"], panel.Steps);
        Assert.False(panel.IsOnScreen);

        panel.Steps.Clear();
        ScriptedView.Moving = null;
        stage.Run(panel.ShowAsync());
        // This move ignores cancellation, so the old hide still has time to run when the new show
        // starts. It must not report "disappeared" afterwards.
        ScriptedView.Moving = (_, _) => FrameTask.Delay(1000, token: CancellationToken.None);
        hide = panel.HideAsync();
        stage.Host.Step();
        stage.Run(Task.WhenAll(panel.ShowAsync(), hide));
        Assert.Equal(["appears", "appeared", "disappears", "appears", "appeared"], panel.Steps);
        Assert.True(panel.IsOnScreen && panel.IsVisible);
    }

    [Fact]
    public void A_hide_during_the_first_load_leaves_the_view_unseen_and_a_later_show_shares_the_load()
    {
        var loads = 0;
        ScriptedView.Loading = _ =>
        {
            loads++;
            return FrameTask.Delay(1000);
        };
        var panel = AddPanel("Map");
        var show = panel.ShowAsync();
        // The hide ends while the view is still loading and does not wait for the load.
        stage.Run(panel.HideAsync());
        Assert.Equal(PanelViewControllerState.Disappeared, panel.State);

        // The load goes on after the hide. Once it is done the only step is "loaded", so the
        // earlier show has not brought the view up after all.
        stage.Run(Task.WhenAll(panel.LoadViewAsync(), show));
        Assert.Equal(["loaded"], panel.Steps);
        Assert.False(panel.IsOnScreen);

        var other = AddPanel("Gear");
        // Show, hide and show follow one another within a single load. The last show joins that
        // load, which makes two loads in total, one for Map and one for Gear.
        _ = other.ShowAsync();
        _ = other.HideAsync();
        stage.Run(other.ShowAsync());
        Assert.Equal(["loaded", "appears", "appeared"], other.Steps);
        Assert.Equal(2, loads);
    }

    [Fact]
    public async Task A_panel_whose_view_fails_to_load_can_be_shown_later()
    {
        var panel = AddPanel("Map");
        ScriptedView.Loading = _ => throw new IOException("No.");
        await Assert.ThrowsAsync<IOException>(panel.ShowAsync);
        Assert.Equal((PanelViewControllerState.Disappeared, false), (panel.State, panel.IsViewLoaded));

        // Drops the failing hook. The same controller then loads anew, so a failed load must not
        // be kept as its final result.
        ScriptedView.Forget();
        await panel.ShowAsync();
        Assert.True(panel.IsOnScreen);

        panel.PanelType!.viewTemplate = null;
        // Takes a new controller because the old one already has its view; only one that still has
        // to load notices the missing template.
        await Assert.ThrowsAsync<ArgumentNullException>(new PanelViewController(panel.PanelType).ShowAsync);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void Only_a_panel_that_allows_it_is_shown_again(bool allowed, int appearances)
    {
        var panel = AddPanel("Reward", type => type.allowMultiPush = allowed);
        stage.Run(panel.ShowAsync());
        // Shows a panel that is already up. Without allowMultiPush this second call adds no
        // "appeared" step.
        stage.Run(panel.ShowAsync());
        Assert.Equal(appearances, panel.Steps.Count(step => step == "appeared"));
    }

    [Fact]
    public async Task A_hide_that_fails_still_takes_the_view_away()
    {
        var panel = AddPanel("Map");
        await panel.ShowAsync();
        ScriptedView.Moving = (_, _) => throw new IOException("No.");
        // The caller gets the exception, yet the view is still taken off the screen and the state
        // does not stay at Disappearing.
        await Assert.ThrowsAsync<IOException>(panel.HideAsync);
        Assert.Equal((PanelViewControllerState.Disappeared, false), (panel.State, panel.IsOnScreen));
    }

    [Fact]
    public void The_safe_area_is_fitted_or_its_lack_told_once()
    {
        // The view of Map has no "SafeArea" child. It is shown twice, but the error must be there
        // once.
        var panel = AddPanel("Map", type => type.supportsNotches = true);
        stage.Run(panel.ShowAsync());
        stage.Run(panel.HideAsync());
        stage.Run(panel.ShowAsync());
        Assert.Single(stage.Errors, text => text.Contains("Failed to find a \"SafeArea\" object on the panel Map(Clone)!"));

        // This view does have the child, with a fixed size of 10 by 10. Fitting must replace that
        // with anchors from corner (0, 0) to corner (1, 1).
        var gear = AddPanel("Gear", type => (type.supportsNotches, type.viewTemplate) =
            (true, Ui.Template<ScriptedView>(_ => Ui.Layer(Ui.Layer().Name("SafeArea").Size(10, 10)).Fill())));
        stage.Run(gear.ShowAsync());
        var area = gear.View!.Transform.Find("SafeArea")!;
        Assert.Equal((new(0, 0), new(1, 1)), (area.AnchorMin, area.AnchorMax));
    }

    [Fact]
    public void A_controller_takes_the_place_of_a_plain_one_and_of_no_other()
    {
        var provider = new PanelViewControllerProvider();
        var (map, impostor) = (AddPanel("Map"), AddPanel("Map"));
        impostor.panelType = map.PanelType;
        // Creates a plain controller for a type that has none; a second call must return the same
        // one.
        var plain = provider.GetOrCreate(map.PanelType!);
        Assert.Same(plain, provider.GetOrCreate(map.PanelType!));

        // Replaces the plain controller, and adding the same one again is accepted. A different
        // controller for the type is refused further down with an ArgumentException.
        provider.Add(map);
        provider.Add(map);
        Assert.Same(map, provider.Get<ScriptedPanel>(map.PanelType));
        // A controller is registered for this type, but it is not of the class asked for, so the
        // result is null.
        Assert.Null(provider.Get<PanelViewController>(map.PanelType));
        Assert.Same(map.PanelType, provider.GetPanelTypeForPVC(map));
        Assert.Throws<ArgumentException>(() => provider.Add(new PanelViewController(map.PanelType)));

        Assert.Null(provider.Get<ScriptedPanel>(null));
        Assert.Contains(stage.Errors, text => text.EndsWith("Trying to get PVC ScriptedPanel but a null panel type was provided!"));
    }

    [Fact]
    public void A_registerer_keeps_its_controller_in_the_provider_as_long_as_it_lives()
    {
        var provider = new PanelViewControllerProvider();
        var panel = AddPanel("Map");
        var registerer = panel.SceneObject.AddComponent<PanelViewControllerRegisterer>();
        // Set before the first frame, because the registerer has put its panel into the provider
        // by the end of the next step.
        registerer.provider = provider;
        stage.Host.Step();
        Assert.Same(panel, provider.Get(panel.PanelType!));

        SceneObject.Destroy(panel.SceneObject);
        stage.Host.Step();
        Assert.Null(provider.Get(panel.panelType!));
    }

    private ScriptedPanel AddPanel(string name, Action<PanelType>? set = null)
    {
        var panel = stage.AddPanel(name, set);
        // No stack provides a place for the view here, so the panel gets its container directly.
        panel.SetParentViewContainer(container);
        return panel;
    }
}

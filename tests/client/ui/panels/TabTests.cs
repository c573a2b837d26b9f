/*
 * Checks tabs that share one PanelSwapSystem: swapping by button, swapping while another swap is
 * still running, and hiding the screen that holds the tab area. The constructor makes two scripted
 * panels and binds the swap system to an area on the stage. Results are read from the names in
 * sight, the callbacks recorded in Steps and the EventSystem, which has to be enabled again after
 * a swap.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class TabTests : IDisposable
{
    private readonly PanelStage stage = new();
    private readonly PanelSwapSystem tabs = new();
    private readonly ScriptedPanel missions;
    private readonly ScriptedPanel friends;

    public TabTests()
    {
        (missions, friends) = (stage.AddPanel("Missions"), stage.AddPanel("Friends"));
        stage.AddTabs(tabs);
    }

    /// <summary>
    /// Also clears the static Moving and Loading delegates of ScriptedView, which would otherwise
    /// slow down later tests.
    /// </summary>
    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_tab_button_shows_its_tab_and_that_it_is_the_current_one()
    {
        var (first, second) = (AddButton(missions), AddButton(friends));
        first.Swap();
        stage.Host.Step();
        Assert.Equal("Missions", stage.Sight());
        Assert.Equal((false, true), (first.button!.Interactable, second.button!.Interactable));

        second.button.OnClick.Invoke();
        stage.Host.Step();
        Assert.Equal("Friends", stage.Sight());
        Assert.Equal((true, false), (first.button.Interactable, second.button.Interactable));
        Assert.True(stage.EventSystem.Enabled);

        PanelSwapper AddButton(ScriptedPanel panel)
        {
            var o = new SceneObject("Tab");
            // Kept inactive until the fields are set, so that the swapper has its button, swap
            // system and panel when it wakes.
            o.SetActive(false);
            var button = o.AddComponent<Button>();
            var swapper = o.AddComponent<PanelSwapper>();
            (swapper.button, swapper.swapSystem, swapper.controller) = (button, tabs, panel);
            (swapper.swapEvent, swapper.controlButtonInteractivity) = (PanelSwapper.SwapEvent.ButtonClick, true);
            o.SetActive(true);
            return swapper;
        }
    }

    [Fact]
    public void One_tab_is_left_however_quickly_they_are_swapped()
    {
        // The fixed seed gives the same sequence of random numbers in each run.
        var random = new Random(5);
        // Ignores the token it is given, so an overtaken transition still takes its full delay of
        // up to 499 ms and can overlap the next swap.
        ScriptedView.Moving = (_, _) => FrameTask.Delay(random.Next(500), token: CancellationToken.None);
        ScriptedView.Loading = _ => FrameTask.Delay(random.Next(500));
        for (var i = 0; i < 200; i++)
        {
            var last = random.Next(2) == 0 ? missions : friends;
            List<Task> swaps = [tabs.ShowAsync(random.Next(2) == 0 ? missions : friends)];
            // Starts the second swap 0 to 0.25 s after the first, so it may fall into the loading,
            // the transition or the time after both. The last one asked for must win.
            stage.Host.Step(0.05f * random.Next(6));
            swaps.Add(tabs.ShowAsync(last));
            stage.Run(Task.WhenAll(swaps));
            Assert.Equal(last.PanelName, stage.Sight());
            Assert.True(stage.EventSystem.Enabled);
        }
    }

    [Fact]
    public void A_screen_tells_its_tab_when_it_goes_also_when_there_is_none()
    {
        var screen = stage.AddPanel("Screen", type => type.viewTemplate = Ui.Template<ScriptedView>(_ =>
            Ui.Layer(Ui.Layer().With<Element, PanelSwapControllerBehaviour>(area => area.panelSwapSystem = tabs)).Fill()));
        stage.Run(screen.ShowAsync());
        // No tab has been shown yet, so the area has no panel to tell, and the hide must still
        // complete.
        stage.Run(screen.HideAsync());
        Assert.False(screen.IsOnScreen);

        stage.Run(tabs.ShowAsync(friends));
        stage.Run(screen.ShowAsync());
        // Drops the callbacks from showing, so that what is left comes from hiding the screen. The
        // tab gets the one callback, without the "disappears" that precedes it in a hide of its
        // own.
        friends.Steps.Clear();
        stage.Run(screen.HideAsync());
        Assert.Equal(["disappeared"], friends.Steps);
    }
}

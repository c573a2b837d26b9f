/*
 * Checks which tutorial a screen opens when it appears, and what happens when the tutorial panel
 * cannot be found. The constructor builds a game, puts a PanelStage on the same host and adds a
 * tutorial layer, the overlay controller and a Home screen inside a tab area. A test calls
 * Register to make the overlay known to the provider, or leaves that out, and then Appear to show
 * the screen.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class ScreenTutorialTests : IDisposable
{
    private readonly PVCHelper helper = Assets.Get<PVCHelper>("controllers/PVCHelper");
    private readonly TutorialController tutorials = new() { TutorialStack = new(), TutorialPanel = new() };
    private readonly TestGame game;
    private readonly PanelStage stage;
    private readonly Condition isReady = new();
    private readonly TutorialPVC overlay;
    private readonly IPanelViewController screen;

    public ScreenTutorialTests()
    {
        // The data store is static, so it is emptied before and after each test to keep the lobby
        // state from reaching another one.
        DataStore.Clear();
        game = new(new EventsController(), helper, tutorials);
        stage = new(game.Host);
        stage.AddLayer(tutorials.TutorialStack!);
        // Must come before AddController, which activates the controller with this panel type.
        tutorials.TutorialPanel!.viewTemplate = Ui.Template<TutorialPV>();
        overlay = stage.AddController<TutorialPVC, TutorialPV>(tutorials.TutorialPanel);
        screen = stage.AddController<KelvadiPVCBehaviour<PanelView>, PanelView>(new TutorialPanelType
        {
            viewTemplate = PanelStage.NewTemplate<PanelView>("Home"),
            Tutorials = [new() { Name = "Never" }, new() { Name = "Tour", Conditions = [isReady], States = [new()] }],
        });
        screen.SetParentViewContainer(stage.AddTabs(new()));
    }

    public void Dispose()
    {
        // Needs a running host to complete, so it comes before the stage disposes the host.
        stage.Run(helper.Dispose().AsTask());
        stage.Dispose();
        game.Dispose();
        DataStore.Clear();
    }

    /// <summary>
    /// The first tutorial, Never, is passed over in each case. Tour shows if its condition holds,
    /// except in the calibration lobby, where nothing opens although the condition is true.
    /// </summary>
    [Theory]
    [InlineData(MissionAreasListHandler.ESpecializedLobbyState.None, true, "Tour")]
    [InlineData(MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceTesting, true, "Tour")]
    [InlineData(MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceCalibration, true, null)]
    [InlineData(MissionAreasListHandler.ESpecializedLobbyState.None, false, null)]
    public void A_screen_shows_its_first_tutorial_that_may_show(MissionAreasListHandler.ESpecializedLobbyState lobby, bool ready, string? expected)
    {
        Register();
        DataStore.Set(DataPaths.specializedLobbyPath, lobby);
        isReady.Holds = ready;
        Appear();
        Assert.Equal((expected, expected), (overlay.Context?.Name, tutorials.CurrentActive?.Name));
        Assert.Equal(expected == null ? "Home" : "Tutorial Home", stage.Sight());

        // Appearing again while the tutorial is open must not push it a second time, so the count
        // stays 1.
        Appear();
        Assert.Equal(expected == null ? 0 : 1, tutorials.TutorialStack!.Count);
    }

    [Fact]
    public void A_missing_tutorial_panel_is_told_each_time()
    {
        Appear();
        Appear();
        Assert.Equal(2, stage.Errors.Count(text => text.Contains("Failed to find the TutorialPVC")));
    }

    private void Register()
    {
        // LoadCached has to complete first, as the next line takes the cached list to be there.
        stage.Run(helper.TutorialProvider.LoadCached().AsTask());
        helper.TutorialProvider.Cached!.Add(overlay);
    }

    /// <summary>
    /// Hides the screen first, so that a second call makes it appear anew instead of finding it
    /// already shown.
    /// </summary>
    private void Appear()
    {
        stage.Run(screen.HideAsync());
        stage.Run(screen.ShowAsync());
        stage.Host.Step(frames: 2);
    }

    private sealed class Condition : Tutorial.Condition
    {
        public bool Holds { get; set; }

        public override bool Evaluate() => Holds;
    }
}

using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>The player's map, which fills the home screen.</summary>
public class PathroverMapMainView : Component, ILayout<PathroverMapMainView>
{
    public static Element Layout(PathroverMapMainView v) => Ui.Image("art/scenes/fern-map").Set(picture => picture.PreserveAspect = false);

    /// <summary>Once for each home screen.</summary>
    public FrameTask Initialize(FindRunScreenPV findRunScreenView) => findRunScreenView.PulsesMeter.UpdateCount();

    public FrameTask ViewWillAppear() => FrameTask.CompletedTask;
    public FrameTask ShowMapTutorialsIfNeeded() => FrameTask.CompletedTask;
    public FrameTask DisplayChanges() => FrameTask.CompletedTask;
    public void ViewWillDisappear() { }
    public void ViewDidDisappear() { }
}

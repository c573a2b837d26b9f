using Trailvex.Client.Screens;

namespace Trailvex.Client.Map;

/// <summary>The player's map, which fills the home screen.</summary>
public class PathroverMapMainView : Component, ILayout<PathroverMapMainView>
{
    internal SoundEvent playerMoveSfx = Assets.Get<SoundEvent>("sound/events/Map_Move");
    internal SoundEvent playerStopSfx = Assets.Get<SoundEvent>("sound/events/Map_Stop");

    /// <summary>A map tutorial panel is open. The panel clears this when it goes.</summary>
    public bool awaitingTutorial { get; set; }

    public static Element Layout(PathroverMapMainView v) => Ui.Image("art/scenes/fern-map").Set(picture => picture.PreserveAspect = false);

    /// <summary>Once for each home screen.</summary>
    public FrameTask Initialize(FindRunScreenPV findRunScreenView) => findRunScreenView.PulsesMeter.UpdateCount();

    public FrameTask ViewWillAppear() => FrameTask.CompletedTask;
    public FrameTask ShowMapTutorialsIfNeeded() => FrameTask.CompletedTask;
    public FrameTask DisplayChanges() => FrameTask.CompletedTask;
    public void ViewWillDisappear() { }
    public void ViewDidDisappear() { }
}

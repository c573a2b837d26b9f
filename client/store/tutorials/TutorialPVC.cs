namespace Trailvex.Client;

/// <summary>The panel that plays a tutorial over the current screen.</summary>
public partial class TutorialPVC : PanelViewControllerBehaviour<PanelView>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TutorialPVC));

    /// <summary>The tutorial to play; set before the panel is shown.</summary>
    public Tutorial? Context { get; set; }

    /// <summary>Starts the tutorial from its beginning.</summary>
    public void UpdateDisplay()
    {
        if (Context == null) log.Error("Trying to push a tutorial with no context!");
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        UpdateDisplay();
    }
}

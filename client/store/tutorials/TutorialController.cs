using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Loads the tutorials, evaluates their conditions, and tracks the active and the completed ones.</summary>
public partial class TutorialController : GameController<TutorialController>,
    IPreBootstrapInitializableController, IBootstrapController, IInitializableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TutorialController));

    /// <summary>The tutorial that a screen has started; null when there is none, and while a chained follow-up tutorial plays.</summary>
    [NotAuthored] public Tutorial? CurrentActive;

    /// <summary>The index of the state that the tutorial panel shows; 0 when it shows none.</summary>
    [NotAuthored] public int CurrentActiveState;

    /// <summary>Null after <see cref="Dispose"/>, until it is needed again.</summary>
    private IReadOnlyList<Tutorial>? tutorials;

    private Dictionary<string, Tutorial> tutorialsByName = [];
    private PlayerCustomDataController playerCustomDataController = null!;

    public PanelStackSystem? TutorialStack { get; set; }
    public PanelViewControllerProvider? TutorialProvider { get; set; }
    public PanelType? TutorialPanel { get; set; }

    /// <summary>Looked up each time: panel controllers are made late in every bootstrap.</summary>
    private TutorialPVC? tutorialPVC => TutorialProvider?.Get<TutorialPVC>(TutorialPanel);

    public void Initialize() => playerCustomDataController = PlayerCustomDataController.Instance;

    public FrameTask Dispose()
    {
        tutorials = null;
        return FrameTask.CompletedTask;
    }

    /// <summary>Null when there is no tutorial of this name.</summary>
    public Tutorial? GetTutorialByName(string name) => tutorialsByName.GetValueOrDefault(name);

    /// <summary>The first tutorial whose conditions hold, or null.</summary>
    public Tutorial? GetShowable(Tutorial[] tutorials) => tutorials.FirstOrDefault(CanShow);

    /// <summary>With a null argument, true when no tutorial is active.</summary>
    public bool IsTutorialActive(Tutorial? tutorial) => tutorial == CurrentActive;

    /// <summary>Evaluates the tutorial's conditions. An exception is logged and counts as false.</summary>
    public bool CanShow(Tutorial tutorial)
    {
        if (tutorial.Conditions is not { Length: > 0 } conditions)
            return false;
        try
        {
            return tutorial.Operator switch
            {
                Tutorial.Operation.All => conditions.All(condition => condition.Evaluate()),
                Tutorial.Operation.Any => conditions.Any(condition => condition.Evaluate()),
                var other => throw new NotSupportedException($"The {other} operator is not supported!"),
            };
        }
        catch (Exception e)
        {
            log.Error($"Failed to evaluate with tutorial conditions from {tutorial.Name}", e);
            return false;
        }
    }

    /// <summary>A console action that opens the story pages.</summary>
    public void ShowStory() => PVCHelper.Instance.PushCritical(Assets.Get<PanelType>(TutorialPanels.TapStory)).Forget();

    /// <summary>Ends the active tutorial as if its last state had been passed.</summary>
    public void ForceEnd()
    {
        if (TutorialStack?.CurrentTopPanel == null || CurrentActive == null)
            log.Warn("There is not tutorial currently active!");
        else
            tutorialPVC?.ProgressNextState(toEnd: true);
    }
}

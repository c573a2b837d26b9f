using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>Knows the tutorials, which of them may show and which one is showing.</summary>
public partial class TutorialController : GameController<TutorialController>, IBootstrapController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TutorialController));

    /// <summary>The one being shown.</summary>
    [NotAuthored] public Tutorial? CurrentActive;

    /// <summary>How far the active tutorial has come.</summary>
    [NotAuthored] public int CurrentActiveState;

    /// <summary>The label of every tutorial.</summary>
    [RequireLabel] public string TutorialLabel = "tutorials";

    [Authored] private PanelStackSystemAssetReferenece tutorialStack = null!;
    [Authored] private PanelTypeAssetReference tutorialPanel = null!;

    private Dictionary<string, Tutorial> tutorialsByName = [];

    public PanelStackSystem? TutorialStack { get; set; }
    public PanelType? TutorialPanel { get; set; }

    public List<BootstrappingOperation>? CreateOperations() =>
    [
        new(BootstrappingOperationPhase.PostLogin, SetupTutorialUI, nameof(SetupTutorialUI), 1, allowFailure: false),
        new(BootstrappingOperationPhase.PostLogin, LoadTutorials, nameof(LoadTutorials), 1, allowFailure: false),
    ];

    /// <summary>None when there is no tutorial of this name.</summary>
    public Tutorial? GetTutorialByName(string name) => tutorialsByName.GetValueOrDefault(name);

    /// <summary>The first one that may show.</summary>
    public Tutorial? GetShowable(Tutorial[] tutorials) => tutorials.FirstOrDefault(CanShow);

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

    private async FrameTask SetupTutorialUI() =>
        (TutorialStack, TutorialPanel) = await FrameTask.WhenAll(tutorialStack.LoadCached(), tutorialPanel.LoadCached());

    private async FrameTask LoadTutorials() =>
        tutorialsByName = (await Assets.LoadAllAsync<Tutorial>(TutorialLabel)).ToDictionary(tutorial => tutorial.Name);
}

using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

/// <summary>A controller that records its lifecycle callbacks, with a load requirement set by the test.</summary>
internal sealed class ScriptedPanel : PanelViewControllerBehaviour
{
    public List<string> Steps { get; } = [];

    /// <summary>Invoked each time the stack asks for the panel's load requirements.</summary>
    public Func<Task>? Requirement { get; set; }

    public AggregateException? RequirementFailure { get; private set; }

    /// <summary>Awaited before the view shows.</summary>
    public Func<FrameTask> BeforeShow { get; set; } = () => FrameTask.CompletedTask;

    public bool IsOnScreen => View is { SceneObject.ActiveInHierarchy: true };

    public override List<Task>? LoadRequirements()
    {
        RequirementFailure = null;
        return Requirement == null ? null : [Requirement()];
    }

    public override void LoadRequirementsException(AggregateException ex) => RequirementFailure = ex;

    public override void ViewDidLoad() => Steps.Add("loaded");

    public override async FrameTask ViewWillAppear()
    {
        Steps.Add("appears");
        await BeforeShow();
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        Steps.Add("appeared");
    }

    public override void ViewWillDisappear() => Steps.Add("disappears");

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        Steps.Add("disappeared");
    }
}

/*
 * Asks `TutorialController` whether `TutorialParam` is among the completed tutorials; a null
 * parameter is logged there as an error and counts as not completed, so `IsNotCompleted` then
 * holds.
 */
namespace Trailvex.Client.Store;

/// <summary>Tests whether a tutorial is completed, or is not.</summary>
public class TutorialCondition : Tutorial.Condition
{
    public Actions Action;
    public Tutorial? TutorialParam;

    public override bool Evaluate() => Action switch
    {
        Actions.IsCompleted => TutorialController.Instance.IsCompleted(TutorialParam),
        Actions.IsNotCompleted => !TutorialController.Instance.IsCompleted(TutorialParam),
        var other => throw new NotImplementedException($"Action: {other} is not setup!"),
    };

    public enum Actions
    {
        IsNotCompleted = 0,
        IsCompleted = 1,
    }
}

/*
 * Adds points, conditions and failure triggers to a timed objective, and creates the
 * ObjectiveContext that evaluates them. The context tests CompletionCondition first, then the time
 * window, then FailureCondition.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An objective that can be won or lost, for points.</summary>
[ObjectiveContext]
public class Objective : BaseObjective<ObjectiveContext>
{
    /// <summary>
    /// By default 500 plus the time remaining, so an earlier completion earns more.
    /// </summary>
    [JsonIgnore, ObjectiveTimeRemaining] public IValue? PointsForSuccess = new MathValue(new IntValue(500), ValueOperation.Add, new ObjectiveTimeRemaining());
    [JsonIgnore, ObjectiveTimeRemaining] public IValue? PointsForFailure = NullValue.Instance;
    /// <summary>
    /// When null, updates can't complete the objective, and it runs until it fails or time is up.
    /// </summary>
    [JsonIgnore, ObjectiveTimeRemaining] public ICondition? CompletionCondition;
    [JsonIgnore, ObjectiveTimeRemaining] public ICondition? FailureCondition;
    [JsonIgnore, ObjectiveTimeRemaining] public List<ITrigger> OnObjectiveFailureTriggers = [];
    [JsonIgnore, ObjectiveTimeRemaining] public List<ITrigger> OnObjectiveTimeFailureTriggers = [];

    /// <summary>
    /// A value that can't be evaluated against an ObjectiveContext throws InvalidCastException
    /// here; null passes through.
    /// </summary>
    [JsonIgnore] public IValue<ObjectiveContext>? SuccessPoints => (IValue<ObjectiveContext>?)PointsForSuccess;
    [JsonIgnore] public IValue<ObjectiveContext>? FailurePoints => (IValue<ObjectiveContext>?)PointsForFailure;
    [JsonIgnore] public ITrigger<ObjectiveContext>? OnObjectiveFailure => GenericMultiTrigger.GetSingleTrigger<ObjectiveContext>(OnObjectiveFailureTriggers);
    [JsonIgnore]
    public ITrigger<ObjectiveContext>? OnObjectiveTimeFailure =>
        GenericMultiTrigger.GetSingleTrigger<ObjectiveContext>(OnObjectiveTimeFailureTriggers);

    /// <summary>
    /// Check walks these lists, so a new trigger list must be added here to have its order checked.
    /// </summary>
    protected override IEnumerable<List<ITrigger>> TriggerLists => [.. base.TriggerLists, OnObjectiveFailureTriggers, OnObjectiveTimeFailureTriggers];

    public override IObjectiveContext CreateNewContext(ICharacterContext contextOwner, TimeSpan waitTimeAfterObjective) =>
        new ObjectiveContext { TheObjective = this, Owner = contextOwner, WaitTimeAfterObjective = waitTimeAfterObjective };
}

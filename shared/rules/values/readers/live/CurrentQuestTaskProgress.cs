/*
 * Wraps the quest task's Progress as an integer, read anew at each evaluation; a context that is
 * no quest-task context fails the cast.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("This Quest-Task", "Current Progress")]
public sealed class CurrentQuestTaskProgress : ComputedValue, INumberIn<IEternalQuestTaskContext>
{
    public static CurrentQuestTaskProgress Instance { get; } = new();

    public override string DescribeValue => "CurrentQuestTaskProgress";

    protected internal override IValue Provide<C>(C context) => new IntValue(((IEternalQuestTaskContext)context).Progress);
}

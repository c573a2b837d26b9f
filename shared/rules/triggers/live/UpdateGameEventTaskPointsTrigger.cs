/*
 * Applies a ScoreTrigger operation to the points of the task that it is fired for, evaluating the
 * operand before reading the points.
 */
namespace OskelShared.Package.Rules;

/// <summary>Changes the points of a live event's task.</summary>
[EternalGameEventTaskContext]
public class UpdateGameEventTaskPointsTrigger : ScoreTrigger, IFiredIn<IEternalGameEventTaskContext>
{
    protected internal override void Fire<C>(C context)
    {
        var operand = NeedsValue ? GetValueAsInt(context) : 0;
        AddPoints(context, operand);
    }

    protected internal override async FrameTask FireAsync<C>(C context)
    {
        var operand = NeedsValue ? await GetValueAsIntAsync(context) : 0;
        AddPoints(context, operand);
    }

    private void AddPoints(object context, int operand)
    {
        var task = (IEternalGameEventTaskContext)context;
        // The change is passed as an amount to add, so setting 40 points to 25 adds -15.
        task.AddPoints(ChangeFor(operand, task.Points));
    }
}

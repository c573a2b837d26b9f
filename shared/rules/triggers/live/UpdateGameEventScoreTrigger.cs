/*
 * Applies a ScoreTrigger operation to a live event's score: the operand is evaluated against the
 * firing context, and the event found from that context receives the change.
 */
namespace OskelShared.Package.Rules;

/// <summary>Changes the score of a live event, also from one of its tasks.</summary>
public class UpdateGameEventScoreTrigger : ScoreTrigger, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    protected internal override void Fire<C>(C context)
    {
        var operand = NeedsValue ? GetValueAsInt(context) : 0;
        AddScore(EventOf(context), operand);
    }

    protected internal override async FrameTask FireAsync<C>(C context)
    {
        var operand = NeedsValue ? await GetValueAsIntAsync(context) : 0;
        AddScore(EventOf(context), operand);
    }

    /// <summary>
    /// The score is read after the operand is evaluated, so Set takes its difference from the score
    /// as it stands after any await.
    /// </summary>
    private void AddScore(IEternalGameEventContext gameEvent, int operand) => gameEvent.AddScore(ChangeFor(operand, gameEvent.Score));

    private static IEternalGameEventContext EventOf(object context) => ContextOwners.EventOf(context)!;
}

namespace OskelShared.Package.Rules;

/// <summary>Fires the triggers of an authored list one after another.</summary>
public class MultiTrigger : Trigger, IFiredInBattle,
    IFiredIn<IEternalPlayerContext>, IFiredIn<IEternalQuestTaskContext>, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>,
    IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    public List<ITrigger> Triggers = [];

    /// <summary>One trigger for a whole list: null for an empty one, the entry itself for a single one, even a comment.</summary>
    public static ITrigger? GetSingleTrigger(List<ITrigger>? triggerList) => triggerList switch
    {
        null or [] => null,
        [var single] => single,
        _ => new MultiTrigger { Triggers = [.. triggerList.Where(trigger => trigger is not CommentTrigger)] },
    };

    public void GatherMetadata(SkillContext context, SkillMetadata metadata)
    {
        foreach (var trigger in Triggers)
            context.GatherMetadataFrom(trigger, metadata);
    }

    protected internal override void Fire<C>(C context)
    {
        foreach (var trigger in Triggers)
            trigger.FireIn(context);
    }

    protected internal override async FrameTask FireAsync<C>(C context)
    {
        foreach (var trigger in Triggers)
            await trigger.FireInAsync(context);
    }
}

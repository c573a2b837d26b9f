namespace OskelShared.Package.Rules;

/// <summary>Fires the triggers of an authored list one after another.</summary>
public class MultiTrigger : Trigger, IFiredInBattle,
    IFiredIn<IEternalPlayerContext>, IFiredIn<IEternalQuestTaskContext>, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>,
    IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    public List<ITrigger> Triggers = [];

    /// <summary>One trigger for a whole list: null for an empty one, the entry itself for a single one.</summary>
    public static ITrigger? GetSingleTrigger(List<ITrigger>? triggerList) => triggerList switch
    {
        null or [] => null,
        [var single] => single,
        _ => new MultiTrigger { Triggers = [.. triggerList.Where(trigger => trigger is not CommentTrigger)] },
    };

    /// <summary>Like <see cref="GetSingleTrigger"/>, but also null for a lone comment. For the branches and bodies of flow triggers.</summary>
    internal static ITrigger? GetBody(List<ITrigger>? triggerList) => GetSingleTrigger(triggerList) is { } trigger and not CommentTrigger ? trigger : null;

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

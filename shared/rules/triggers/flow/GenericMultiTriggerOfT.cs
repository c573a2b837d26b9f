using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Rules;

/// <summary>Triggers for one kind of context, fired one after another. Made at run time, never authored.</summary>
public class GenericMultiTrigger<Tcontext> : GenericMultiTrigger, ITrigger<Tcontext>, IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    private List<ITrigger<Tcontext>> triggers = [];

    public GenericMultiTrigger() { }

    internal GenericMultiTrigger(List<ITrigger<Tcontext>> triggers) => this.triggers = triggers;

    /// <summary>The getter returns the live list; the setter stores a copy without null entries.</summary>
    [AllowNull]
    public List<ITrigger<Tcontext>> Triggers
    {
        get => triggers;
        set => triggers = [.. (value ?? []).Where(trigger => trigger is not null)];
    }

    public void Fire(Tcontext tCtx)
    {
        // By index: an action may add another to the event that it is fired by.
        for (var i = 0; i < triggers.Count; i++)
            triggers[i].Fire(tCtx);
    }

    public async FrameTask FireAsync(Tcontext tCtx)
    {
        for (var i = 0; i < triggers.Count; i++)
            await triggers[i].FireAsync(tCtx);
    }

    public void GatherMetadata(SkillContext context, SkillMetadata metadata)
    {
        foreach (var trigger in triggers)
            context.GatherMetadataFrom(trigger, metadata);
    }
}

namespace OskelShared.Package.Rules;

/// <summary>Makes one trigger of several.</summary>
public class GenericMultiTrigger : ITrigger
{
    /// <summary>
    /// Combines an authored list into one trigger, without its comments; null when nothing is left. Throws an invalid-cast exception for an entry
    /// that doesn't support this context type.
    /// </summary>
    public static ITrigger<Tcontext>? GetSingleTrigger<Tcontext>(List<ITrigger>? triggers)
    {
        if (triggers is null || triggers.TrueForAll(trigger => trigger is CommentTrigger))
            return null;
        if (triggers is [var single])
            return (ITrigger<Tcontext>?)single;

        List<ITrigger<Tcontext>> kept = new(triggers.Count);
        foreach (var trigger in triggers)
            if (trigger is not (null or CommentTrigger))
                kept.Add((ITrigger<Tcontext>)trigger);
        return new GenericMultiTrigger<Tcontext>(kept);
    }

    /// <summary>A trigger that fires the first, then the second. If either is already a list, the other is added to it.</summary>
    public static ITrigger<Tcontext>? CombineTriggers<Tcontext>(ITrigger<Tcontext>? first, ITrigger<Tcontext>? second)
    {
        if (first is null || second is null)
            return first ?? second;
        if (first is GenericMultiTrigger<Tcontext> list)
        {
            list.Triggers.Add(second);
            return list;
        }
        if (second is GenericMultiTrigger<Tcontext> secondList)
        {
            secondList.Triggers.Insert(0, first);
            return secondList;
        }
        return new GenericMultiTrigger<Tcontext>([first, second]);
    }
}

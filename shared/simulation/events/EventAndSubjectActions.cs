namespace OskelShared.Package.Simulation;

/// <summary>What happens when a subject raises an event, in order.</summary>
public class EventAndSubjectActions
{
    public Subject? Subject;
    public BaseGameEvent? Event;
    public List<SubjectAction> EventActions = [];

    public bool ContainsActionsForSubject(Subject subject) => EventActions.Exists(action => action.Subject == subject);

    public List<ITrigger> GetActionsForSubject(Subject subject) =>
        [.. EventActions.Where(action => action.Subject == subject).Select(action => action.Action).OfType<ITrigger>()];

    /// <summary>The actions, grouped into consecutive runs with the same subject.</summary>
    public List<List<SubjectAction>> GetEventActionsSplitBySubjectChange()
    {
        List<List<SubjectAction>> runs = [];
        foreach (var action in EventActions ?? [])
        {
            if (runs is [] || runs[^1][0].Subject != action.Subject)
                runs.Add([]);
            runs[^1].Add(action);
        }
        return runs;
    }
}

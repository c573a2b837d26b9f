namespace OskelShared.Package.Simulation;

/// <summary>Attaches the actions of a configured event to the context that raises it.</summary>
internal static class ConfiguredEventLoader
{
    /// <param name="entry">The event and its actions.</param>
    /// <param name="find">Resolves a subject to its battle or character, or null.</param>
    public static void LoadEventActions(EventAndSubjectActions entry, Func<Subject, object?> find)
    {
        if (find(entry.Subject!) is not { } raiser)
            return;
        foreach (var run in entry.GetEventActionsSplitBySubjectChange())
        {
            List<ITrigger> triggers = [.. run.Select(action => action.Action).OfType<ITrigger>()];
            var target = find(run[0].Subject!);
            if (ReferenceEquals(target, raiser))
                triggers.ForEach(trigger => entry.Event!.AddEventAction(raiser, trigger));
            else if (target is IGameContext)
                entry.Event!.AddEventAction(raiser, new TriggerUsingGameContext { TriggersList = triggers });
            else if (target is ICharacterContext character)
                entry.Event!.AddEventAction(
                    raiser,
                    new TriggerUsingCharacterContext { CharacterInstanceValue = new CharacterContextValue(character), TriggersList = triggers });
        }
    }
}
